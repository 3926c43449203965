import $ from 'jquery';
import { beforeEach, expect, test, vi } from 'vitest';
import { startTemplates } from '@/templates/startTemplates';
import { LandingView } from './LandingView';

const onPrice = vi.fn();

class BrandView extends LandingView {
  override preinitialize(): void {
    this.template = () => `<div class="nav__horizontalScroll__desktop"></div>
      <ul class="FAQ__list"><li><h3 class="title">Why?</h3><button class="FAQ__showHideButton"></button>
      <div class="paragraph__wrap"><p>Because.</p></div></li></ul><button class="price"></button>`;
    this.navLinks = [
      { title: 'What it is', target: 'what', isActive: true },
      { title: 'Gone', target: 'gone', shouldBeDisplayed: false },
      { title: 'Price', target: 'price' },
    ];
    this.events = { 'click .price': onPrice };
  }
}

const mobileBar = () => $('.nav__horizontalScroll__mobile');
const texts = (bar: JQuery) =>
  bar
    .find('.module__navHorizontalScroll a')
    .get()
    .map(({ textContent }) => textContent);

beforeEach(() => {
  startTemplates();
  document.body.innerHTML =
    '<div class="nav__horizontalScroll__mobile"></div><div id="page-container"></div><div class="floatWidget__placeholder"></div>';
});

function resizeTo(width: number): void {
  window.innerWidth = width;
  window.dispatchEvent(new Event('resize'));
}

test.each([
  [991, '.nav__horizontalScroll__mobile'],
  [992, '.nav__horizontalScroll__desktop'],
])('in a window of %i pixels, the section links are in %s', (width, bar) => {
  resizeTo(width);
  const view = new BrandView().renderPage();
  view.onPageCreate();
  expect($('.floatWidget__placeholder').text()).toContain('Get your answer');
  expect(texts($(bar))).toEqual(['What it is', 'Price']);
  expect(texts($('body'))).toHaveLength(2);
  view.onExit();
  expect(texts($('body'))).toEqual([]);
  expect($('.floatWidget__placeholder').text().trim()).toBe('');
  view.onEnter();
  expect(texts($(bar))).toHaveLength(2);
});

test('the section links of the current page stay when an earlier page is removed', () => {
  resizeTo(390);
  const first = new BrandView().renderPage();
  first.onPageCreate();
  first.onExit();
  new BrandView().renderPage().onPageCreate();
  first.remove();
  expect(texts(mobileBar())).toHaveLength(2);
});

test('the row of section links scrolls with the pointer only while the mouse button is pressed', () => {
  const view = new BrandView().renderPage();
  view.onPageCreate();
  const strip = $('.module__navHorizontalScroll');
  const point = (type: string, pageX: number) => strip.trigger($.Event(type, { pageX }));
  point('mousedown', 80);
  point('mousemove', 50);
  point('mouseup', 50);
  point('mousemove', 10);
  expect(strip.scrollLeft()).toBe(30);
  expect(strip.hasClass('is--active')).toBe(false);
});

test('a subclass can add its own events, and the answers in the FAQ still open', () => {
  const view = new BrandView().renderPage();
  view.$('.price').trigger('click');
  expect(onPrice).toHaveBeenCalled();
  view.$('.title').trigger('click');
  expect(view.$('.FAQ__showHideButton').attr('aria-expanded')).toBe('true');
  view.$('.FAQ__showHideButton').trigger('click');
  expect(view.$('.FAQ__showHideButton').attr('aria-expanded')).toBe('false');
});
