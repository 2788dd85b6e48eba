/*
 * Shows the form controls as working, controlled inputs. Four pieces of state are shared between
 * examples, so one action updates several controls at once: typing in one FormInput changes the
 * text in each kind, and one toggle turns the checkboxes, switches and lines together. The kinds
 * of FormInput come from the keys of the theme.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  CheckBox,
  CommonSwitch,
  FormInput,
  LineSelect,
  PickerSelect,
  RadioButton,
  ReasonButton,
  RowWrapper,
  SwitchWithTitle,
  Wrapper,
  lightTheme,
} from '../../src';
import { Example } from '../Example';
import { keysOf } from '../keysOf';

/**
 * Label and value are the same text, which is why the disabled picker can select its entry with
 * `value="France"`.
 */
const countries = ['France', 'Belgique', 'Suisse', 'Luxembourg'].map((label) => ({ label, value: label }));
/**
 * Each reason is its button's key, so they must differ, and the initial state "Loyer" must be one
 * of them for a button to start focused.
 */
const reasons = ['Loyer', 'Remboursement', 'Cadeau', 'Autre'];

export const FormsSection = () => {
  const [text, setText] = useState('Camille Moreau');
  const [isOn, setIsOn] = useState(true);
  // ReasonButton gets the setter directly, so what it passes on a press becomes the reason
  // compared with each label.
  const [reason, setReason] = useState('Loyer');
  // Starts undefined, so the first picker shows its error until a country is chosen. The
  // placeholder's empty value counts as no choice too. The second picker shares this state, while
  // the disabled one keeps its fixed value.
  const [country, setCountry] = useState<string>();
  // Ignores any argument and flips the state, so it suits presses and `onValueChange` alike. With
  // `isOn` true, the checkboxes read checked, unchecked, then the same pair disabled; a toggle
  // swaps both pairs.
  const turn = () => setIsOn(!isOn);
  return (
    <Wrapper marginVertical>
      {keysOf(lightTheme.components.formInput).map((kind) => (
        <Example key={kind} name={`FormInput ${kind}`}>
          <FormInput
            kind={kind}
            label="Nom du bénéficiaire"
            required
            value={text}
            onChangeText={setText}
            errorMessage="Veuillez saisir un nom d'au moins deux lettres"
            helper="Tel qu'il figure sur son relevé d'identité bancaire"
          />
        </Example>
      ))}
      <Example name="FormInput vide">
        <FormInput
          accessibilityLabel="Identifiant"
          placeholder="Saisissez votre identifiant"
          keyboardType="number-pad"
        />
      </Example>
      <Example name="CheckBox">
        <View style={{ gap: 16 }}>
          {[false, true].flatMap((disabled) =>
            [isOn, !isOn].map((checked, index) => (
              <CheckBox
                key={`${disabled} ${index}`}
                checked={checked}
                disabled={disabled}
                label={
                  disabled
                    ? 'Choix indisponible'
                    : "J'ai lu et j'accepte les conditions générales de la convention de compte"
                }
                onPress={turn}
              />
            )),
          )}
        </View>
      </Example>
      <Example name="CommonSwitch, SwitchWithTitle">
        <CommonSwitch accessibilityLabel="Notifications" value={!isOn} onValueChange={turn} />
        <SwitchWithTitle
          title="Recevoir une notification à chaque virement reçu"
          isOn={isOn}
          onPress={turn}
        />
      </Example>
      <Example name="RadioButton">
        <RowWrapper style={{ gap: 16 }}>
          <RadioButton />
          <RadioButton selected />
          <RadioButton selected size={30} />
        </RowWrapper>
      </Example>
      <Example name="PickerSelect">
        <View style={{ gap: 16 }}>
          <View>
            <PickerSelect
              label="Pays"
              required
              items={countries}
              placeholder={{ label: 'Choisissez un pays', value: '' }}
              value={country}
              onValueChange={setCountry}
              errorMessage={country ? undefined : 'Veuillez choisir un pays'}
            />
          </View>
          <View>
            <PickerSelect label="Pays" items={countries} value={country} onValueChange={setCountry} />
          </View>
          <View>
            <PickerSelect label="Pays" disabled items={countries} value="France" onValueChange={setCountry} />
          </View>
        </View>
      </Example>
      <Example name="LineSelect">
        <LineSelect label="Compte de dépôt" checked={isOn} onPress={turn} />
        <LineSelect label="Livret A" kind="regular" checked={!isOn} onPress={turn} />
      </Example>
      <Example name="ReasonButton">
        <RowWrapper style={{ flexWrap: 'wrap' }}>
          {reasons.map((label) => (
            <ReasonButton key={label} label={label} isFocused={label === reason} onPress={setReason} />
          ))}
        </RowWrapper>
      </Example>
    </Wrapper>
  );
};
