import { expect, test } from 'vitest';
import { embedAddress } from './FullScreenVideoManager';

test.each([
  ['https://www.youtube.com/watch?v=abc&t=30', 'https://www.youtube.com/embed/abc?'],
  ['https://youtu.be/abc', 'https://www.youtube.com/embed/abc?'],
  ['https://videos.example/7?hd=1', 'https://videos.example/7?hd=1&'],
])('the link %s plays the video from %s', (link, start) => {
  const address = embedAddress(link)!;
  expect(address.slice(0, start.length)).toBe(start);
  expect(address).toContain('autoplay=1');
});

test('without autoplay, the address does not start the video', () => {
  expect(embedAddress('https://youtu.be/abc', false)).not.toContain('autoplay');
});

test('a link that is not a web address gives no address for a video', () => {
  expect(embedAddress('javascript:alert(1)')).toBeUndefined();
});
