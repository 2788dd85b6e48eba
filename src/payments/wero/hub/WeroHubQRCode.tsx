/*
 * Shows two tiles, one to display the customer's own QR code and one to scan another. It holds no
 * state: the parent handles both presses, and `inFocus` goes on to `HubSection`, which calls it
 * for the guided tour.
 */
import { Icon } from '@zq/components';
import { HubSection } from './HubSection';
import { WeroHubTile } from './WeroHubTile';

type Props = { inFocus: () => void; onPressShowQrCode: () => void; onPressScanQrCode: () => void };

export const WeroHubQRCode = ({ inFocus, onPressShowQrCode, onPressScanQrCode }: Props) => (
  <HubSection name="WeroQRCode" title="QR Code Wero" inFocus={inFocus}>
    <WeroHubTile
      leftElement={<Icon name="ico_qr_code" size={32} />}
      title="Afficher mon QR Code Wero"
      subTitle="Recevoir de l'argent ou une demande"
      onPress={onPressShowQrCode}
    />
    <WeroHubTile
      leftElement={<Icon name="ico_qr_scan" size={32} />}
      title="Scanner un QR Code Wero"
      subTitle="Envoyer de l'argent ou une demande"
      onPress={onPressScanQrCode}
    />
  </HubSection>
);
