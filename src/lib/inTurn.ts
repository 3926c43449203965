/** Runs works one after another, however each ends: `const inTurn = turns(); inTurn(() => send(…)); inTurn(() => send(…))`. */
export function turns() {
  let last: Promise<unknown> = Promise.resolve();
  return <T>(work: () => PromiseLike<T>): Promise<T> => {
    const result = last.then(work);
    last = result.catch(() => {});
    return result;
  };
}
