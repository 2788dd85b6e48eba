import { storage } from '@zq/core';
import { useLayoutEffect, type Dispatch } from 'react';
import type { AuthenticationFormAction } from './authenticationForm';

/** Fills the form with what the customer let the phone remember, before anything is seen. */
export const useInitializeAuthFormEffect = (dispatch: Dispatch<AuthenticationFormAction>): void => {
  useLayoutEffect(() => {
    // The masked number identifies nobody without the device token.
    const codeEtoile = storage.User.getItem('authToken') ? storage.User.getItem('codeEtoile', '') : '';
    dispatch({
      type: 'initialize',
      payload: { codeEtoile, rememberMe: storage.User.getItem('rememberMe', false) },
    });
  }, [dispatch]);
};
