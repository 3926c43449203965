import { View } from '@/lib/framework';
import type { CoePageModel } from '../models/CoePageModel';

interface Options<Data> {
  el: HTMLElement | JQuery;
  model?: CoePageModel;
  templateData?: Data;
}

/**
 * The base class of the parts of a `CoePageView`. Their templates get the data of the page's model and `templateData`.
 */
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
