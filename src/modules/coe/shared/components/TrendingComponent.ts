import { CoeComponent } from './CoeComponent';
import trending from './trending.html?template';

/** What people read now, one after another; the page starts its slider. */
export class TrendingComponent extends CoeComponent {
  override preinitialize(): void {
    this.template = trending;
  }
}
