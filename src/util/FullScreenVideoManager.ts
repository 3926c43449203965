import { isSafeLink } from '@/lib/links';
import { phone } from '@/platform/phone';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { onDemand } from '@/util/onDemand';

const watchHost = 'www.youtube.com';
const shortHost = 'youtu.be';

/** Plays videos in a viewer over the page. */
export const FullScreenVideoManager = {
  /** Handles a press on an `e-play-video` link. */
  async playVideo(event: JQuery.TriggeredEvent): Promise<void> {
    event.preventDefault();
    event.stopPropagation();
    const link: HTMLElement | null = event.target.closest('.e-play-video');
    await FullScreenVideoManager.open(link?.dataset.videoUrl ?? '');
  },

  /** Opens a video. It starts at once, unless `autoplay` is false. */
  async open(video: string, { autoplay = true } = {}): Promise<void> {
    const address = embedAddress(video, autoplay);
    if (!address) return;
    const page = globalThis.activePageId;
    const { openVideo } = await onDemand(() => import('@/views/videoWidget'));
    // While the viewer was loading, people may have opened another page or pressed the link a second time.
    if (globalThis.activePageId !== page || document.querySelector('.pswp')) return;
    openVideo(address, () => {
      if (DeviceDetectionManager.isIosApp()) phone().statusBar?.show();
    });
  },
};

/**
 * Returns the address that plays the video in a frame, or undefined if the link isn't a web address. For the page of a
 * video on YouTube, this is the address of the player without the rest of the page.
 */
export function embedAddress(link: string, autoplay = true): string | undefined {
  if (!/^https?:\/\//i.test(link) || !isSafeLink(link)) return;
  const page = new URL(link);
  const id =
    page.hostname === shortHost
      ? page.pathname.slice(1)
      : page.hostname === watchHost && page.pathname === '/watch' && page.searchParams.get('v');
  const video = id ? new URL(`https://${watchHost}/embed/${encodeURIComponent(id)}`) : page;
  const settings = {
    rel: '0',
    modestbranding: '1',
    ...(autoplay && { autoplay: '1' }),
    controls: '1',
    showinfo: '0',
    enablejsapi: '1',
    origin: location.origin,
    cc_load_policy: '1',
  };
  for (const [name, value] of Object.entries(settings)) video.searchParams.set(name, value);
  return video.href;
}
