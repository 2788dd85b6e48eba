import { openLink, shortcuts, type Shortcut } from '@zq/platform';

const entries: Shortcut[] = [
  {
    type: 'shortcut_vigilo',
    title: 'Vigilo',
    icon: 'shortcut_vigilo',
    userInfo: { url: 'zqaction://vigilo' },
  },
  {
    type: 'shortcut_activity',
    title: 'Comptes',
    icon: 'shortcut_accounts',
    userInfo: { url: 'zqaction://accueil' },
  },
  {
    type: 'shortcut_transfer',
    title: 'Virement',
    icon: 'shortcut_transfer',
    userInfo: { url: 'zqaction://virements' },
  },
  {
    type: 'shortcut_cards',
    title: 'Cartes',
    icon: 'shortcut_cards',
    userInfo: { url: 'zqaction://cartes' },
  },
];

/**
 * True once the shortcut that started the application was opened. The library returns the same one each time.
 * On Android, shortcuts arrive as links (`withNewestLink`).
 */
let isStartFollowed = false;

/**
 * Adds the shortcuts to the application's icon and opens those that the customer taps. Returns a function
 * that stops listening.
 */
export const setShortcut = (): (() => void) => {
  const stopListening = shortcuts.listen(follow);
  const ignore = () => {};
  shortcuts.set(entries).catch(ignore);
  if (!isStartFollowed) {
    isStartFollowed = true;
    shortcuts.getInitial().then((shortcut) => shortcut && follow(shortcut), ignore);
  }
  return stopListening;
};

/** Opens the link of a shortcut. It then arrives like any other link. */
const follow = ({ userInfo }: Pick<Shortcut, 'userInfo'>) => {
  openLink(userInfo.url).catch(() => {});
};
