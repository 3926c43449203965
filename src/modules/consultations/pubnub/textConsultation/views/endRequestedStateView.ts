import { StateView } from '@/shared/views/StateView';
import template from './endRequestedStateView.html?template';

/** The expert asks the owner to end the consultation. */
export class EndRequestedStateView extends StateView {
  override preinitialize(): void {
    this.template = template;
  }
}
