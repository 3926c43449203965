import { View } from '@/lib/framework';
import { PhotoViewerView } from '@/views/PhotoViewerView';
import type { WellnessClaimModel } from '../../WellnessClaimModel';
import template from './claimItemDetail.html?template';
import './claimItemDetail.scss';

/** A claim with its services, and the photos of its receipts, which open in the photo viewer. */
export class ClaimItemDetailComponent extends View<WellnessClaimModel> {
  override preinitialize(): void {
    this.tagName = 'li';
    this.className = 'claimItem card';
    this.template = template;
  }

  override initialize(): void {
    this.own(new PhotoViewerView({ scope: this.el }));
  }
}
