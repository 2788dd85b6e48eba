declare namespace NodeJS {
  interface ProcessEnv {
    /** Setting of the build. `store.env` lists them. */
    [setting: `EXPO_PUBLIC_${string}`]: string | undefined;
  }
}
