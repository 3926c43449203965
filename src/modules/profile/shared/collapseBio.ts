const COLLAPSED_HEIGHT = 60;

/** Shows the first lines of a long bio, with the buttons that open and close the rest. */
export function collapseBio($page: JQuery): void {
  const $bio = $page.find('.profileBio');
  if (!$bio.length) return;
  $bio.toggleClass('profileBio--long', $bio.find('.profileBio__text').height()! > COLLAPSED_HEIGHT);
  const $more = $bio.find('.buttonMore').on('click', () => {
    $bio.addClass('profileBio--open');
    $less.trigger('focus');
  });
  const $less = $bio.find('.buttonLess').on('click', () => {
    $bio.removeClass('profileBio--open');
    $more.trigger('focus');
  });
}
