import { TurboModuleRegistry, type TurboModule } from 'react-native';

export type EngagementUser = {
  identifier?: string | null;
  attributes?: Record<string, string | boolean>;
};

type NativeEngagement = TurboModule & { saveUser: (user: EngagementUser) => void };

/** Changes what the engagement service knows of the customer; nothing where the shell lacks that service. */
export const saveEngagementUser = (user: EngagementUser): void =>
  TurboModuleRegistry.get<NativeEngagement>('ZQEngagement')?.saveUser(user);
