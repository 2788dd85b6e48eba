import { Either, Option, RequestFlag, type ResponseInterceptor, type ServerAnswer } from '@zq/core';
import { recordError } from '../errors/recordError';

type Handlers = { handleSasData: (answer: ServerAnswer) => Promise<void> };

/**
 * Returns the interceptor that passes the answers of the sign-in server to the application. Register it
 * first, because the other interceptors can hold an answer back.
 */
export const AuthSasDataResponseInterceptor = ({ handleSasData }: Handlers): ResponseInterceptor => ({
  intercept: async (result, _request, requestFlags) => {
    if (Option.isSome(result) && Either.isRight(result.value) && requestFlags & RequestFlag.AUTH_REQUEST) {
      const answer = result.value.right as ServerAnswer;
      if (answer?.commun?.origine?.toUpperCase() === 'SAS') {
        // The customer is signed in even if the device can't store the data.
        await handleSasData(answer).catch(recordError('AuthSasDataResponseInterceptor#handleSasData'));
      }
    }
    return result;
  },
});
