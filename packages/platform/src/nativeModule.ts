import { TurboModuleRegistry, type TurboModule } from 'react-native';

/** A module that the application's shell may bring, by its name; nothing where the shell lacks it. */
export const nativeModule = <Module extends object>(name: string): Module | null =>
  TurboModuleRegistry.get<Module & TurboModule>(name);
