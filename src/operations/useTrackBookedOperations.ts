/*
 * Sends a screen event with facts about the account and its list each time the screen gains focus,
 * and again while it is in front if one of those facts changes.
 */
import { useFocusEffect } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import { useCallback } from 'react';
import { AnalyticsService } from '@/analytics';
import { calculateNumberOfOperations } from './operationRules';
import type { OperationsData } from './operationsData';

/** Reports the list when it comes to the front and when it grows, unless it still is that of another account. */
export const useTrackBookedOperations = (data: OperationsData, prestationIdTechnique?: string): void => {
  const { groupeProduit, devise, compteurOpeTagged, recapitulatifCompte } = data;
  const compteurOpe = calculateNumberOfOperations(data.operationsSectionByDate);
  const { nomDevise } = devise;
  const produit = recapitulatifCompte?.produit;
  // The data can still describe the account shown before; comparing the identifiers holds the
  // report back until the summary matches.
  const isOfThisAccount = recapitulatifCompte?.prestationTechniqueId === prestationIdTechnique;

  // The callback depends on single values rather than on `data`, so a new data object with the
  // same contents does not report twice. `isOfThisAccount` is among them, so the report goes out
  // once the right account arrives.
  useFocusEffect(
    useCallback(() => {
      if (isOfThisAccount) {
        void AnalyticsService.trackScreen('CurrentOperationsSuccess', {
          typeCompte: customSlugify(groupeProduit),
          nombreOperations: String(compteurOpe),
          nombreOperationsPointees: String(compteurOpeTagged),
          presence_raccourcis: 'true',
          devise: nomDevise,
          categorieCompte: customSlugify(produit),
        });
      }
    }, [isOfThisAccount, groupeProduit, compteurOpe, compteurOpeTagged, nomDevise, produit]),
  );
};
