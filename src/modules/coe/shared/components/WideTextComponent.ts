import { CoeComponent } from './CoeComponent';
import wideText from './wideText.html?template';

/** The text at the end of a page, with the heading "About …". */
export class WideTextComponent extends CoeComponent {
  override preinitialize(): void {
    this.template = wideText;
  }
}
