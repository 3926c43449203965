import { expect, test } from 'vitest';
import { withoutSecrets } from './addresses';

test.each([
  ['/reset-password/?hash=a1b2&flow=membership', '/reset-password/?hash=[Filtered]&flow=membership'],
  ['/question/?id=7&autoLogin=a%26b#top', '/question/?id=7&autoLogin=[Filtered]#top'],
  [
    'file:///app/index.html#profile/?access_token=s3cret',
    'file:///app/index.html#profile/?access_token=[Filtered]',
  ],
  ['/articles/?hashtag=cats&q=hash', '/articles/?hashtag=cats&q=hash'],
])('%s is logged as %s', (address, reported) => {
  expect(withoutSecrets(address)).toBe(reported);
});
