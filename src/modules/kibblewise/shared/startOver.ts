/**
 * Opens the food tool's first page, for people who open a later page without the answers that it needs, such as from a
 * friend's link.
 */
export function startOver(): undefined {
  app.navigate('/kibblewise/', { replace: true });
}
