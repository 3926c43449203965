/** For people who come to a later page without what it needs, from a bookmark or after taking the calculator again. */
export function startOver(): undefined {
  app.navigate('/healthy-weight-calculator/', { replace: true });
}
