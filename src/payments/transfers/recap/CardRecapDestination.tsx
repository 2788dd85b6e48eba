/*
 * Lays out the second half of the recap from the transfer in the store: payee, amount, chosen
 * details, bank dates and cost. As an observer, it draws itself again when a store value it has
 * read changes, for example when the bank's check ends. It changes nothing itself: each pencil
 * passes an `Edit` to the parent through `onEdit`. While the transfer is being submitted, all the
 * cards are given `isLocked`.
 */
import { CurrencyType, LabeledText, LineSeparator, Spinner, Wrapper } from '@zq/components';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SizedLike } from '@/accounts/loading/SizedLike';
import { HugeAccountAmount } from '@/payments/common/orders/HugeAccountAmount';
import { useStores } from '@/shared/store/access';
import { EditCard } from '../components/EditCard';
import type { VopInformation } from '../components/payeeInformation';
import { AccountRoleInTransfer } from '../rules/types';
import { CardRecapCompte } from './CardRecapCompte';
import { bankDateRows, chosenRows, editAmount, editBeneficiary, type Edit, type RecapRow } from './recapRows';
import { RegulationOfMinor } from './RegulationOfMinor';

type Props = {
  /**
   * Matters only if the bank's answer has `topClever` set; otherwise the regulation isn't shown.
   */
  regulationIsValidate: boolean;
  onPressCheckRegulation: () => void;
  /**
   * Receives the description of what to change. The parent decides where that leads.
   */
  onEdit: (edit: Edit) => void;
  vopInformation?: VopInformation;
};

/** Part of the recap with the payee, the amount, the reason and the dates. */
export const CardRecapDestination = observer(
  ({ regulationIsValidate, onPressCheckRegulation, onEdit, vopInformation }: Props) => {
    const { vupriStore } = useStores();
    // Destructure here, inside the observer: reading these values during render is what makes MobX
    // follow them.
    const { beneficiaire, amount, reason, dataFetchCheckVuPri, isLoadingCheckVuPri, isSubmitting } =
      vupriStore;
    // Draws nothing until the transfer is complete. The reason is compared with null because it is
    // optional: an empty text means that the customer left it out, and the recap must still
    // appear.
    if (!beneficiaire || !amount || reason === null) {
      return null;
    }
    // A row without `edit`, such as the cost, gets no press handler. Labels serve as React keys,
    // so they must differ within a list.
    const toCards = (rows: readonly RecapRow[]) =>
      rows.map(({ label, text, edit }) => (
        <Separated key={label}>
          <EditCard
            editAccessibilityLabel={edit?.label ?? ''}
            onEditPress={edit && (() => onEdit(edit))}
            isLocked={isSubmitting}
          >
            <LabeledText label={label} text={text} />
          </EditCard>
        </Separated>
      ));

    // The date rows are used twice: during the check they are the model for the size of the
    // spinner's place, and afterwards the content. `bankDateRows` must therefore work before the
    // bank has answered. The cost is an empty text until then.
    return (
      <>
        <Wrapper kind="small">
          <CardRecapCompte
            data={beneficiaire}
            accountRole={AccountRoleInTransfer.RECEIVER}
            vopInformation={vopInformation}
            isLocked={isSubmitting}
            onPress={() => onEdit(editBeneficiary)}
          />
        </Wrapper>
        <Separated>
          <Wrapper marginVertical={8}>
            <EditCard
              editAccessibilityLabel="Modifier le montant"
              onEditPress={() => onEdit(editAmount)}
              isLocked={isSubmitting}
            >
              <HugeAccountAmount amount={Number(amount)} currency={CurrencyType.EUR} />
            </EditCard>
          </Wrapper>
        </Separated>
        {toCards(chosenRows(vupriStore))}
        {isLoadingCheckVuPri ? (
          <SizedLike likeness={toCards(bankDateRows(vupriStore))}>
            <Spinner size="large" style={styles.checking} />
          </SizedLike>
        ) : (
          toCards(bankDateRows(vupriStore))
        )}
        {toCards([{ label: 'Coût', text: dataFetchCheckVuPri?.coutVirement ?? '' }])}
        {dataFetchCheckVuPri?.topClever && (
          <RegulationOfMinor regulationIsValidate={regulationIsValidate} onPress={onPressCheckRegulation} />
        )}
      </>
    );
  },
);

/**
 * Puts the line above its content, so a section that isn't drawn leaves no stray line behind.
 */
const Separated = ({ children }: { children: ReactNode }) => (
  <>
    <LineSeparator style={styles.separator} />
    {children}
  </>
);

/**
 * `flex: 1` lets the spinner fill the place kept for the dates.
 */
const styles = StyleSheet.create({ separator: { marginVertical: 4 }, checking: { flex: 1 } });
