import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { Routes, type Navigation } from '@/shared/navigation/routes';

/** In the place of what a screen was to show, and has lost with a reload of the page. */
export const GiveWayToHub = () => {
  const navigation = useNavigation<Navigation>();
  useFocusEffect(useCallback(() => navigation.popTo(Routes.WeroHub), [navigation]));
  return null;
};
