const COLLAPSED_HEIGHT = 60;

/** Shows the first lines of a long bio, with the buttons that open and close the rest. */
export function collapseBio($page: JQuery): void {
  const $bio = $page.find('.bio');
  if (!$bio.length) return;
  $bio.toggleClass('bio--long', $bio.find('.bio__text').height()! > COLLAPSED_HEIGHT);
  const $more = $bio.find('.buttonMore').on('click', () => {
    $bio.addClass('bio--open');
    $less.trigger('focus');
  });
  const $less = $bio.find('.buttonLess').on('click', () => {
    $bio.removeClass('bio--open');
    $more.trigger('focus');
  });
}
