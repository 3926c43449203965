const COLLAPSED_HEIGHT = 60;

/** Collapses a long bio to its first lines, and makes its buttons show and hide the rest. */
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
