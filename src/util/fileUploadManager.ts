import $ from 'jquery';
import { config } from '@/config';
import { type SendOptions, send } from '@/lib/api';
import type { Collection, Model } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { t } from '@/lib/phrases';
import type { TransferFailure } from '@/platform/phone';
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
  url?: string;
  /** Chosen photos join the list `model` and are sent later. */
  multi?: boolean;
  /** The chosen photo is kept in the record `model`, shown on the page, and sent later. */
  uploadThen?: boolean;
  model?: Model<Photo> | Collection<Model<Photo>>;
  /** Runs in place of the message when a photo of a list is too large. */
  onPhotoUploadError?(): void;
}

let lastPage: JQuery | undefined;

/** Takes photos from a page's file input and sends them. */
export const FileUploadManager = {
  /**
   * Binds the page's file input; binding it again replaces what was bound. Without `multi` and `uploadThen` a chosen
   * photo is sent at once, and the promise has the outcome of the first; else it never settles.
   */
  initialize(options: UploadOptions): Promise<UploadAnswer> {
    const page = options.page ?? activePage;
    lastPage = page;
    return new Promise((resolve, reject) => {
      inputOf(page)
        .off('change.fileUpload')
        .on('change.fileUpload', async ({ target }) => {
          const files = [...(target as HTMLInputElement).files!].filter(isPicture);
          // The same photo can be chosen again after a failure.
          (target as HTMLInputElement).value = '';
          if (options.multi) return addToList(files, page, options);
          const file = files[0];
          if (!file) return;
          if (options.uploadThen) return keep(file, page, options.model as Model<Photo>);
          const sending = whileLoading(upload(file, page, options.url!));
          await sending.then(resolve, reject);
        });
    });
  },

  async uploadPictureFromModel(photo: Model<Photo>, url: string): Promise<void> {
    await upload(photo.get('file')!, lastPage!, url);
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
      ErrorManager.renderErrorsInModal(metaOf(asRequest(failure as JQueryXHR | TransferFailure)));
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

function addToList(files: File[], page: JQuery, { model, onPhotoUploadError }: UploadOptions): void {
  for (const file of files) {
    if (file.size <= Number(config.constants.MAX_FILE_UPLOAD_SIZE)) {
      void read(file).then((uri) => (model as Collection<Model<Photo>>).add({ uri, file, page }));
    } else if (onPhotoUploadError) onPhotoUploadError();
    else ErrorManager.renderModalError(t('upload.error.size'));
  }
}

async function keep(file: File, page: JQuery, photo: Model<Photo>): Promise<void> {
  const uri = await read(file);
  photo.set({ uri, file });
  page.find('.e-change-profile-picture img').attr('src', uri);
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

/** What the phone's upload failed with, as that of a request on the web. */
function asRequest(failure: JQueryXHR | TransferFailure): Partial<JQueryXHR> {
  if (!('body' in failure)) return failure as JQueryXHR;
  try {
    return { status: failure.status, responseJSON: JSON.parse(failure.body!) };
  } catch {
    return { status: failure.status };
  }
}
