import { View } from '@/lib/framework';
import template from './scorePie.html?template';
import './scorePie.scss';

interface Options {
  /** One element or several. */
  el: HTMLElement | JQuery;
  scoreValue: number | string;
}

/** How well a food suits a pet, as a part of a ring. */
export class ScorePieComponent extends View {
  constructor({ el, scoreValue }: Options) {
    super({ el });
    this.$el.html(template({ score: scoreValue }));
  }
}
