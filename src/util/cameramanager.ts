import { withToken } from '@/lib/api';
import type { Collection, Model } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { type PictureOptions, phone, type TransferFailure } from '@/platform/phone';
import { ErrorManager } from '@/util/ErrorManager';

/** A photo on its way to the server; a `Model` of these stands for one, a `Collection` for a form's. */
export interface Photo {
  /** A file address on the phone, or a data URL. */
  uri?: string;
  /** On the web: the chosen file, and the element whose file input it came from. */
  file?: File;
  page?: JQuery;
  isUploaded?: boolean;
}

/** What the phone hands back of an upload: `response` is the answer's text. */
export interface PhoneUpload {
  response: string;
}

type Fields = Record<string, unknown> & { fileKey?: string };
type TakeOptions = Partial<Pick<PictureOptions, 'quality' | 'allowEdit'>> & {
  destinationType?: PictureOptions['destination'];
};

/** Takes photos with the phone's camera and sends them. */
export const CameraManager = {
  /** A file address, or base64 when the destination is "data". Never settles when the person thinks better of it. */
  async takePicture(options: TakeOptions = {}): Promise<string> {
    const { camera, actionSheet } = phone();
    if (!camera || !actionSheet) return never();
    const chosen = await actionSheet.choose('Take a Picture', ['Camera', 'Library'], 'Cancel');
    if (chosen !== 1 && chosen !== 2) return never();
    const fromCamera = chosen === 1;
    const picture = camera.take({
      source: fromCamera ? 'camera' : 'library',
      quality: options.quality ?? 10,
      destination: options.destinationType ?? 'file',
      allowEdit: options.allowEdit ?? false,
      correctOrientation: true,
      saveToPhotoAlbum: fromCamera,
    });
    return picture.catch(never);
  },

  /** Sends a picture as the field "file", or as the one that `fileKey` names. */
  async uploadPicture(
    photo: string | PromiseLike<string>,
    url: string,
    fields: Fields = {},
  ): Promise<PhoneUpload> {
    return whileLoading(send(await photo, url, fields));
  },

  uploadPictureFromModel(photo: Model<Photo>, url: string, fields: Fields = {}): Promise<PhoneUpload> {
    return send(photo.get('uri')!, url, fields);
  },

  /** Sends every photo at the same time. */
  async uploadPictureFromCollection(
    photos: Collection<Model<Photo>>,
    url: string,
    fields: Fields = {},
  ): Promise<undefined> {
    const uploads = photos.map(async (photo) => {
      await send(photo.get('uri')!, url, { ...fields, fileKey: 'image' });
      photo.set({ isUploaded: true });
    });
    // Whoever tries again after a failure must know which photos have arrived.
    await Promise.allSettled(uploads);
    await Promise.all(uploads);
  },
};

const never = (): Promise<never> => new Promise(() => {});

async function send(uri: string, url: string, { fileKey = 'file', ...params }: Fields): Promise<PhoneUpload> {
  const fileName = uri.startsWith('data:') ? 'photo.jpg' : uri.split('/').pop()!;
  const options = { fileKey, fileName, mimeType: 'image/jpg', params };
  const answer = await phone().transfer!.upload(uri, withToken(url), options).catch(failAsRequest);
  ErrorManager.clearErrors();
  return answer;
}

/** Why the service refused, where that of a request on the web has it. */
function failAsRequest({ status, body }: TransferFailure): never {
  let responseJSON: unknown;
  try {
    responseJSON = JSON.parse(body!);
  } catch {}
  throw { status, responseJSON };
}
