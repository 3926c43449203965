import { expect, test } from 'vitest';
import { embedAddress } from './FullScreenVideoManager';

test.each([
  ['https://www.youtube.com/watch?v=abc&t=30', 'https://www.youtube.com/embed/abc?'],
  ['https://youtu.be/abc', 'https://www.youtube.com/embed/abc?'],
  ['https://videos.example/7?hd=1', 'https://videos.example/7?hd=1&'],
])('%s plays from %s', (link, start) => {
  const address = embedAddress(link)!;
  expect(address.slice(0, start.length)).toBe(start);
  expect(address).toContain('autoplay=1');
});

test('a video may wait until it is started', () => {
  expect(embedAddress('https://youtu.be/abc', false)).not.toContain('autoplay');
});

test('anything but a web address plays nothing', () => {
  expect(embedAddress('javascript:alert(1)')).toBeUndefined();
});
