import { View } from '@/lib/framework';
import template from './scorePie.html?template';
import './scorePie.scss';

interface Options {
  /** The element that gets the chart. A jQuery set can contain several elements. */
  el: HTMLElement | JQuery;
  scoreValue: number | string;
}

/** A ring chart of a food's score, which says from 0 to 100 how well the food suits a pet. */
export class ScorePieComponent extends View {
  constructor({ el, scoreValue }: Options) {
    super({ el });
    this.$el.html(template({ score: scoreValue }));
  }
}
