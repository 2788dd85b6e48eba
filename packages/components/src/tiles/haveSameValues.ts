/**
 * True if all props have the same values. Objects are compared by their content, because a screen creates new
 * ones each time it renders.
 */
export const haveSameValues = <Props extends object>(before: Props, after: Props): boolean =>
  haveSame(before, after, (one, other) =>
    isRecord(one) && isRecord(other) ? haveSame(one, other, Object.is) : Object.is(one, other),
  );

const haveSame = (before: object, after: object, areSame: (one: unknown, other: unknown) => boolean) => {
  const values = Object.entries(before);
  return (
    values.length === Object.keys(after).length &&
    values.every(([name, value]) => name in after && areSame(value, after[name as never]))
  );
};

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
