/*
 * Lets the customer edit a draft of the gauge's settings and hands it over on submit. The draft
 * has three sources: `useFavourite` supplies the account, the card and whether the gauge is shown,
 * local state holds the switches for the details, and `useForm` holds the two thresholds as text.
 * `submit` splits them again: favourite and thresholds go to `onSaveSettings`, the switches to the
 * gauge preferences. The preview is worked out on render from the chosen account's balance and the
 * typed thresholds, so it moves before anything is saved.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import {
  AnimatedProgressHalfCircle,
  Button,
  ButtonLabel,
  StyledReverseScrollView,
  SwitchWithTitle,
  Title,
  Wrapper,
  useForm,
} from '@zq/components';
import { isIOS } from '@zq/core';
import { useCallback, useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type ScrollView } from 'react-native';
import { AnalyticsService, Clicks } from '@/shared/analytics';
import { Routes } from '@/shared/navigation/routes';
import { storeGaugePreferences, useGaugePreferences } from '../preferences';
import type { GaugeAccount, GaugeSettings, SettingsToSave } from '../records';
import { DETAILS, listActiveFields } from './details';
import { computRatioGauge } from './gaugeRatio';
import { AccountsModalSelector, CardsModalSelector } from './selectors';
import { ThresholdFields } from './ThresholdFields';
import { readWhole, toNumber, validationSchema, type Thresholds } from './thresholds';
import { useFavourite } from './useFavourite';
import { useKeyboardRise } from './useKeyboardRise';

type Props = {
  gaugeSettings: GaugeSettings;
  abmAccounts: readonly GaugeAccount[];
  /**
   * Keyed by `idPrestationTech`. An account without an entry leaves the preview empty, because
   * `computRatioGauge` returns 0 for a missing balance.
   */
  soldesById: Partial<Record<string, number>>;
  /** True while the settings are being saved. */
  loading: boolean;
  onSaveSettings: (settings: SettingsToSave) => void;
};

/** Form for the gauge: its account, its details, and the balances at which it is empty and full. */
export const GaugeSettingsForm = ({
  gaugeSettings,
  abmAccounts,
  soldesById,
  loading,
  onSaveSettings,
}: Props) => {
  const { favourite, account, chooseAccount, chooseCard, toggleGauge } = useFavourite(
    gaugeSettings,
    abmAccounts,
  );
  const isGaugeShown = !!favourite.restitPerso;
  // Without a chosen account the list is empty, which hides the card section.
  const cards = account?.cartes ?? [];
  const storedDetails = useGaugePreferences();
  // The switches change this copy, and `submit` stores it. Leaving the screen without saving
  // therefore drops the changes.
  const [details, setDetails] = useState(storedDetails);

  // The button is disabled while the form is invalid, so `toNumber` gets text that
  // `validationSchema` accepts, such as "1 000" for 1000. The action is 'UPD' if both thresholds
  // were already stored, and 'ADD' if either is missing.
  const submit = ({ min, max }: Thresholds) => {
    onSaveSettings({
      codeAction: gaugeSettings.seuilBas && gaugeSettings.seuilHaut ? 'UPD' : 'ADD',
      idPrestationTech: favourite.idPrestationTech,
      numeroCarteTech: favourite.numeroCarteTech ?? '',
      seuilBas: toNumber(min),
      seuilHaut: toNumber(max),
      etatPerso: favourite.restitPerso,
    });
    // True for a known, empty list of cards. If the account or its `cartes` is undefined, the
    // comparison gives false and the customer's choice for `isEncoursCBVisible` is stored as it
    // is.
    const hasNoCard = account?.cartes?.length === 0;
    storeGaugePreferences({ ...details, isEncoursCBVisible: !hasNoCard && details.isEncoursCBVisible });
    // With the gauge shown and just the balance switched on, `champsActives` is
    // "affichageJauge|affichage-solde-compte".
    void AnalyticsService.trackClick(Clicks.ParametrerJaugeValider, Routes.GaugeSettings, {
      champsActives: isGaugeShown ? listActiveFields(details) : ' ',
    });
  };
  const form = useForm<Thresholds>({ ...toInitialForm(gaugeSettings), validationSchema, onSubmit: submit });

  // `readWhole` tolerates half-typed text, where `toNumber` would give `NaN`. A balance of 250
  // between "0" and "1 000" gives 0.25, announced as 25; an empty threshold gives 0.
  const ratio = computRatioGauge(
    soldesById[favourite.idPrestationTech],
    readWhole(form.values.min),
    readWhole(form.values.max),
  );

  // An effect event reads the latest values without being a dependency of the effect. Storing new
  // preferences on submit therefore doesn't send a second screen event by itself. The details
  // reported are the stored ones, not the draft.
  const arrive = useEffectEvent(() => {
    void AnalyticsService.trackScreen(Routes.GaugeSettings, {
      affichageJauge: String(isGaugeShown),
      affichageSoldeCompte: String(storedDetails.isGaugeAmountVisible),
      operationsEnTraitement: String(storedDetails.isEncoursVisible),
      dernieresOperations: String(storedDetails.hasLastOperations),
    });
  });
  const isFocused = useIsFocused();
  // Sends the event when the screen gains focus, and again if the settings, the accounts or the
  // gauge's visibility change while it has focus. Losing focus also runs the effect, but sends
  // nothing.
  useEffect(() => {
    if (isFocused) {
      arrive();
    }
  }, [isFocused, gaugeSettings, abmAccounts, isGaugeShown]);

  const page = useRef<ScrollView>(null);
  // `content` goes on a `View` with `collapsable={false}`. Android may otherwise flatten a `View`
  // that merely groups its children, which would leave the ref without a native view.
  const { content, rise } = useKeyboardRise(page);
  // `useCallback` with no dependencies keeps the same function between renders. With a new
  // function, `useFocusEffect` would run again after each render and restart the timer.
  useFocusEffect(
    useCallback(() => {
      // The cleanup cancels the timer if the screen loses focus or unmounts before the delay is
      // over.
      const flash = setTimeout(() => isIOS && page.current?.flashScrollIndicators(), AFTER_THE_TRANSITION_MS);
      return () => clearTimeout(flash);
    }, []),
  );

  // Hiding the gauge unmounts the selectors, the preview and the threshold fields. The typed
  // thresholds and the switches survive this, because their state lives in the hooks above and not
  // in those children.
  return (
    <StyledReverseScrollView ref={page} keyboardShouldPersistTaps="handled">
      <View ref={content} collapsable={false}>
        <Animated.View style={[styles.form, rise]}>
          <Section title="Paramétrer la jauge">
            <SwitchWithTitle
              title="Afficher la jauge sur l'écran d'accueil"
              isOn={isGaugeShown}
              onPress={toggleGauge}
            />
            {isGaugeShown &&
              DETAILS.map(
                ([name, title]) =>
                  (name !== 'isEncoursCBVisible' || !!favourite.numeroCarte) && (
                    <SwitchWithTitle
                      key={name}
                      title={title}
                      isOn={details[name]}
                      onPress={() => setDetails({ ...details, [name]: !details[name] })}
                    />
                  ),
              )}
          </Section>
          {isGaugeShown && (
            <>
              <Section title="Votre compte favori">
                <AccountsModalSelector
                  data={abmAccounts}
                  initialLabel={favourite.libellePrestation ?? ''}
                  initialAccountNumber={favourite.idPrestation}
                  onChange={chooseAccount}
                />
              </Section>
              {cards.length > 0 && (
                <Section title="Votre carte favorite">
                  <CardsModalSelector
                    data={cards}
                    initialLabel={favourite.libelleCarte ?? 'Sélectionner une carte'}
                    initialCardNumber={favourite.numeroCarte ?? ''}
                    onChange={chooseCard}
                    disabled={cards.length === 1}
                  />
                </Section>
              )}
              <View
                accessible
                role="progressbar"
                aria-label="Aperçu de la jauge"
                aria-valuemin={0}
                aria-valuemax={100}
                aria-valuenow={Math.round(100 * ratio)}
                style={styles.gauge}
              >
                <AnimatedProgressHalfCircle progress={ratio} strokeWidth={18} gaugeHeight={270} />
              </View>
              <ThresholdFields form={form} />
            </>
          )}
          <Wrapper centered marginVertical={24}>
            <Button
              accessibilityLabel="Enregistrer les modifications"
              disabled={loading || !form.isValid}
              loading={loading}
              onPress={form.handleSubmit}
            >
              <ButtonLabel>Enregistrer les modifications</ButtonLabel>
            </Button>
          </Wrapper>
        </Animated.View>
      </View>
    </StyledReverseScrollView>
  );
};

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <Wrapper kind="large">
    <Wrapper kind="small">
      <Title kind="secondary">{title}</Title>
    </Wrapper>
    {children}
  </Wrapper>
);

/**
 * `??` keeps a stored 0 as "0", where `||` would turn it into an empty field. A missing threshold
 * does become an empty text, which `validationSchema` refuses. `as const` keeps the statuses as
 * literal types instead of `string`.
 */
const toInitialForm = ({ seuilBas, seuilHaut }: GaugeSettings) => {
  const kind = seuilBas ? 'valid' : 'empty';
  return {
    initialValues: { min: String(seuilBas?.valeur ?? ''), max: String(seuilHaut?.valeur ?? '') },
    initialStatus: { min: kind, max: kind },
  } as const;
};

/**
 * Delay in milliseconds, counted from the moment the screen gains focus.
 */
const AFTER_THE_TRANSITION_MS = 500;

const styles = StyleSheet.create({
  form: { padding: 16 },
  gauge: { height: 170, marginHorizontal: 24, marginBottom: 16 },
});
