import { StateView } from '@/shared/views/StateView';
import template from './expiredStateView.html?template';

/** Nobody accepted the consultation in time. */
export class ExpiredStateView extends StateView {
  override preinitialize(): void {
    this.template = template;
  }
}
