/*
 * Demonstrates contextual help: a tooltip on its own, then guided tours that highlight steps by
 * name. One provider surrounds the whole section, so the steps in Tours and those in
 * ScrollingSteps belong to the same context although they sit in different components. A press in
 * Tours first loads a tour and then starts it, and the names in the tour decide which steps take
 * part.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  Button,
  ButtonLabel,
  ContextualHelpProvider,
  ContextualHelpStep,
  Paragraph,
  PressableIcon,
  Tile,
  Tooltip,
  Wrapper,
  useContextualHelpContext,
} from '../../src';
import { Example } from '../Example';

/**
 * The array order is the tour order, and each name has to match the name of a mounted
 * ContextualHelpStep: accounts is in Tours, transfer and contact are in ScrollingSteps. This array
 * also supplies the type of start's parameter.
 */
const steps = [
  {
    name: 'accounts',
    title: 'Tous vos comptes',
    label: 'Retrouvez ici vos comptes, vos cartes et votre épargne, rangés comme vous le souhaitez.',
    buttonLabel: 'Suivant',
  },
  { name: 'transfer', title: 'Un virement en deux gestes', label: '', buttonLabel: 'Suivant' },
  {
    name: 'contact',
    title: '',
    label: 'Une question ? Votre conseiller et notre assistant ne sont jamais loin.',
    buttonLabel: 'Terminer',
  },
];

/**
 * Keeps the same four string fields as steps, since start accepts only that shape. Its single name
 * matches the step wrapped around the button that launches it.
 */
const information = [
  { name: 'information', title: '', label: 'Cette aide informe, sans étape suivante.', buttonLabel: '' },
];

export const HelpSection = () => (
  <ContextualHelpProvider>
    <Example name="Tooltip">
      <View style={styles.row}>
        <Paragraph>Motif du virement</Paragraph>
        <Tooltip
          text="Le motif apparaît sur le relevé du bénéficiaire. Il est facultatif et compte 140 caractères au plus."
          padding={4}
          radius={16}
        >
          {(open) => (
            <PressableIcon icon="picto_info" accessibilityLabel="Aide sur le motif" onPress={open} />
          )}
        </Tooltip>
      </View>
    </Example>
    <Example name="ContextualHelpProvider, ContextualHelpStep">
      <Tours />
    </Example>
    <ScrollingSteps />
  </ContextualHelpProvider>
);

/** The last step is out of sight until the tour itself scrolls to it. */
const ScrollingSteps = () => {
  // Lets the contact step's isScrollToEnd callback reach the list. The optional call there does
  // nothing while the ref is null, as it is before mounting.
  const list = useRef<ScrollView>(null);
  return (
    <ScrollView ref={list} style={styles.list} tabIndex={0}>
      <Wrapper marginHorizontal marginVertical style={styles.ends}>
        <ContextualHelpStep name="transfer" stopOnOutsideClick={false} withCloseButton={false}>
          <Tile>
            <Paragraph>Virement</Paragraph>
          </Tile>
        </ContextualHelpStep>
        <Paragraph>Plus bas : le contact</Paragraph>
      </Wrapper>
      <View style={styles.tall} />
      <Wrapper marginHorizontal marginVertical style={styles.ends}>
        <ContextualHelpStep name="contact" radius={24} isScrollToEnd={() => list.current?.scrollToEnd()}>
          <Tile>
            <Paragraph>Contact</Paragraph>
          </Tile>
        </ContextualHelpStep>
      </Wrapper>
    </ScrollView>
  );
};

/**
 * Separate from HelpSection because the hook needs the provider above the component that calls it.
 */
const Tours = () => {
  const { initOnboarding, startOnboarding } = useContextualHelpContext();
  // Curried: start(steps) runs during render and merely returns the press handler, so no tour
  // begins before a press.
  const start = (tour: typeof steps) => () => {
    // startOnboarding takes no argument, so the tour must be set beforehand.
    initOnboarding(tour);
    startOnboarding();
  };
  return (
    <>
      <ContextualHelpStep name="accounts">
        <Tile>
          <Paragraph>Mes comptes</Paragraph>
        </Tile>
      </ContextualHelpStep>
      <Wrapper marginVertical style={styles.ends}>
        <Button kind="dark-outline" size="small" onPress={start(steps)}>
          <ButtonLabel>Visite guidée</ButtonLabel>
        </Button>
        <ContextualHelpStep name="information" isInfosTooltip>
          <Button kind="dark-outline" size="small" onPress={start(information)}>
            <ButtonLabel>Information</ButtonLabel>
          </Button>
        </ContextualHelpStep>
      </Wrapper>
    </>
  );
};

/**
 * The spacer of 300 exceeds the list height of 120, which keeps the contact step below the visible
 * part at first.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  ends: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, justifyContent: 'space-between' },
  list: { height: 120 },
  tall: { height: 300 },
});
