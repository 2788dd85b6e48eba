import { createContext, useContext } from 'react';
import type { RootStore } from '@/app/store/RootStore';

let instance: RootStore | null = null;

/** Stores the root store for `rootStore`. Called once, by the module that creates it. */
export const provideRootStore = (store: RootStore): void => {
  instance = store;
};

/**
 * Returns the root store, for code outside the screens. Never call this while the program loads,
 * because there is no store yet.
 */
export const rootStore = (): RootStore => {
  if (!instance) {
    throw new Error('The root store is not there yet');
  }
  return instance;
};

export const StoresContext = createContext<RootStore | null>(null);

export const useStores = (): RootStore => useContext(StoresContext) ?? rootStore();
