/*
 * Reminds the customer to check the identity after a scan. Its text says "ci-dessus", so it
 * belongs below the name.
 */
import { InfoTile } from '../components/InfoTile';

export const SCANNED = 'Vous avez scanné un QR code Wero !';

export const ScanAdvice = () => (
  <InfoTile kind="success" title={SCANNED}>
    Avant de réaliser une opération, pensez toujours à vérifier que l’identité affichée ci-dessus correspond
    bien à celle du destinataire souhaité. En cas de doute, ne validez pas cette opération.
  </InfoTile>
);
