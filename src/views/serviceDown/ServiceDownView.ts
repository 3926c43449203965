import { PageView } from '@/lib/PageView';
import content from '@/lib/serviceDown.html?template';

/** Says that the service is away for a while. */
export class ServiceDownView extends PageView {
  override preinitialize(): void {
    this.className = 'serviceDown--Layout';
  }

  override renderPage(): this {
    return this.open().fill(content({ statusCode: 0, statusText: '' }));
  }
}
