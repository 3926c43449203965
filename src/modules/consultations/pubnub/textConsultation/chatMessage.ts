import _ from 'underscore';
import { Brindlo } from '@/brindlo';
import { config } from '@/config';
import { Message } from '@/models/message';
import type { ImageRecord } from '@/util/ImgCacheManager';
import chatMessagePartial from './chatMessagePartial.html?template';

/**
 * Returns the HTML of a text or picture message, or an empty string when the picture's data can't be read. `names` has the
 * owner's and the expert's name.
 */
export function bubbleOf(message: Message, names: string[], time = message.sentFormatted()): string {
  const { type, msg, sender } = message.attributes;
  const picture = type === 1 ? readPicture(msg) : undefined;
  if (type === 1 && !picture) return '';
  return chatMessagePartial({
    isOwn: sender === new Message().get('sender'),
    name: names[sender],
    picture,
    text: Brindlo.formatStyledText(_.escape(msg), ''),
    time,
  });
}

function readPicture(msg: string): { small: string; full: string } | undefined {
  try {
    const { file, thumbnails = {} }: ImageRecord = JSON.parse(msg);
    const full = addressOf(thumbnails.normal ?? file!);
    return { full, small: addressOf(thumbnails.medium ?? full) };
  } catch {
    return undefined;
  }
}

/**
 * Returns the full address of a picture; one without a host belongs to Brindlo's own API. Throws when it isn't a web
 * address.
 */
function addressOf(text: string): string {
  const { protocol, href } = new URL(text, config.urls.base);
  if (!/^https?:$/.test(protocol)) throw new Error(`No address of a picture: ${protocol}`);
  return href;
}
