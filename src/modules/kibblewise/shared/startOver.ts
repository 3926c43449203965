/** For people who come to a later page without what it needs, such as by a friend's link. */
export function startOver(): undefined {
  app.navigate('/kibblewise/', { replace: true });
}
