import { View } from '@/lib/framework';
import type { CoePageModel } from '../models/CoePageModel';

interface Options<Data> {
  el: HTMLElement | JQuery;
  model?: CoePageModel;
  templateData?: Data;
}

/** A part of an editorial page: fills its element from the page's document, or from what it is given. */
export class CoeComponent<Data extends object = object> extends View<CoePageModel> {
  protected templateData?: Data;

  constructor({ templateData, ...options }: Options<Data>) {
    super(options);
    this.templateData = templateData;
  }

  override render(): this {
    return super.render({ ...this.model?.for_template(), ...this.templateData });
  }
}
