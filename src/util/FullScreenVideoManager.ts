import { isSafeLink } from '@/lib/links';
import { phone } from '@/platform/phone';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';

const watchHost = 'www.youtube.com';
const shortHost = 'youtu.be';

/** Plays the videos of `e-play-video` links over the page. */
export const FullScreenVideoManager = {
  async playVideo(event: JQuery.TriggeredEvent): Promise<void> {
    event.preventDefault();
    event.stopPropagation();
    const link: HTMLElement | null = event.target.closest('.e-play-video');
    const address = embedAddress(link?.dataset.videoUrl ?? '');
    if (!address) return;
    const { openVideo } = await import('@/views/videoWidget');
    openVideo(address, () => {
      if (DeviceDetectionManager.isIosApp()) phone().statusBar?.show();
    });
  },
};

/** Where a frame finds the video: links to a video's page become those of the video alone. */
export function embedAddress(link: string): string | undefined {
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
    autoplay: '1',
    controls: '1',
    showinfo: '0',
    enablejsapi: '1',
    origin: location.origin,
    cc_load_policy: '1',
  };
  for (const [name, value] of Object.entries(settings)) video.searchParams.set(name, value);
  return video.href;
}
