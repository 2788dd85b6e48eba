import { storage } from '@zq/core';
import { useLayoutEffect, type Dispatch } from 'react';
import type { AuthenticationFormAction } from './authenticationForm';

/** Fills the form with what the customer let the phone remember, before anything is seen. */
export const useInitializeAuthFormEffect = (dispatch: Dispatch<AuthenticationFormAction>): void => {
  useLayoutEffect(() => {
    const { User } = storage;
    // The masked number identifies nobody without the device token.
    const remembered: unknown = User.getItem('authToken') && User.getItem('codeEtoile');
    dispatch({
      type: 'initialize',
      payload: {
        // Nobody could sign in any more over what an earlier build may have stored in its place.
        codeEtoile: typeof remembered === 'string' ? remembered : '',
        rememberMe: User.getItem('rememberMe', false),
      },
    });
  }, [dispatch]);
};
