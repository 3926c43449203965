import { expect, test } from 'vitest';
import { attachedPhotos, editorialPhoto } from './photos';

test.each([
  [
    'the photos of an owner are hidden until a click',
    [1, 2],
    { shown: 2, isOpen: false, editorial: undefined },
  ],
  [
    'photos that are marked as harmless are visible at once',
    [2, 2],
    { shown: 2, isOpen: true, editorial: undefined },
  ],
  ['one inappropriate photo hides all photos', [1, 0, 2], { shown: 0, isOpen: false, editorial: undefined }],
  ['the picture of the editors replaces the photos', [1, 3, 3], { shown: 0, isOpen: false, editorial: 1 }],
  [
    'an inappropriate photo does not hide the picture of the editors',
    [0, 3],
    { shown: 0, isOpen: false, editorial: 1 },
  ],
])('%s', (_name, visibilities, expected) => {
  const list = visibilities.map((visibility, id) => ({ id, visibility, image: {} }));
  const { photos, isOpen } = attachedPhotos(list);
  expect({ shown: photos.length, isOpen, editorial: editorialPhoto(list)?.id }).toEqual(expected);
});
