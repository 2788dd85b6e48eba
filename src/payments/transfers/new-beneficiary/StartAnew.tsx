import { useEffect } from 'react';
import { Routes, type Navigation } from '@/shared/navigation/routes';

/**
 * Returns the customer to the first step. Shown if a step's data is missing, for example after a browser
 * reload.
 */
export const StartAnew = ({ navigation }: { navigation: Navigation }) => {
  useEffect(() => navigation.replace(Routes.VupriAddBeneficiaryBankDetails), [navigation]);
  return null;
};
