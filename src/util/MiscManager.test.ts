import { beforeEach, expect, test, vi } from 'vitest';
import { MiscManager } from './MiscManager';

const open = vi.fn();
const navigate = vi.fn();

beforeEach(() => {
  vi.stubGlobal('open', open.mockClear());
  vi.stubGlobal('app', { navigate: navigate.mockClear() });
  return () => vi.unstubAllGlobals();
});

test.each([
  ['https://brindlo.test/question/?id=5', 'question/?id=5'],
  ['//www.brindlo.test/', ''],
])('the link %s opens inside the app', (address, route) => {
  MiscManager.openLink(address);
  expect(navigate).toHaveBeenCalledWith(route);
  expect(open).not.toHaveBeenCalled();
});

test.each(['https://brindlo.test', '/question/', 'https://vets.example/a'])(
  'the link %s opens in a new window without access to the app',
  (address) => {
    MiscManager.openLink(address);
    expect(open).toHaveBeenCalledWith(address, '_blank', 'noopener');
    expect(navigate).not.toHaveBeenCalled();
  },
);

test.each(['mailto:a@b.example', 'tel:911'])('the link %s opens no empty window', (address) => {
  MiscManager.openLink(address);
  expect(open).toHaveBeenCalledWith(address, '_self', 'noopener');
});

test.each(['javascript:alert(1)', ' java\nscript:alert(1)', 'data:text/html,x', 'file:///etc'])(
  'the dangerous link %j is not opened',
  (address) => {
    MiscManager.openLink(address);
    expect(open).not.toHaveBeenCalled();
  },
);
