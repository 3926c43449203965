import $ from 'jquery';

type Elements = JQuery | Element | string;

const each = (elements: Elements, change: (element: Element) => void): void => {
  for (const element of $(elements as JQuery)) change(element);
};

/** Changes attributes that tell assistive technology what a press has changed. */
export const ADAManager = {
  toogleAriaExpand(elements: Elements): void {
    ADAManager.toogleAriaAttr(elements, 'aria-expanded');
  },

  toogleAriaAttr(elements: Elements, name: string): void {
    each(elements, (element) => element.setAttribute(name, String(element.getAttribute(name) !== 'true')));
  },

  /** Takes elements out of the tab order when they are in it, and puts them into it otherwise. */
  toogleFocus(elements: Elements): void {
    each(elements, (element) => {
      const isFocusable = Number(element.getAttribute('tabindex') ?? -1) >= 0;
      element.setAttribute('tabindex', isFocusable ? '-1' : '0');
    });
  },
};
