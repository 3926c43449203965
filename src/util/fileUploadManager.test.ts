import $ from 'jquery';
import { beforeEach, expect, test, vi } from 'vitest';
import { Collection, type Model } from '@/lib/framework';
import { addElementOperations } from '@/lib/loading';
import type { PhoneBridge } from '@/platform/phone';
import { CameraManager, type Photo } from './cameramanager';
import { FileUploadManager } from './fileUploadManager';

addElementOperations();

const photoOf = (size: number) => new File([new Uint8Array(size)], 'biscuit.jpg', { type: 'image/jpeg' });

let page: JQuery;
let photos: Collection<Model<Photo>>;

beforeEach(() => {
  localStorage.setItem('access_token', 'secret');
  page = $('<div><input id="fileupload" type="file" name="image" multiple></div>');
  photos = new Collection<Model<Photo>>();
  globalThis.phoneBridge = undefined;
  globalThis.nativeApp = false;
});

function choose(...files: File[]): void {
  const input = page.find('input');
  Object.defineProperty(input[0], 'files', { value: files, configurable: true });
  input.trigger('change');
}

test('photos of up to 5,000,000 bytes are added to the collection, and larger ones are reported', async () => {
  const tooLarge = vi.fn();
  FileUploadManager.initialize({ multi: true, page, model: photos, onPhotoUploadError: tooLarge });
  choose(photoOf(5_000_001), photoOf(5_000_000));
  await vi.waitFor(() => expect(photos).toHaveLength(1));
  expect(photos.at(0).get('file')!.size).toBe(5_000_000);
  expect(photos.at(0).get('uri')).toMatch(/^data:image\/jpeg;base64,/);
  expect(tooLarge).toHaveBeenCalledTimes(1);
});

test('`onUpload` is called for every photo, even if the upload of the previous photo is still running', () => {
  vi.spyOn($, 'ajax').mockReturnValue($.Deferred() as unknown as JQuery.jqXHR);
  const onUpload = vi.fn();
  FileUploadManager.initialize({ page, url: '/photos.json', onUpload });
  choose(photoOf(1));
  choose(photoOf(2));
  expect(onUpload).toHaveBeenCalledTimes(2);
});

test('after a failure on the web, the next attempt sends only the photos that have not arrived', async () => {
  photos.add([1, 2, 3].map((size) => ({ file: photoOf(size), page })));
  const sent: number[] = [];
  let fails = true;
  vi.spyOn($, 'ajax').mockImplementation((({ data }: { data: FormData }) => {
    const { size } = data.get('image') as File;
    sent.push(size);
    return size === 2 && fails ? $.Deferred().reject({ status: 500 }) : $.Deferred().resolve({ data: size });
  }) as unknown as typeof $.ajax);

  await expect(FileUploadManager.uploadPictures(photos, '/photos.json')).rejects.toEqual({ status: 500 });
  fails = false;
  expect(await FileUploadManager.uploadPictures(photos, '/photos.json')).toEqual({ data: 3 });
  expect(sent).toEqual([1, 2, 2, 3]);
});

test('the phone sends a photo with its fields, and a refusal looks like that of a web request', async () => {
  const upload = vi.fn().mockResolvedValueOnce({ response: '{}' });
  globalThis.phoneBridge = { transfer: { upload } } as unknown as PhoneBridge;
  await CameraManager.uploadPicture('file:///photos/olive.jpg', 'https://brindlo.test/chat', {
    fileKey: 'image',
    text: 'Look',
  });
  expect(upload).toHaveBeenCalledWith(
    'file:///photos/olive.jpg',
    'https://brindlo.test/chat?access_token=secret',
    { fileKey: 'image', fileName: 'olive.jpg', mimeType: 'image/jpg', params: { text: 'Look' } },
  );

  upload.mockRejectedValue({ status: 400, body: '{"meta":{"errors":{"message":"Too dark."}}}' });
  await expect(CameraManager.uploadPicture('file:///photos/olive.jpg', '/chat')).rejects.toEqual({
    status: 400,
    responseJSON: { meta: { errors: { message: 'Too dark.' } } },
  });
});
