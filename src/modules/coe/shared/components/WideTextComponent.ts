import { CoeComponent } from './CoeComponent';
import wideText from './wideText.html?template';

/** What a page is there for. */
export class WideTextComponent extends CoeComponent {
  override preinitialize(): void {
    this.template = wideText;
  }
}
