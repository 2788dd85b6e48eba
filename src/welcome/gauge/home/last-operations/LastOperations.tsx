/*
 * Stacks up to four blocks: the balance, the operations in progress, the card total and the booked
 * operations. The props decide which of them appear. The booked operations come from the shared
 * store by way of `listOperations`, and `RemoteDataComponent` picks the loading, failure or
 * success view from their state. The failure view receives `refresh`, so that the customer can try
 * again.
 */
import { LineSeparator, Paragraph, RemoteCommonError, Wrapper } from '@zq/components';
import { RemoteDataComponent, useFocusDataStore } from '@zq/core';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { toldMontant } from '@/accounts/montant';
import { useStores } from '@/shared/store/access';
import type { GaugeAmount } from '../../records';
import { LastOperationsLoading } from './LastOperationsLoading';
import { LastOperationsSuccess } from './LastOperationsSuccess';
import { listOperations, type LastOperation } from './operations';
import { RowAmount, StyledAmountWrapper, StyledParagraph, StyledWrapper } from './rows';

type LastOperationsProps = {
  /** Current balance. It is missing if it is unknown, or if the customer doesn't want to see it. */
  content?: ReactNode;
  encoursCompte?: GaugeAmount | null;
  encoursCarte?: GaugeAmount | null;
  isEncoursVisible: boolean;
  isEncoursCBVisible: boolean;
  /** Shows the booked operations, and loads them if they are missing. */
  shouldLoadOperations: boolean;
};

export const LastOperations = observer(
  ({
    content,
    encoursCompte,
    encoursCarte,
    isEncoursVisible,
    isEncoursCBVisible,
    shouldLoadOperations,
  }: LastOperationsProps) => {
    // React needs the same hooks at each render, so this call can't depend on the block being
    // shown. The last argument carries that choice instead.
    const [operations, refresh] = useFocusDataStore(
      useStores().lastOperationsStore,
      listOperations,
      undefined,
      shouldLoadOperations,
    );

    // A line stands only between two visible blocks below the balance. With the operations in
    // progress and the booked ones but no card total, the first condition gives one line and the
    // second gives none. With all three blocks there are two lines, and with a single block there
    // are none.
    return (
      <>
        {!!content && (
          <>
            <Wrapper kind="micro">
              <Paragraph kind="regularSmall" centered>
                Solde actuel
              </Paragraph>
            </Wrapper>
            <Wrapper kind="small" centered>
              {content}
            </Wrapper>
          </>
        )}
        {isEncoursVisible && <Outstanding label="Opérations en traitement" amount={encoursCompte} />}
        {isEncoursVisible && (isEncoursCBVisible || shouldLoadOperations) && <Separator />}
        {isEncoursCBVisible && <Outstanding label="Encours CB" amount={encoursCarte} />}
        {isEncoursCBVisible && shouldLoadOperations && <Separator />}
        {shouldLoadOperations && (
          <RemoteDataComponent
            remoteData={operations}
            LoadingComponent={LastOperationsLoading}
            FailureComponent={() => <RemoteCommonError onPress={refresh} />}
            SuccessComponent={Success}
          />
        )}
      </>
    );
  },
);

/**
 * Defined outside `LastOperations` so that it stays the same component between renders. React
 * would otherwise mount the list anew each time.
 */
const Success = ({ data }: { data: readonly LastOperation[] }) => <LastOperationsSuccess operations={data} />;

const Outstanding = ({ label, amount }: { label: string; amount?: GaugeAmount | null }) => {
  // A visible block without a usable amount says "Indisponible", so that the customer doesn't take
  // it for zero.
  const told = toldMontant(amount);
  return (
    <StyledWrapper kind="small">
      <StyledParagraph>{label}</StyledParagraph>
      <StyledAmountWrapper>
        {told ? <RowAmount amount={told} /> : <Paragraph kind="regularSmall">Indisponible</Paragraph>}
      </StyledAmountWrapper>
    </StyledWrapper>
  );
};

const Separator = () => (
  <Wrapper kind="small">
    <LineSeparator />
  </Wrapper>
);
