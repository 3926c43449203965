import { StateView } from '@/shared/views/StateView';
import template from './activedStateView.html?template';

/** An expert has accepted the consultation. */
export class ActivedStateView extends StateView {
  override preinitialize(): void {
    this.template = template;
  }
}
