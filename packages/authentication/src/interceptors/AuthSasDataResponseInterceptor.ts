import { Either, Option, RequestFlag, type ResponseInterceptor, type ServerAnswer } from '@zq/core';

type Handlers = { handleSasData: (answer: ServerAnswer) => Promise<void> };

/** Hands the answers of the sign-in server to the application, before anything else acts on them. */
export const AuthSasDataResponseInterceptor = ({ handleSasData }: Handlers): ResponseInterceptor => ({
  intercept: async (result, _request, requestFlags) => {
    if (Option.isSome(result) && Either.isRight(result.value) && requestFlags & RequestFlag.AUTH_REQUEST) {
      const answer = result.value.right as ServerAnswer;
      if (answer?.commun?.origine?.toUpperCase() === 'SAS') {
        await handleSasData(answer);
      }
    }
    return result;
  },
});
