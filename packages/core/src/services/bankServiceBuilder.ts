import { ENV } from '../env';
import { ServiceBuilder } from './ServiceBuilder';

/** The application's builder, on the site of the bank. */
export const serviceBuilder = new ServiceBuilder(ENV.zqSiteBaseUrl);
