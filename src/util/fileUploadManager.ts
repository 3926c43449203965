import $ from 'jquery';
import { config } from '@/config';
import { type SendOptions, send } from '@/lib/api';
import type { Collection, Model } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { t } from '@/lib/phrases';
import { CameraManager, type Photo } from '@/util/cameramanager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { ErrorManager, metaOf } from '@/util/ErrorManager';
import './fileUploadManager.scss';

/** The response of Brindlo's own API to an upload. */
// biome-ignore lint/suspicious/noExplicitAny: each address answers with a record of its own
export type UploadAnswer = { data?: any } | undefined;

interface UploadOptions {
  /** The element that contains the file input `#fileupload`. The default is the page on screen. */
  page?: JQuery;
  /** The address to which each chosen photo is sent at once. */
  url?: string;
  /** Called for each photo that is sent at once, with the promise of its response. */
  onUpload?(upload: Promise<UploadAnswer>): unknown;
  /** Whether the phone lets people crop the photo. */
  allowEdit?: boolean;
  /** Whether chosen photos are added to the collection `model`, to be sent later. */
  multi?: boolean;
  /** Whether the chosen photo is stored in the single `model` and shown on the page, to be sent later. */
  uploadThen?: boolean;
  model?: Model<Photo> | Collection<Model<Photo>>;
  /** Called when a photo for a collection is too large, in place of the usual message. */
  onPhotoUploadError?(): void;
}

/**
 * Takes photos from a page's file input and sends them. In the phone app, the input opens the phone's camera or library.
 */
export const FileUploadManager = {
  /** Starts to take photos from the page's file input. A second call replaces the options of the first one. */
  initialize(options: UploadOptions): void {
    const page = options.page ?? activePage;
    const input = inputOf(page).off('.fileUpload');
    if (DeviceDetectionManager.isNativeApp()) {
      input.on('click.fileUpload', (event) => {
        event.preventDefault();
        void takePhotoOnPhone(page, options);
      });
    } else
      input.on('change.fileUpload', ({ target }) => takeFiles(target as HTMLInputElement, page, options));
  },

  async uploadPictureFromModel(photo: Model<Photo>, url: string): Promise<void> {
    await upload(photo.get('file')!, photo.get('page')!, url);
  },

  /** Sends the photos that aren't sent yet, one after another. */
  async uploadPictureFromCollection(photos: Collection<Model<Photo>>, url: string): Promise<UploadAnswer> {
    let answer: UploadAnswer;
    for (const photo of photos.filter((one) => !one.get('isUploaded'))) {
      answer = await upload(photo.get('file')!, photo.get('page')!, url, { repeatable: true });
      photo.set({ isUploaded: true });
    }
    return answer;
  },

  /** Sends the photos of a form, in the phone app and on the web. Shows the reason when that fails. */
  async uploadPictures(photos: Collection<Model<Photo>>, path: string): Promise<UploadAnswer> {
    if (!photos.length) return;
    const sender = DeviceDetectionManager.isNativeApp() ? CameraManager : FileUploadManager;
    try {
      return await sender.uploadPictureFromCollection(photos, config.urls.base + path);
    } catch (failure) {
      ErrorManager.renderErrorsInModal(metaOf(failure));
      throw failure;
    }
  },
};

/**
 * Returns whether a file is a picture, and shows an error if it isn't. A file without a type is accepted, because it
 * may be a picture in a new format.
 */
function isPicture({ type }: File): boolean {
  const isFine = !type || type.startsWith('image/');
  if (!isFine) ErrorManager.renderModalError(t('upload.error.type'));
  return isFine;
}

const inputOf = (page: JQuery): JQuery => page.find('[id="fileupload"]');

async function takePhotoOnPhone(page: JQuery, options: UploadOptions): Promise<void> {
  const { url, onUpload, allowEdit } = options;
  if (url) {
    const photo = await CameraManager.takePicture({ allowEdit });
    const sending = CameraManager.uploadPicture(photo, url, { fileKey: inputOf(page).attr('name') });
    onUpload?.(sending.then(({ response }) => JSON.parse(response)));
  } else {
    const data = await CameraManager.takePicture({ destinationType: 'data' });
    keep({ uri: `data:image/jpeg;base64,${data}`, page }, options);
  }
}

function takeFiles(input: HTMLInputElement, page: JQuery, options: UploadOptions): void {
  const files = [...input.files!].filter(isPicture);
  // Empties the input, so that people can choose the same photo again after a failure.
  input.value = '';
  const { url, onUpload, multi } = options;
  for (const file of multi ? files.filter((one) => isSmall(one, options)) : files.slice(0, 1)) {
    if (url) onUpload?.(whileLoading(upload(file, page, url)));
    else void read(file).then((uri) => keep({ uri, file, page }, options));
  }
}

function isSmall({ size }: File, { onPhotoUploadError }: UploadOptions): boolean {
  const isFine = size <= Number(config.constants.MAX_FILE_UPLOAD_SIZE);
  if (!isFine && onPhotoUploadError) onPhotoUploadError();
  else if (!isFine) ErrorManager.renderModalError(t('upload.error.size'));
  return isFine;
}

function keep(photo: Photo, { multi, model }: UploadOptions): void {
  if (multi) (model as Collection<Model<Photo>>).add(photo);
  else {
    (model as Model<Photo>).set(photo);
    photo.page!.find('.e-change-profile-picture img').attr('src', photo.uri!);
  }
}

function read(file: File): Promise<string> {
  return new Promise((resolve) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.readAsDataURL(file);
  });
}

/** Sends a file in a form field that has the name of the page's file input. */
async function upload(file: File, page: JQuery, url: string, options?: SendOptions): Promise<UploadAnswer> {
  const data = new FormData();
  data.append(inputOf(page).attr('name')!, file);
  const progress = $('<progress class="uploadProgress" max="1" value="0">')
    .attr('aria-label', t('upload.progress'))
    .appendTo('.loadingCard');
  try {
    const answer = await send(url, data, { ...options, onProgress: (part) => progress.attr('value', part) });
    ErrorManager.clearErrors();
    return answer;
  } finally {
    progress.remove();
  }
}
