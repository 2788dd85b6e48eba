/**
 * Represents an outcome that is either an error or a value, as plain objects told apart by `tag`.
 * `left` and `right` build them, while `map` and `fold` read the tag and run only the function for
 * the side that is present.
 */
export type Left<E> = { readonly tag: 'EitherLeft'; readonly left: E };
export type Right<A> = { readonly tag: 'EitherRight'; readonly right: A };
export type Either<E, A> = Left<E> | Right<A>;

export const left = <E>(error: E): Left<E> => ({ tag: 'EitherLeft', left: error });
export const right = <A>(value: A): Right<A> => ({ tag: 'EitherRight', right: value });

export const isLeft = <E, A>(either: Either<E, A>): either is Left<E> => either.tag === 'EitherLeft';
export const isRight = <E, A>(either: Either<E, A>): either is Right<A> => either.tag === 'EitherRight';

/** Returns the result with another value. A failure stays as it is. */
export const map = <E, A, B>(either: Either<E, A>, change: (value: A) => B): Either<E, B> =>
  either.tag === 'EitherLeft' ? either : right(change(either.right));

/**
 * `C` is separate from `B` so that the two functions may return different types. The result is
 * then their union.
 */
export const fold = <E, A, B, C = B>(
  either: Either<E, A>,
  onLeft: (error: E) => B,
  onRight: (value: A) => C,
): B | C => (either.tag === 'EitherLeft' ? onLeft(either.left) : onRight(either.right));
