/*
 * Shows the customer's codes in a carousel, one tile per code, with a button below that explains
 * their use. Tapping the link of a tile or that button records the click, then the view of the
 * panel, and then opens the panel through `openPanel`. The analytics events share the number of
 * codes and the way the customer came in, which is read from the store.
 */
import { useFocusEffect } from '@react-navigation/native';
import {
  Button,
  ButtonLabel,
  Carousel,
  LinkWithIcon,
  Paragraph,
  Tile,
  Userpic,
  Wrapper,
  useDimensions,
} from '@zq/components';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { openPanel } from '@/shared/presence/openPanel';
import { useStores } from '@/shared/store/access';
import type { CustomerCode } from '../services/records';
import { sendTrackClick, sendTrackScreen } from '../tracking';
import { AccountDetailModal } from './AccountDetailModal';
import { HowUseQrCodeModal } from './HowUseQrCodeModal';
import { WeroQrCodeComponent } from './WeroQrCodeComponent';

/**
 * Serves as both the visible text and the accessibility label, so the two can't drift apart.
 */
const DETAIL = 'Détail du compte paramétré Wero';
const HOW_TO = 'Utilisation des QR codes Wero';

export const MyQrCodes = ({ codes }: { codes: readonly CustomerCode[] }) => {
  const { weroStore } = useStores();
  // Index of the tile last settled on. It is a ref because nothing on screen depends on it, so a
  // swipe needs no new render.
  const page = useRef(0);
  const nbItems = codes.length;
  const { isSmallDevice } = useDimensions();

  // Sent at each focus, and again if the number of codes changes while the page has focus.
  useFocusEffect(
    useCallback(
      () =>
        sendTrackScreen('WeroScanQrCode', { nbItems, useCaseEntryTracking: weroStore.useCaseEntryTracking }),
      [nbItems, weroStore],
    ),
  );
  // Reads the store when an event is sent and not when the page is rendered, so a change of entry
  // made in between is taken into account.
  const event = (eventName: string) => ({
    eventName,
    nbItems,
    useCaseEntryTracking: weroStore.useCaseEntryTracking,
  });
  const track = (button: string) => sendTrackClick('ClickWeroScanQrCode', event(`clic-sur-${button}`));

  // Ignores a report of the index already known, so that a swipe which falls back to its tile
  // isn't counted. Going from 0 to 1 sends `swipe-droite`, from 1 back to 0 `swipe-gauche`.
  const settle = (next: number) => {
    if (next !== page.current) {
      track(next > page.current ? 'swipe-droite' : 'swipe-gauche');
      page.current = next;
    }
  };
  const showDetail = (code: CustomerCode) => {
    track('detail-du-compte');
    sendTrackScreen('WeroQrCodeToaster', event('toaster-detail-compte'));
    openPanel(AccountDetailModal(code));
  };
  const explain = () => {
    track('comment-utiliser-le-qr-code-wero');
    sendTrackScreen('WeroQrCodeToaster', event('toaster-utilisation-qr-code'));
    openPanel(
      HowUseQrCodeModal({
        // The panel knows neither the number of codes nor the entry, so the closing event is built
        // here and passed in.
        onCancel: () =>
          sendTrackClick('ClickWeroQrCodeToaster', event('toaster-utilisation-qr-code::clic-sur-un-fermer')),
      }),
    );
  };

  return (
    <>
      <Carousel
        data={codes}
        onChangeIndex={settle}
        renderItem={({ item }) => (
          // The tab bar floats over the page. On a small device, smaller margins keep the button below the
          // tile visible.
          <Wrapper marginHorizontal marginVertical={isSmallDevice ? 8 : 16}>
            <Tile innerStyle={[styles.tile, !isSmallDevice && styles.tallTile]}>
              <Userpic name={item.displayName} size={40} radius={20} colorize />
              <Paragraph kind="large" centered>
                {item.displayName}
              </Paragraph>
              <LinkWithIcon
                iconSource="oeil"
                underlined
                accessibilityLabel={DETAIL}
                paragraphStyle={styles.link}
                onPress={() => showDetail(item)}
              >
                {DETAIL}
              </LinkWithIcon>
              <WeroQrCodeComponent dataUri={item.dataUri} />
            </Tile>
          </Wrapper>
        )}
      />
      <View style={[styles.howTo, !isSmallDevice && styles.apart]}>
        <Button kind="textWithLine" accessibilityLabel={HOW_TO} onPress={explain}>
          <ButtonLabel>{HOW_TO}</ButtonLabel>
        </Button>
      </View>
    </>
  );
};

/**
 * The minimum height of 400 and the larger gap above the button are left out on small devices.
 */
const styles = StyleSheet.create({
  tile: { flexDirection: 'column', alignItems: 'center', justifyContent: 'center', gap: 8 },
  tallTile: { minHeight: 400 },
  link: { marginLeft: 4 },
  howTo: { alignItems: 'center', marginBottom: 16 },
  apart: { marginTop: 24 },
});
