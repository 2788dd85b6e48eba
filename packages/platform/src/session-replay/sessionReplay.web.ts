/*
 * Records screen names in `received` between `optIn` and either `optOut` or `stopTracking`. Names
 * sent at other times are dropped.
 */
import { received } from '../received';
import type { SessionReplay } from './types';

let isFollowing = false;

export const sessionReplay: SessionReplay = {
  sendScreen: (name) => {
    if (isFollowing) {
      received.replayedScreens.push(name);
    }
  },
  handleLink: () => {},
  optIn: () => {
    isFollowing = true;
  },
  optOut: () => {
    isFollowing = false;
  },
  stopTracking: () => {
    isFollowing = false;
  },
};
