/*
 * Shows the message for an empty list and reports that screen when it mounts, not on later
 * renders.
 */
import { useEffect } from 'react';
import { AnalyticsService } from '@/shared/analytics';
import { EmptyListMessage } from '../EmptyListMessage';

export const EmptyRibListMessage = () => {
  useEffect(() => void AnalyticsService.trackScreen('AllRibError'), []);
  return (
    <EmptyListMessage
      icon="ico_external_account"
      paragraph="Vous ne disposez d’aucun compte autorisant l'affichage du RIB"
    />
  );
};
