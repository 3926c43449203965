import { ShareManager } from '@/util/ShareManager';
import { RateAppModal } from '@/views/RateAppModal';
import template from './helpfulModal.html?template';

export interface SharedResult {
  /** The text and the public address that people share. */
  shareName: string;
  shareUrl: string;
  onShare?(): void;
}

/** Thanks people for their vote, and offers to share the tool with friends. */
export class HelpfulModalComponent extends RateAppModal<SharedResult> {
  override preinitialize(): void {
    super.preinitialize();
    this.template = template;
    this.events = { ...this.events, 'click .e-share-twitter': this.share };
  }

  private share(): void {
    const { shareName, shareUrl, onShare } = this.data;
    onShare?.();
    ShareManager.twitter({ text: shareName, link: shareUrl });
  }
}
