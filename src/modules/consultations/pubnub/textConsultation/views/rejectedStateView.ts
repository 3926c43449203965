import { StateView } from '@/shared/views/StateView';
import template from './rejectedStateView.html?template';

/** The expert doesn't take the consultation. */
export class RejectedStateView extends StateView {
  override preinitialize(): void {
    this.template = template;
  }
}
