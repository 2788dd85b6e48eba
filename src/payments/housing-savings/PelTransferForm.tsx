/*
 * Collects a plan, a paying account, an amount and a reason, and starts the payment with them.
 * `toPlans` splits the bank's data into the plans to show and the accounts that can pay into each,
 * so the second dropdown depends on the first. The choices are kept in state but are looked up
 * again in the newest data at each render. While the payment runs, `isBusy` disables the button
 * and shows an overlay over the form.
 */
import {
  Button,
  ButtonLabel,
  DisabledCalque,
  FormInput,
  Title,
  Wrapper,
  useForm,
  type FormInputProps,
} from '@zq/components';
import { toPlainSpaces, withWesternDigits } from '@zq/core';
import { useMemo, useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { SignatureModal } from '@/security/signature/SignatureModal';
import { AnalyticsService, Clicks, Screens } from '@/shared/analytics';
import { toPlans, type AccountChoice } from './accountChoices';
import { AccountDropdown } from './AccountDropdown';
import { formatFrenchAmount, validationSchema } from './paymentForm';
import type { PelListeComptes } from './records';
import { usePelPayment } from './usePelPayment';

type Values = { amount: string; reason: string };

/**
 * Both fields start with the status "empty", which matches their initial values.
 */
const NOTHING_TYPED = {
  initialValues: { amount: '', reason: '' },
  initialStatus: { amount: 'empty', reason: 'empty' },
} as const;

/** Form for a payment into a plan: the plan, the account that pays, the amount and the reason. */
export const PelTransferForm = ({ data }: { data: PelListeComptes }) => {
  const { sections, payers } = useMemo(() => toPlans(data), [data]);
  // Without a plan, or for a plan that isn't in the map, this gives an empty list. The payer is
  // then undefined and `submit` stops early.
  const payersOf = (of?: AccountChoice) => payers.get(of?.idPrestaTech ?? '') ?? [];
  // These initial values count only for the first render: the first plan of the first section, and
  // the first account that can pay into it. Data that loads later doesn't reset the choice.
  const [chosenPlan, setPlan] = useState(sections[0]?.data[0]);
  const [chosenPayer, setPayer] = useState(payersOf(chosenPlan)[0]);
  // State holds the account object from the time of the choice. The lookup by `idPrestaTech` swaps
  // it for the object from the latest data, and keeps the old one if the plan is no longer listed.
  const plan = renew(
    chosenPlan,
    sections.flatMap(({ data: plans }) => plans),
  );
  const payer = renew(chosenPayer, payersOf(plan));
  const [pay, isBusy] = usePelPayment();
  // With a single occurrence, both dropdowns are disabled and the preselected accounts stand.
  const hasNoChoice = data.nombreTotalOccurrence === 1;

  const choosePlan = (chosen: AccountChoice) => {
    setPlan(chosen);
    // The former payer may not be allowed for the new plan, so the first account of that plan
    // takes its place.
    setPayer(payersOf(chosen)[0]);
  };

  const submit = ({ amount, reason }: Values) => {
    // Both identifiers are needed for the request. The check also narrows their types for the call
    // below.
    if (!plan?.idPrestaTech || !payer?.idPrestaTech) {
      return;
    }
    Keyboard.dismiss();
    void AnalyticsService.trackClick(Clicks.PelTransferValidate, Screens.PelTransfer);
    // `usePelPayment` reports progress through `isBusy`, so the promise isn't awaited. An empty
    // reason leaves `a100_motif` out of the request instead of sending an empty string.
    void pay({
      a100_typeVersement: 'EXC',
      b64_idPrestaB: plan.idPrestaTech,
      b64_idPrestaE: payer.idPrestaTech,
      a100_montant: formatFrenchAmount(amount),
      ...(reason && { a100_motif: reason }),
    });
  };

  const form = useForm<Values>({ ...NOTHING_TYPED, validationSchema, onSubmit: submit });

  // Gives both inputs the same wiring, including the limit of 39 characters.
  const field = (name: keyof Values): FormInputProps => ({
    value: form.values[name],
    kind: form.kind[name],
    errorMessage: form.errors[name],
    enableInvalidStatusIcon: false,
    maxLength: 39,
    // Digits and spaces are normalized before the form stores the text, so validation and `submit`
    // both work on the normalized version.
    onChangeText: (text) => form.handleChange(name)(toPlainSpaces(withWesternDigits(text))),
    onFocus: form.handleFocus(name),
    onBlur: form.handleBlur(name),
  });

  return (
    <View>
      <Question title="PEL Bénéficiaire">
        <AccountDropdown selectedItem={plan} items={sections} onSelect={choosePlan} disabled={hasNoChoice} />
      </Question>
      <Question title="Compte prélevé">
        <AccountDropdown
          selectedItem={payer}
          items={payersOf(plan)}
          onSelect={setPayer}
          disabled={hasNoChoice}
        />
      </Question>
      <Question title="Montant">
        <FormInput
          {...field('amount')}
          accessibilityLabel="Montant"
          placeholder="€"
          keyboardType="decimal-pad"
          inputAccessoryViewButtonLabel="OK"
        />
      </Question>
      <Question title="Motif">
        <FormInput {...field('reason')} accessibilityLabel="Motif" placeholder="Ex: Voyages" />
      </Question>
      <Wrapper centered marginVertical={24}>
        <Button
          accessibilityLabel="Valider"
          loading={isBusy}
          loadingSize="large"
          disabled={isBusy || !form.isValid}
          onPress={form.handleSubmit}
        >
          <ButtonLabel>Valider</ButtonLabel>
        </Button>
      </Wrapper>
      <DisabledCalque isVisible={isBusy} />
      <SignatureModal />
    </View>
  );
};

/** Returns the chosen account with its newest balance. */
const renew = (chosen: AccountChoice | undefined, all: AccountChoice[]) =>
  all.find(({ idPrestaTech }) => idPrestaTech === chosen?.idPrestaTech) ?? chosen;

const Question = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.question}>
    <Wrapper kind="small">
      <Title kind="semi">{title}</Title>
    </Wrapper>
    {children}
  </View>
);

const styles = StyleSheet.create({ question: { marginTop: 20 } });
