import { useIsPBUser } from '@/shared/customer/privateBank';
import { getRemoteRecord } from '@/shared/remote-config';

/** Returns whether the assistant replaces the contact tab for this customer, and the name of its tab. */
export const useKwiboTabbarSettings = () => {
  const [isPBUser] = useIsPBUser();
  return kwiboTabbarSettings(isPBUser);
};

export const kwiboTabbarSettings = (isPBUser: boolean) => {
  const { enabled, enabled_for_private_bank, label } = getRemoteRecord('kwibo_tabbar_settings');
  return { enabled: isPBUser ? enabled_for_private_bank : enabled, label: label || 'Kwibo' };
};
