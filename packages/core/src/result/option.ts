/*
 * Represents a value that may be absent as a tagged object, so that null and undefined can
 * themselves be present values. The functions that unwrap an option go through `fold`, while
 * `getLeft` and `getRight` keep one side of an `Either` and turn the other into `none()`.
 */
import type { Either } from './either';

export type None = { readonly tag: 'None' };
export type Some<A> = { readonly tag: 'Some'; readonly value: A };
export type Option<A> = None | Some<A>;

export const none = (): None => ({ tag: 'None' });
export const some = <A>(value: A): Some<A> => ({ tag: 'Some', value });

export const isNone = <A>(option: Option<A>): option is None => option.tag === 'None';
export const isSome = <A>(option: Option<A>): option is Some<A> => option.tag === 'Some';

export const fold = <A, B, C = B>(option: Option<A>, onNone: () => B, onSome: (value: A) => C): B | C =>
  option.tag === 'None' ? onNone() : onSome(option.value);

export const getOrElse =
  <B>(onNone: () => B) =>
  <A>(option: Option<A>): A | B =>
    fold(option, onNone, (value) => value);

/**
 * `some(null)` and `none()` both give null here. Use `isSome` where the difference matters.
 */
export const toNullable = <A>(option: Option<A>): A | null => getOrElse(() => null)(option);
export const toUndefined = <A>(option: Option<A>): A | undefined => getOrElse(() => undefined)(option);

export const getLeft = <E, A>(either: Either<E, A>): Option<E> =>
  either.tag === 'EitherRight' ? none() : some(either.left);
export const getRight = <E, A>(either: Either<E, A>): Option<A> =>
  either.tag === 'EitherLeft' ? none() : some(either.right);
