import { expect, test, vi } from 'vitest';
import { QuestionPhotos } from '@/collections/questionPhotos';
import { FileUploadManager } from './fileUploadManager';
import { QuestionService } from './QuestionService';

test('each question gets the photo once', async () => {
  const sent = vi.spyOn(FileUploadManager, 'uploadPictures').mockResolvedValue(undefined);
  const photos = new QuestionPhotos([{ uri: 'data:image/jpeg;base64,' }]);
  for (const id of [7, 7, 8]) await QuestionService.uploadPictures(photos, id);
  expect(sent.mock.calls.map(([, path]) => path)).toEqual([
    '/api/forum/questions/7/images.json',
    '/api/forum/questions/8/images.json',
  ]);
});
