type Chain<Value, Result> = {
  on: <Next>(
    predicate: (value: Value) => unknown,
    handler: (value: Value) => Next,
  ) => Chain<Value, Result | Next>;
  otherwise: <Last>(handler: (value: Value) => Last) => Result | Last;
};

/**
 * Chooses by rules: the first one that holds gives the result, and nothing after it is asked. Without a value the rules
 * look at what they hold themselves.
 */
export const Matcher = <Value = undefined>(value?: Value): Chain<Value, never> => open(value as Value);

const open = <Value>(value: Value): Chain<Value, never> => ({
  on: (predicate, handler) => (predicate(value) ? closed(handler(value)) : open(value)),
  otherwise: (handler) => handler(value),
});

const closed = <Value, Result>(result: Result): Chain<Value, Result> => ({
  on: () => closed(result),
  otherwise: () => result,
});
