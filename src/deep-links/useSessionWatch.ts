/** On phones the links' subscription watches the session. */
export const useSessionWatch = (): void => {};
