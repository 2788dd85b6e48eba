import { appLinkOrigins } from './bankHosts';

/** The application's own scheme, which its shortcuts use too. */
export const ACTION_SCHEME = 'zqaction';

/** Beginnings of the links that open the application. */
export const prefixes = [`${ACTION_SCHEME}://`, 'zorvan://', ...appLinkOrigins];
