/**
 * Small generic helpers: guards that tell undefined and null apart, and `pipe`, which hands a
 * value from one function to the next.
 */
export const identity = <Value>(value: Value): Value => value;

/** Null counts as defined. */
export const isDefined = <Value>(value: Value | undefined): value is Value => value !== undefined;
/**
 * Undefined counts as filled.
 */
export const isFilled = <Value>(value: Value | null): value is Value => value !== null;
export const isPresent = <Value>(value: Value | null | undefined): value is Value =>
  isDefined(value) && isFilled(value);

type Step<From, To> = (value: From) => To;

/** Passes a value through up to nine functions, in their order. */
export function pipe<A>(value: A): A;
export function pipe<A, B>(value: A, f1: Step<A, B>): B;
export function pipe<A, B, C>(value: A, f1: Step<A, B>, f2: Step<B, C>): C;
export function pipe<A, B, C, D>(value: A, f1: Step<A, B>, f2: Step<B, C>, f3: Step<C, D>): D;
export function pipe<A, B, C, D, E>(
  value: A,
  f1: Step<A, B>,
  f2: Step<B, C>,
  f3: Step<C, D>,
  f4: Step<D, E>,
): E;
/**
 * Calls with five or more functions end up here, so their result is `unknown` and the caller has
 * to narrow it.
 */
export function pipe(value: unknown, ...steps: Step<unknown, unknown>[]): unknown;
export function pipe(value: unknown, ...steps: Step<unknown, unknown>[]): unknown {
  // With more than nine functions, none runs and the result is undefined. Without any, `value`
  // comes back as it is.
  return steps.length > 9 ? undefined : steps.reduce((result, step) => step(result), value);
}
