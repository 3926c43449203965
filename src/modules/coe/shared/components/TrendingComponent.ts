import { CoeComponent } from './CoeComponent';
import trending from './trending.html?template';

/** A carousel with trending content. The page that contains it has to start the carousel. */
export class TrendingComponent extends CoeComponent {
  override preinitialize(): void {
    this.template = trending;
  }
}
