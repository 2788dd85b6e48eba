/*
 * Turns an advert into a tile that the menu can place among its products, and reports when it is
 * displayed and pressed.
 */
import { ENV } from '@zq/core';
import { useEffect } from 'react';
import { pictureAddress, usePicture } from '@/web/adverts/banners/picture';
import { openPayload } from '@/web/adverts/targets';
import { useDelayedRevive, useDelayedTrackRevive } from '@/web/adverts/useDelayedRevive';
import { PriReviveZoneName } from '@/web/adverts/zones';
import type { HubTile } from './tiles';

/**
 * Returns an advert as a tile among the products, or undefined. It appears a few seconds after the screen
 * opens.
 */
export const useAdvertTile = (): HubTile | undefined => {
  const [ad] = useDelayedRevive(PriReviveZoneName.PRI_AUTRES_PRODUITS_TUILE);
  const { trackDisplayAd, trackClickOpenAd } = useDelayedTrackRevive(ad);
  const { titleText, redirectPayload, imageUrl } = ad ?? {};
  // Runs even without an advert, because hooks must be called in the same order on each render.
  const picture = usePicture(pictureAddress(ENV.zqSiteBaseUrl, imageUrl));
  // Both are required: a tile without a title says nothing, and one without a payload leads
  // nowhere.
  const isShown = !!titleText && !!redirectPayload;

  // Depends on `isShown`, so a mere new render doesn't count as another display.
  useEffect(() => {
    if (isShown) {
      trackDisplayAd();
    }
  }, [isShown, trackDisplayAd]);

  return isShown
    ? {
        id: 'productTileRevive',
        icon: imageUrl ? picture : (require('@/web/adverts/banners/revivePlaceholder.png') as number),
        texts: { title: titleText },
        onPress: () => {
          openPayload(redirectPayload);
          trackClickOpenAd();
        },
      }
    : undefined;
};
