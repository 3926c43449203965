import { StateView } from '@/shared/views/StateView';
import template from './ratedStateView.html?template';

/** The consultation is over, and its owner has rated the expert. */
export class RatedStateView extends StateView {
  override preinitialize(): void {
    this.template = template;
  }
}
