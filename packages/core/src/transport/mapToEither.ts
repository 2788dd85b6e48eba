/*
 * Folds the two layers of a request's result into one value, with a handler each for no answer,
 * refusal and answer.
 */
import { Either, Option } from '../result';
import type { ServerFailure } from './envelope';
import type { TransportResult } from './RequestServiceBase';

export const mapToEither =
  <Answer, B>(onNone: () => B, onLeft: (failure: ServerFailure) => B, onRight: (answer: Answer) => B) =>
  (result: TransportResult<Answer>): B =>
    Option.fold(result, onNone, (either) => Either.fold(either, onLeft, onRight));
