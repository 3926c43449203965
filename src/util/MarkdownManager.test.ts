import { beforeAll, expect, test } from 'vitest';
import { MarkdownManager } from './MarkdownManager';

beforeAll(() => MarkdownManager.start());

function draw(source: string): HTMLElement {
  const text = document.createElement('div');
  text.innerHTML = markdownRenderer!.html(source);
  return text;
}

const photo = 'a.e-photo-gallery[href="/cat.jpg"]';

test.each([
  ['a line break', 'one\ntwo', 'p > br'],
  ['headings without an h1', '## Food\n#### Dry', 'h2.title--2 + h4.title--4'],
  ['headings below an h1', '# Food\n#### Dry', 'h2.title--2 + h5.title--5'],
  ['a table', '|a|b|\n|-|-|\n|1|2|', 'div.table > table'],
  ['a picture', '![A cat](/cat.jpg)', `p > ${photo}:not([aria-label]) > img[alt="A cat"]`],
  ['a picture without alt text', '![](/cat.jpg)', `${photo}[aria-label="Open the picture"] > img[alt=""]`],
  ['a picture with a caption', '![](/cat.jpg "Mia")', `${photo} > .image--w-caption > img + p.caption`],
  ['a tip', '[tip]\nBrush **daily**[ENDTIP]', 'div.center.highlightedContent > strong'],
  ['a light tip at the right', '[lightTIP:right]\n\nBrush\n\n[ENDTIP]', '.light-scheme:not(.center) > p'],
  ['a quote after a tip', '[TIP]\nBrush\n[ENDTIP]\n\n> Quote', 'div.highlightedContent ~ blockquote'],
  ['a link to our page', '[a](https://www.brindlo.test/breed?id=1)', 'a[data-router][href="/breed?id=1"]'],
  [
    'a link to our article',
    '[a](http://brindlo.test/article?id=1)',
    'a[href="/article?id=1"]:not([data-router])',
  ],
  [
    'a link to a host that begins like ours',
    '[a](https://brindlo.test.example/)',
    'a.external-link[href$="example/"]',
  ],
  [
    'a link to our site with another host in its path',
    '[a](https://brindlo.test//x.example)',
    'a[href="/x.example"]',
  ],
  [
    'a post of a social network',
    '[social=instagram](https://www.instagram.com/p/Ab1/)',
    '.embeddedPost iframe[src$="/p/Ab1/embed/"]',
  ],
  ['text beside a video', '[video=vimeo](https://vimeo.com/7)\n**Look**', '.video + br + strong'],
  ['an unknown kind of video', '[video=other](https://vimeo.com/7)', 'a.external-link'],
])('%s becomes the right HTML', (_what, source, selector) => {
  const text = draw(source);
  expect(text.querySelectorAll(selector), text.innerHTML).toHaveLength(1);
});

test('every form of a YouTube address plays the video, in a frame that cannot navigate the page', () => {
  const addresses = ['www.youtube.com/watch?v=a-1&t=30', 'youtu.be/a-1', 'www.youtube.com/embed/a-1'];
  const frames = draw(
    addresses.map((address) => `[video=youtube](https://${address})`).join(' '),
  ).querySelectorAll('iframe');
  expect([...frames].map(({ src }) => src.split('?')[0])).toEqual(
    Array(3).fill('https://www.youtube.com/embed/a-1'),
  );
  expect(frames[0]!.getAttribute('sandbox')).not.toContain('top-navigation');
});

test.each(['', null, undefined])('an empty text (%s) gives no HTML', (source) => {
  expect(markdownRenderer!.html(source)).toBe('');
});

test.each([
  '<script>alert(1)</script>',
  '<img src="/x" onerror="alert(1)">',
  '[a](javascript:alert(1)) <a href="data:text/html,x">b</a> <a href="ftp://x.example">c</a>',
  '![x](/a"onerror="alert(1) "t\\"onload=\\"alert(1)")',
  '<img src="/x" alt="[TIP]" title="<img src=x onerror=alert(1)>">',
  '[video=youtube](https://youtu.be/"onload="alert(1)"><script>alert(1)</script>)',
  '[social=instagram](https://x.example/"><img/src=x onerror=alert`1`>)',
  '<iframe src="https://x.example"></iframe><iframe srcdoc="<script>alert(1)</script>"></iframe>',
  '<iframe src="https://www.youtube.com.x.example/embed/1"></iframe><style>*{display:none}</style>',
])('dangerous HTML is removed from: %s', (source) => {
  for (const convert of [markdownRenderer!.html, markdownRenderer!.plain]) {
    const text = document.createElement('div');
    text.innerHTML = convert(source);
    const elements = [...text.querySelectorAll('*')];
    const frames = elements.filter((element) => element.matches('iframe'));
    expect(text.querySelector('script, style')).toBeNull();
    expect(
      elements.flatMap((element) => element.getAttributeNames()).filter((name) => /^on|srcdoc/.test(name)),
    ).toEqual([]);
    expect(
      elements.filter((element) => /^(javascript|data|ftp):/i.test(element.getAttribute('href') ?? '')),
    ).toEqual([]);
    for (const frame of frames)
      expect(frame.getAttribute('src')).toMatch(/^https:\/\/www\.(youtube|instagram)\.com\//);
  }
});
