/** Returns a function that runs one piece of work after the other, in the order of its calls, even if one fails. */
export const createTurns = () => {
  let latest: Promise<unknown> = Promise.resolve();
  return <Result>(work: () => Promise<Result>): Promise<Result> => {
    const turn = latest.then(work);
    latest = turn.catch(() => {});
    return turn;
  };
};
