/**
 * Opens the calculator's first page, for people who open a later page without the stored answers that it needs: from a
 * bookmark, or by Back after "Try again".
 */
export function startOver(): undefined {
  app.navigate('/healthy-weight-calculator/', { replace: true });
}
