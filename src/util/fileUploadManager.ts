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

/** The own API's answer to an upload. */
// biome-ignore lint/suspicious/noExplicitAny: each address answers with a record of its own
export type UploadAnswer = { data?: any } | undefined;

interface UploadOptions {
  /** The element that holds the file input `#fileupload`; the page on screen unless given. */
  page?: JQuery;
  /** Where a photo is sent at once. */
  url?: string;
  /** Hears of each photo that is sent at once. */
  onUpload?(upload: Promise<UploadAnswer>): unknown;
  /** The phone offers to crop the photo. */
  allowEdit?: boolean;
  /** Chosen photos join the list `model` and are sent later. */
  multi?: boolean;
  /** The chosen photo is kept in the record `model`, shown on the page, and sent later. */
  uploadThen?: boolean;
  model?: Model<Photo> | Collection<Model<Photo>>;
  /** Runs in place of the message when a photo of a list is too large. */
  onPhotoUploadError?(): void;
}

/** Takes photos from a page's file input, which is the way to the phone's camera and library, too, and sends them. */
export const FileUploadManager = {
  /** Binds the page's file input; binding it again replaces what was bound. */
  initialize(options: UploadOptions): void {
    const page = options.page ?? activePage;
    const input = inputOf(page).off('.fileUpload');
    if (DeviceDetectionManager.isNativeApp()) {
      input.on('click.fileUpload', (event) => {
        event.preventDefault();
        void takePhoto(page, options);
      });
    } else
      input.on('change.fileUpload', ({ target }) => takeFiles(target as HTMLInputElement, page, options));
  },

  async uploadPictureFromModel(photo: Model<Photo>, url: string): Promise<void> {
    await upload(photo.get('file')!, photo.get('page')!, url);
  },

  /** Sends what isn't sent yet, one after another. */
  async uploadPictureFromCollection(photos: Collection<Model<Photo>>, url: string): Promise<UploadAnswer> {
    let answer: UploadAnswer;
    for (const photo of photos.filter((one) => !one.get('isUploaded'))) {
      answer = await upload(photo.get('file')!, photo.get('page')!, url, { repeatable: true });
      photo.set({ isUploaded: true });
    }
    return answer;
  },

  /** Sends a form's photos on the phone and on the web, and shows what went wrong. */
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

/** Refuses any other file. One whose kind the browser doesn't know may be a phone's newest format. */
function isPicture({ type }: File): boolean {
  const isFine = !type || type.startsWith('image/');
  if (!isFine) ErrorManager.renderModalError(t('upload.error.type'));
  return isFine;
}

const inputOf = (page: JQuery): JQuery => page.find('[id="fileupload"]');

/** In the phone app. */
async function takePhoto(page: JQuery, options: UploadOptions): Promise<void> {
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
  // The same photo can be chosen again after a failure.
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

/** The form field is named as the page's file input is. */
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
