import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { Routes, type Navigation } from '@/shared/navigation/routes';

/** Opens the hub instead of a screen that has lost its parameters by a reload of the page. */
export const GiveWayToHub = () => {
  const navigation = useNavigation<Navigation>();
  useFocusEffect(useCallback(() => navigation.popTo(Routes.WeroHub), [navigation]));
  return null;
};
