import { storage } from '@zq/core';
import { useLayoutEffect, type Dispatch } from 'react';
import type { AuthenticationFormAction } from './authenticationForm';

/** Fills the form with the remembered number before the form first shows. */
export const useInitializeAuthFormEffect = (dispatch: Dispatch<AuthenticationFormAction>): void => {
  useLayoutEffect(() => {
    const { User } = storage;
    // Without the device token, the bank can't recognise the customer by their masked number.
    const remembered: unknown = User.getItem('authToken') && User.getItem('codeEtoile');
    dispatch({
      type: 'initialize',
      payload: {
        // An earlier version may have stored another kind of value, with which nobody could sign in.
        codeEtoile: typeof remembered === 'string' ? remembered : '',
        rememberMe: User.getItem('rememberMe', false),
      },
    });
  }, [dispatch]);
};
