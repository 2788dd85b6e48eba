import type { WeroPerson } from '../services/records';
import { AmountTile } from './AmountTile';
import { RecapBlock } from './RecapBlock';
import { WeroAccountTile } from './WeroAccountTile';

type Props = {
  /** True for a request, false for a payment. */
  isRequest?: boolean;
  proxy: WeroPerson;
  amount: string;
  isLocked?: boolean;
  onEditAmount: () => void;
  onEditProxy: () => void;
};

/** Part of a recap: the payee or the payer, and the amount. */
export const ProxySummary = ({
  isRequest = false,
  proxy,
  amount,
  isLocked,
  onEditAmount,
  onEditProxy,
}: Props) => (
  <RecapBlock title={isRequest ? "J'envoie une demande d'argent à" : "J'envoie à"}>
    <WeroAccountTile
      title={proxy.displayName}
      subtitle={proxy.contactNimbra ? '' : proxy.proxyValue}
      {...(!isLocked && { iconRight: 'ico_editer_informations_dark', onPress: onEditProxy })}
    />
    <AmountTile
      amount={amount.replace('.', ',')}
      isIncoming={isRequest}
      isLocked={isLocked}
      onPress={onEditAmount}
    />
  </RecapBlock>
);
