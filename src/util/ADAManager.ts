import $ from 'jquery';

type Elements = JQuery | Element | string;

const each = (elements: Elements, change: (element: Element) => void): void => {
  for (const element of $(elements as JQuery)) change(element);
};

/** Toggles attributes for screen readers, such as `aria-expanded`, and changes the tab order. */
export const ADAManager = {
  toogleAriaExpand(elements: Elements): void {
    ADAManager.toogleAriaAttr(elements, 'aria-expanded');
  },

  toogleAriaAttr(elements: Elements, name: string): void {
    each(elements, (element) => element.setAttribute(name, String(element.getAttribute(name) !== 'true')));
  },

  /** Removes elements from the tab order, or adds them to it if they aren't in it. */
  toogleFocus(elements: Elements): void {
    each(elements, (element) => {
      const isFocusable = Number(element.getAttribute('tabindex') ?? -1) >= 0;
      element.setAttribute('tabindex', isFocusable ? '-1' : '0');
    });
  },
};
