/*
 * Shows the code that was passed along as a route parameter, and falls back to `GiveWayToHub` if
 * the parameters hold no code.
 */
import type { Routes, ScreenProps } from '@/shared/navigation/routes';
import { TunnelPage } from '../components/TunnelPage';
import type { ScannedCode } from '../services/records';
import { GiveWayToHub } from './GiveWayToHub';
import type { ScanUseCase } from './scannedCode';
import { WeroScanResultSuccess } from './WeroScanResultSuccess';

type Props = ScreenProps<typeof Routes.WeroScanQrCodeResult>;

/** Result of a QR code that the customer scanned in the application. */
export const WeroScanInAppResultScreen = ({ route }: Props) => {
  // A route opened without parameters gives `{}` here, so nothing throws, and `useCase` becomes
  // 'SCAN'.
  const { data, useCase = 'SCAN' } = (route.params ?? {}) as { data?: ScannedCode; useCase?: ScanUseCase };
  return (
    <TunnelPage title="résultat du scan">
      {data ? <WeroScanResultSuccess data={data} useCase={useCase} /> : <GiveWayToHub />}
    </TunnelPage>
  );
};
