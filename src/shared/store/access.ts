import { createContext, useContext } from 'react';
import type { RootStore } from '@/app/store/RootStore';

let instance: RootStore | null = null;

/** Called once, by the module that makes the root store. */
export const provideRootStore = (store: RootStore): void => {
  instance = store;
};

/** The root store, for code outside the screens. Never call it while the program loads. */
export const rootStore = (): RootStore => {
  if (!instance) {
    throw new Error('The root store is not there yet');
  }
  return instance;
};

export const StoresContext = createContext<RootStore | null>(null);

export const useStores = (): RootStore => useContext(StoresContext) ?? rootStore();
