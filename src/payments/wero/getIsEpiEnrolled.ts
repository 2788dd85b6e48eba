import { storage } from '@zq/core';

/** True if the customer has activated Wero on this device. */
export const getIsEpiEnrolled = (): boolean => Boolean(storage.User.getItem('isEpiEnrolledInThisDevice'));
