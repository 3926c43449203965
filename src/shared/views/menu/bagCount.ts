import $ from 'jquery';

export interface Cart {
  line_items?: { quantity: number | string }[];
}

/** Shows the number of products in the cart at the header's cart button. An animation plays if the number has grown. */
export function showBagCount(cart: Cart = JSON.parse(localStorage.getItem('cart') ?? '{}')): void {
  const button = $('.shoppingBagButton');
  const badge = button.find('.totalNotifications');
  const before = Number(badge.text());
  badge.remove();
  const lines = cart.line_items ?? [];
  if (!lines.length) return;
  const total = lines.reduce((sum, { quantity }) => sum + Number(quantity), 0);
  button.prepend($('<span class="totalNotifications">').text(total));
  if (!before || total <= before) return;
  button.removeClass('animate');
  button[0]?.getBoundingClientRect(); // Reading the size restarts the animation.
  button.addClass('animate');
}
