import { appLinkOrigins } from './bankHosts';

/** The application's own scheme, which its shortcuts use too. */
export const ACTION_SCHEME = 'zqaction';

/** What stands before the path in a link that opens the application. */
export const prefixes = [`${ACTION_SCHEME}://`, 'zorvan://', ...appLinkOrigins];
