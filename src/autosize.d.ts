/** Makes text areas grow with their text. */
declare module 'autosize' {
  function autosize(areas: ArrayLike<Element>): void;
  namespace autosize {
    function destroy(areas: ArrayLike<Element>): void;
  }
  export default autosize;
}
