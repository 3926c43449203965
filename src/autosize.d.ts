/** Lets a text area grow with its text. */
declare module 'autosize' {
  function autosize(areas: ArrayLike<Element>): void;
  namespace autosize {
    function destroy(areas: ArrayLike<Element>): void;
  }
  export default autosize;
}
