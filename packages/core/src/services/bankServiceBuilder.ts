import { ENV } from '../env';
import { ServiceBuilder } from './ServiceBuilder';

/** Builder for the services on the bank's site. */
export const serviceBuilder = new ServiceBuilder(ENV.zqSiteBaseUrl);
