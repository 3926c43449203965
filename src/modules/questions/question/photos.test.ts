import { expect, test } from 'vitest';
import { attachedPhotos, editorialPhoto } from './photos';

test.each([
  ['the owner’s photos wait closed', [1, 2], { shown: 2, isOpen: false, editorial: undefined }],
  ['harmless ones are shown at once', [2, 2], { shown: 2, isOpen: true, editorial: undefined }],
  ['one flagged photo hides all', [1, 0, 2], { shown: 0, isOpen: false, editorial: undefined }],
  ['the editors’ picture takes their place', [1, 3, 3], { shown: 0, isOpen: false, editorial: 1 }],
  ['the editors’ picture stays beside a flagged photo', [0, 3], { shown: 0, isOpen: false, editorial: 1 }],
])('%s', (_name, visibilities, expected) => {
  const list = visibilities.map((visibility, id) => ({ id, visibility, image: {} }));
  const { photos, isOpen } = attachedPhotos(list);
  expect({ shown: photos.length, isOpen, editorial: editorialPhoto(list)?.id }).toEqual(expected);
});
