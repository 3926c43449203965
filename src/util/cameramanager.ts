import { withToken } from '@/lib/api';
import type { Collection, Model } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { type PictureOptions, phone, type TransferFailure } from '@/platform/phone';
import { ErrorManager } from '@/util/ErrorManager';

/** A photo that people have chosen. Forms keep it as a `Model`, or several of them in a `Collection`. */
export interface Photo {
  /** A file address on the phone, or a data URL. */
  uri?: string;
  /** On the web: the chosen file, and the element whose file input it came from. */
  file?: File;
  page?: JQuery;
  isUploaded?: boolean;
}

/** The result of an upload by the phone. `response` is the text of the service's response. */
export interface PhoneUpload {
  response: string;
}

type Fields = Record<string, unknown> & { fileKey?: string };
type TakeOptions = Partial<Pick<PictureOptions, 'quality' | 'allowEdit'>> & {
  destinationType?: PictureOptions['destination'];
};

/** Takes photos with the phone's camera and sends them. */
export const CameraManager = {
  /**
   * Returns the photo's file address, or base64 when the destination is "data". The promise never settles when people
   * cancel.
   */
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

  /** Sends a picture in the form field `fileKey`. The default is "file". */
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

  /** Sends all these photos at the same time. Callers leave out the photos that are already uploaded. */
  async uploadPictureFromCollection(
    photos: Collection<Model<Photo>>,
    url: string,
    fields: Fields = {},
  ): Promise<undefined> {
    const uploads = photos.map(async (photo) => {
      await send(photo.get('uri')!, url, { ...fields, fileKey: 'image' });
      photo.set({ isUploaded: true });
    });
    // Waits for all uploads before it reports a failure. Otherwise, the next attempt could send some photos twice.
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

/** Throws the error of a failed upload in the format of a failed web request, so that callers can treat both alike. */
function failAsRequest({ status, body }: TransferFailure): never {
  let responseJSON: unknown;
  try {
    responseJSON = JSON.parse(body!);
  } catch {}
  throw { status, responseJSON };
}
