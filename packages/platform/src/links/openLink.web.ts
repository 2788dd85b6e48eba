import { received } from '../received';

/** Pages open beside ours. Of the other schemes a browser hands on only those that reach a person. */
export const openLink = async (url: string): Promise<void> => {
  received.openedLinks.push(url);
  if (/^https?:/i.test(url)) {
    window.open(url, '_blank', 'noopener');
  } else if (/^(tel|mailto|sms):/i.test(url)) {
    window.location.assign(url);
  }
};
