/**
 * Returns a function that runs requests one after another. The next one starts when the previous one has ended, also
 * after a failure:
 *
 *     const inTurn = turns();
 *     inTurn(() => send(…));
 *     inTurn(() => send(…)); // waits for the first one
 */
export function turns() {
  let last: Promise<unknown> = Promise.resolve();
  return <T>(work: () => PromiseLike<T>): Promise<T> => {
    const result = last.then(work);
    last = result.catch(() => {});
    return result;
  };
}
