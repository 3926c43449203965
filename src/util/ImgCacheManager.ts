import _ from 'underscore';
import { config } from '@/config';
import { DAY } from '@/lib/durations';
import { phone } from '@/platform/phone';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';

/** A picture as the own API delivers it. */
export interface ImageRecord {
  thumbnails?: Record<string, string>;
  /** The full-size picture. */
  file?: string;
}

export interface AvatarOptions {
  kind?: string;
  image?: ImageRecord | null;
  /** False: no picture in place of a missing one. */
  default?: boolean;
}

const lifetime = 90 * DAY * 1000;

/** Local copies by remote address. Not loaded on the web and while the phone's files can't be used. */
let index: Record<string, { name: string }> | undefined;
const downloading = new Set<string>();

/** Chooses the picture of a record; inside the phone app, full-size pictures are kept on the phone. */
export const ImgCacheManager = {
  async init(): Promise<void> {
    if (!DeviceDetectionManager.isNativeApp()) return;
    try {
      await emptyWhenExpired();
      index = JSON.parse(localStorage.getItem('imgCache') ?? '{}');
    } catch (failure) {
      console.debug(failure);
    }
  },

  /** Uses nothing of `this`, so that a record can hand it to its template. */
  getAvatar({ kind = 'medium', image, default: fallBack = true }: AvatarOptions = {}): string | undefined {
    const thumbnail = image?.thumbnails?.[kind];
    if (thumbnail) return thumbnail;
    if (image?.file) return localCopy(image.file);
    return fallBack ? assets_url + config.constants.ALT_DEFAULT_AVATAR_IMAGE : undefined;
  },
};

async function emptyWhenExpired(): Promise<void> {
  const expiresAt = Number(localStorage.getItem('imgCacheExpiredTime'));
  if (!expiresAt) localStorage.setItem('imgCacheExpiredTime', String(Date.now() + lifetime));
  if (!expiresAt || Date.now() <= expiresAt) return;
  index = undefined;
  localStorage.removeItem('imgCache');
  localStorage.removeItem('imgCacheExpiredTime');
  await phone().files?.clearCache();
}

function localCopy(address: string): string {
  const { files } = phone();
  if (!index || !files) return address;
  const copy = index[address];
  if (copy) return files.cacheDirectory + copy.name;
  void download(address);
  return address;
}

async function download(address: string): Promise<void> {
  if (downloading.has(address)) return;
  downloading.add(address);
  try {
    const { name } = (await phone().transfer?.download(address, fileNameFor(address))) ?? {};
    if (name && index) index[address] = { name };
    localStorage.setItem('imgCache', JSON.stringify(index));
  } catch (failure) {
    console.debug(failure);
  } finally {
    downloading.delete(address);
  }
}

/** Two addresses may end alike, so the time and a number tell their copies apart. */
function fileNameFor(address: string): string {
  const ending = address.split(/[?#]/)[0]!.split('/').pop()!;
  return `${_.uniqueId(`${Date.now()}-`)}-${ending.replace(/[^\w.-]/g, '_')}`;
}
