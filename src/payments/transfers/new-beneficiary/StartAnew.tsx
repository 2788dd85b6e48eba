import { useEffect } from 'react';
import { Routes, type Navigation } from '@/shared/navigation/routes';

/** A step whose customer's data is gone, as after a reload of the browser, gives way to the first one. */
export const StartAnew = ({ navigation }: { navigation: Navigation }) => {
  useEffect(() => navigation.replace(Routes.VupriAddBeneficiaryBankDetails), [navigation]);
  return null;
};
