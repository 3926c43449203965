import type { PageParams } from '@/lib/PageView';
import { ClaimsView } from '../shared/ClaimsView';
import { WellnessClaimModel } from '../shared/WellnessClaimModel';

class ClaimDetailPage extends ClaimsView {
  declare model: WellnessClaimModel;

  override async load(): Promise<void> {
    if (!(await this.hasLoaded(this.model.fetch()))) return;
    this.fill();
    this.append([this.model]);
  }
}

export default ({ id }: PageParams) => new ClaimDetailPage({ model: new WellnessClaimModel({ id: id! }) });
