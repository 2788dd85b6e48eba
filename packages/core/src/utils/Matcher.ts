type Chain<Value, Result> = {
  on: <Next>(
    predicate: (value: Value) => unknown,
    handler: (value: Value) => Next,
  ) => Chain<Value, Result | Next>;
  otherwise: <Last>(handler: (value: Value) => Last) => Result | Last;
};

/**
 * Begins a chain of rules. The first rule that holds gives the result, and no later one runs. `value` is
 * optional, because rules can look at other things.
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
