import { storage, tuple } from '@zq/core';

/** The regional bank of the last customer who signed in, as a one-element list. */
export const useBrand = () => tuple(storage.User.getItem('id_reg_brand'));
