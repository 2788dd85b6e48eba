import { storage } from '@zq/core';

/** Whether the customer has opened Wero on this device. */
export const getIsEpiEnrolled = (): boolean => Boolean(storage.User.getItem('isEpiEnrolledInThisDevice'));
