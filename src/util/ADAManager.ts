import $ from 'jquery';

type Elements = JQuery | Element | string;

const each = (elements: Elements, change: (element: Element) => void): void => {
  for (const element of $(elements as JQuery)) change(element);
};

/** Attributes that tell assistive technology what a tap changed. */
export const ADAManager = {
  toogleAriaExpand(elements: Elements): void {
    ADAManager.toogleAriaAttr(elements, 'aria-expanded');
  },

  toogleAriaAttr(elements: Elements, name: string): void {
    each(elements, (element) => element.setAttribute(name, String(element.getAttribute(name) !== 'true')));
  },

  /** Takes focusable elements out of the tab order, and others into it. */
  toogleFocus(elements: Elements): void {
    each(elements, (element) => {
      const isFocusable = Number(element.getAttribute('tabindex') ?? -1) >= 0;
      element.setAttribute('tabindex', isFocusable ? '-1' : '0');
    });
  },
};
