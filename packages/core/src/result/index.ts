import * as EitherModule from './either';
import * as OptionModule from './option';
import * as RemoteDataModule from './remoteData';

// Each name stands for a type and for its functions, such as `Either.fold` and `RemoteData.isSuccess`.
export const Option = OptionModule;
export type Option<A> = OptionModule.Option<A>;
export const Either = EitherModule;
export type Either<E, A> = EitherModule.Either<E, A>;
export const RemoteData = RemoteDataModule;
export type RemoteData<A, E = Error> = RemoteDataModule.RemoteData<A, E>;
