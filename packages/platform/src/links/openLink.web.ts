import { received } from '../received';
import { once } from './once';

/**
 * Opens a page in a new tab. Our own schemes lead back to this page. Those for calls and messages go to the
 * system.
 */
export const openLink = once(async (url) => {
  received.openedLinks.push(url);
  if (/^https?:/i.test(url)) {
    window.open(url, '_blank', 'noopener');
  } else if (/^(tel|mailto|sms):/i.test(url)) {
    window.location.assign(url);
  } else if (/^(zqaction|zorvan):/i.test(url)) {
    received.openApplicationLink?.(url);
  }
});
