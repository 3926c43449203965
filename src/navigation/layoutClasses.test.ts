import { expect, test } from 'vitest';
import { layOutPage } from './layoutClasses';

test('the body has the layout classes of the current page, and none of the page before', () => {
  for (const [name, expected] of [
    ['ask-a-vet', 'fullPage hasFooter hasHeader noAds'],
    ['login', 'floatingPage fullPage noTabs'],
    ['settings', ''],
    ['educational-center/categories', 'fullPage hasFooter hasHeader hasOwnAside'],
    ['search/questions', 'hasOwnAside'],
    ['kibblewise/question', 'fullPage hasFooter hasHeader noAds'],
    ['kibblewise/results', 'hasFooter hasHeader hasLeftAside hasOwnAside noAds'],
    ['shop/order', 'hasOwnAside noAds'],
    ['no-such-page', ''],
  ]) {
    layOutPage(name!);
    expect([...document.body.classList].sort().join(' '), name).toBe(expected);
  }
});
