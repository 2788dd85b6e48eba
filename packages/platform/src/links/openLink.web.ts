import { received } from '../received';

export const openLink = async (url: string): Promise<void> => {
  received.openedLinks.push(url);
  if (/^https?:/i.test(url)) {
    window.open(url, '_blank', 'noopener');
  } else {
    window.location.assign(url);
  }
};
