/*
 * Shows search, icon, amount and date inputs in several configurations. The search and icon fields
 * get fixed props, while the amount and the visibility of the date picker are held in local state.
 */
import { DatePicker } from '@zq/platform';
import { useState } from 'react';
import { View } from 'react-native';
import { AmountInput, Button, ButtonLabel, InputWithIcon, SearchInput, Wrapper } from '../../src';
import { Example } from '../Example';

/**
 * Shared handler for the examples where a press needs no effect.
 */
const press = () => undefined;
/**
 * A date-only ISO string is parsed as midnight UTC. Created once, so each render hands the picker
 * the same Date object.
 */
const FIRST_OF_MARCH = new Date('2026-03-01');

export const InputsSection = () => {
  // Makes AmountInput controlled: what is typed reaches setAmount and comes back as value, so the
  // field would not keep its text without this round trip.
  const [amount, setAmount] = useState('');
  const [isPicking, setIsPicking] = useState(false);
  // Serves both confirm and cancel. It takes no argument, so a confirmed date is dropped and the
  // date prop stays FIRST_OF_MARCH.
  const close = () => setIsPicking(false);
  return (
    <Wrapper marginVertical>
      <Example name="SearchInput">
        <SearchInput placeHolder="Recherchez une opération" innerIconSource="ico_loupe_recherche" />
      </Example>
      <Example name="SearchInput rempli">
        <SearchInput innerIconSource="ico_loupe_recherche" isEraseVisible value="Loyer" height={44} />
      </Example>
      <Example name="SearchInput avec un bouton">
        <SearchInput iconSource="ico_settings" iconLabel="Filtrer" onPressIcon={press} />
        <SearchInput
          iconSource="ico_settings"
          iconLabel="Filtrer"
          iconPosition="left"
          onPressIcon={press}
          noBorder
        />
      </Example>
      <Example name="SearchInput hasLinkRole">
        <SearchInput
          hasLinkRole
          placeHolder="Nom, raison sociale ou numéro du compte"
          innerIconSource="ico_loupe_recherche"
          onTouchEnd={press}
        />
      </Example>
      <Example name="InputWithIcon">
        <View style={{ height: 48 }}>
          <InputWithIcon
            placeHolder="Posez votre question"
            iconSource="ico_chevron_right"
            onButtonPress={press}
          />
        </View>
      </Example>
      <Example name="AmountInput">
        <AmountInput value={amount} onChangeText={setAmount} />
      </Example>
      <Example name="DatePicker">
        <Button kind="primary-outline" onPress={() => setIsPicking(true)}>
          <ButtonLabel>Choisir une date</ButtonLabel>
        </Button>
        <DatePicker isVisible={isPicking} date={FIRST_OF_MARCH} onConfirm={close} onCancel={close} />
      </Example>
    </Wrapper>
  );
};
