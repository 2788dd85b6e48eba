/*
 * Offers both sending and requesting after a scan outside a tunnel. Inside one the direction is
 * already fixed, so a single button confirms the person: as payee for 'SCAN_ON_TRANSFER', else as
 * payer.
 */
import { Button, ButtonLabel, Wrapper } from '@zq/components';
import { SendOrRequest } from '../components/SendOrRequest';
import { ScanAdvice } from './ScanAdvice';
import type { ScanUseCase } from './scannedCode';

type Props = { useCase: ScanUseCase; onSend: () => void; onRequest: () => void };

const CONFIRM = 'Confirmer le destinataire';

/** Content of a QR code that only names its owner. */
export const WeroShareContact = ({ useCase, onSend, onRequest }: Props) => (
  <>
    <ScanAdvice />
    {useCase === 'SCAN' ? (
      <SendOrRequest onRequest={onRequest} onSend={onSend} />
    ) : (
      <Wrapper centered>
        <Button accessibilityLabel={CONFIRM} onPress={useCase === 'SCAN_ON_TRANSFER' ? onSend : onRequest}>
          <ButtonLabel>{CONFIRM}</ButtonLabel>
        </Button>
      </Wrapper>
    )}
  </>
);
