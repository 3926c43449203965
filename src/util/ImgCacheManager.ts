import _ from 'underscore';
import { config } from '@/config';
import { DAY } from '@/lib/durations';
import { phone } from '@/platform/phone';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';

/** A picture in a response from Brindlo's own API. */
export interface ImageRecord {
  thumbnails?: Record<string, string>;
  /** The full-size picture. */
  file?: string;
}

export interface AvatarOptions {
  kind?: string;
  image?: ImageRecord | null;
  /** When false, a missing picture isn't replaced by the default picture. */
  default?: boolean;
}

const lifetime = 90 * DAY * 1000;

/**
 * The copies on the phone, by the address of the picture. Undefined on the web, and when the phone's files can't be used.
 */
let index: Record<string, { name: string }> | undefined;
const downloading = new Set<string>();

/** Returns the address of a record's picture. The phone app stores copies of full-size pictures on the phone. */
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

  /** Doesn't use `this`, because models pass this function to their templates. */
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

/** Returns a unique name for the copy, since two addresses may end with the same file name. */
function fileNameFor(address: string): string {
  const ending = address.split(/[?#]/)[0]!.split('/').pop()!;
  return `${_.uniqueId(`${Date.now()}-`)}-${ending.replace(/[^\w.-]/g, '_')}`;
}
