import { PageView } from '@/lib/PageView';
import content from '@/lib/serviceDown.html?template';

/** Says that the service isn't available at the moment. */
export class ServiceDownView extends PageView {
  override preinitialize(): void {
    this.className = 'serviceDown--Layout';
  }

  override renderPage(): this {
    return this.open().fill(content({ statusCode: 0, statusText: '' }));
  }
}
