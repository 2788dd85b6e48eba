import { storage, tuple } from '@zq/core';

/** Returns `[brand]`: the code of the regional bank of the last customer who signed in. */
export const useBrand = () => tuple(storage.User.getItem('id_reg_brand'));
