/*
 * Connects the sign-in interceptor to `handleSasData`, which stores the customer's data.
 */
import { AuthSasDataResponseInterceptor } from '@zq/authentication';
import { handleSasData } from './handleSasData';

export const priAuthSasDataResponseInterceptor = AuthSasDataResponseInterceptor({ handleSasData });
