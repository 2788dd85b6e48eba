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

/** The library names the same shortcut each time. On Android shortcuts arrive as links (`withNewestLink`). */
let isStartFollowed = false;

/** Puts the shortcuts on the application's icon, and gives a function that stops listening to them. */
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

/** Each tap comes back as a link. */
const follow = ({ userInfo }: Pick<Shortcut, 'userInfo'>) => {
  openLink(userInfo.url).catch(() => {});
};
