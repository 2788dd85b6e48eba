import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { openHome } from '@/shared/navigation/inTab';
import { Routes, type Navigation, type ScreenProps } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { RemotePart } from '../components/RemotePart';
import { TunnelPage } from '../components/TunnelPage';
import { useIsEpiEnrolled } from '../useIsEpiEnrolled';
import { UseCaseEntryType } from '../WeroStore';
import { GiveWayToHub } from './GiveWayToHub';
import { useWeroDecodeQrCode } from './useWeroDecodeQrCode';
import { WeroScanNotEnrolled } from './WeroScanNotEnrolled';
import { WeroScanResultSuccess } from './WeroScanResultSuccess';

type Props = ScreenProps<typeof Routes.WeroScanQrCodeResultScreen>;

/**
 * Result of a QR code that another application scanned, and opened here as a link. Customers who haven't
 * activated Wero are asked to do so first.
 */
export const WeroScanOutOfAppResultScreen = ({ route }: Props) => {
  const { url } = route.params ?? {};
  const isEnrolled = useIsEpiEnrolled();
  const { navigate } = useNavigation<Navigation>();
  return (
    <TunnelPage title="résultat du scan">
      <EntryFromOutside />
      {!url ? (
        <GiveWayToHub />
      ) : isEnrolled ? (
        <DecodedLink url={url} />
      ) : (
        <WeroScanNotEnrolled onEnroll={() => navigate(Routes.WeroEnrollment)} onAbort={openHome} />
      )}
    </TunnelPage>
  );
};

/**
 * Stores how the customer came to Wero. This comes first, because the events of the other components contain
 * it.
 */
const EntryFromOutside = () => {
  const { weroStore } = useStores();
  useFocusEffect(
    useCallback(() => weroStore.setUseCaseEntryTracking(UseCaseEntryType.SCAN_QR_CODE_OUT_APP), [weroStore]),
  );
  return null;
};

const DecodedLink = observer(({ url }: { url: string }) => {
  const [code, retry] = useWeroDecodeQrCode(url);
  return (
    <RemotePart data={code} onRetry={retry}>
      {(data) => <WeroScanResultSuccess data={data} useCase="SCAN" />}
    </RemotePart>
  );
});
