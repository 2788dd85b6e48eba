/*
 * Opens a bottom sheet of sample branches from a button; pressing a branch dismisses it.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import {
  BottomSheet,
  Button,
  ButtonLabel,
  LineSelect,
  Title,
  Wrapper,
  dismissSheet,
  openSheet,
} from '../../src';
import { Example } from '../Example';

/**
 * The labels run from 'Agence 1' to 'Agence 20' and double as React keys.
 */
const branches = Array.from({ length: 20 }, (_, index) => `Agence ${index + 1}`);

export const SheetsSection = () => {
  // Refers to the view around the button and is handed to openSheet together with the content.
  const opener = useRef<View>(null);
  return (
    <Example name="BottomSheet, openSheet">
      <View ref={opener}>
        <Button kind="dark-outline" size="small" onPress={() => openSheet(<Branches />, opener)}>
          <ButtonLabel>Choisir une agence</ButtonLabel>
        </Button>
      </View>
    </Example>
  );
};

/**
 * Each line calls dismissSheet directly, so the chosen branch is not recorded.
 */
const Branches = () => (
  <BottomSheet accessibilityLabel="Agences" closeHint="Pressez pour fermer la liste des agences">
    <Wrapper marginHorizontal marginVertical>
      <Title kind="secondary">Agences proches de vous</Title>
      {branches.map((branch) => (
        <LineSelect key={branch} label={branch} onPress={dismissSheet} />
      ))}
    </Wrapper>
  </BottomSheet>
);
