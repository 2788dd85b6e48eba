/*
 * Displays the text components in their variants: titles, paragraphs, bullets, labelled text,
 * separators, rich text and the version line. Most variants are taken from the keys of the light
 * theme, so they follow the theme without a second list to maintain. Two local rules, isWhite and
 * onDark, decide which samples need a coloured background to be readable.
 */
import { StyleSheet, View } from 'react-native';
import {
  AppVersion,
  BulletParagraph,
  ImportantParagraph,
  LabeledText,
  LineSeparator,
  Paragraph,
  RichText,
  Title,
  TitleWithLine,
  Wrapper,
  lightTheme,
  palette,
} from '../../src';
import { Example } from '../Example';
import { keysOf } from '../keysOf';

/**
 * Supplies the variant names: common holds the title, paragraph and bullet kinds as well as the
 * text colours, lineSeparator the separator kinds.
 */
const { common, lineSeparator } = lightTheme.components;
const SENTENCE = 'Retrouvez vos dernières opérations et gérez vos virements.';

/**
 * Gathers bold, underline, non-breaking spaces, a list and a link in one sample. The template
 * literal also keeps the line breaks and indentation between blocks, so RichText receives that
 * white space too.
 */
const PAGE_TEXT = `<p>Votre virement de <b>250,00&nbsp;€</b> sera exécuté <u>demain</u>.</p>
  <ul><li>Compte à débiter&nbsp;: Compte Bancaire</li><li>Bénéficiaire&nbsp;: Éléonore Martin</li></ul>
  <p>Une question&nbsp;? <a href="https://bank.example/aide">Consultez notre aide</a>.</p>`;

/**
 * Compares the theme's colour instead of the kind's name, so a separator that becomes white later
 * gets its red background without a change here.
 */
const isWhite = (kind: keyof typeof lineSeparator) =>
  lineSeparator[kind].borderBottomColor === palette.faceWhite;

/** Colours for texts on a dark background. */
const onDark = ['reverse', 'blueGrey'];

/**
 * The background styles are chosen with &&, which yields false when no background is needed; React
 * Native ignores a false style. For example, 'reverse' is in onDark and gets the dark view, while
 * 'alert' gets none. The 'captionDisabled' paragraph sits in a group marked aria-disabled, which
 * tells assistive technology that the pale text is disabled; the other kinds get false there.
 */
export const TextsSection = () => (
  <Wrapper marginVertical>
    {(['connexion', 'primary', 'secondary'] as const).map((kind) => (
      <Example key={kind} name={`TitleWithLine ${kind}`}>
        <TitleWithLine kind={kind}>Mes comptes courants</TitleWithLine>
      </Example>
    ))}
    <Example name="TitleWithLine centré">
      <TitleWithLine centered kindColor="alert">
        Récapitulatif
      </TitleWithLine>
    </Example>
    {keysOf(common.title).map((kind) => (
      <Example key={kind} name={`Title ${kind}`}>
        <Title kind={kind}>Mes comptes courants</Title>
      </Example>
    ))}
    <Example name="Title, couleurs">
      {keysOf(common.titleColor).map((kindColor) => (
        <View key={kindColor} style={onDark.includes(kindColor) && styles.dark}>
          <Title kind="semi" kindColor={kindColor}>{`Mes comptes, ${kindColor}`}</Title>
        </View>
      ))}
    </Example>
    <Example name="ImportantParagraph">
      <ImportantParagraph kind="tertiary">Votre carte est bloquée.</ImportantParagraph>
    </Example>
    {keysOf(common.paragraph).map((kind) => (
      <Example key={kind} name={`Paragraph ${kind}`}>
        <View role="group" aria-disabled={kind === 'captionDisabled'}>
          <Paragraph kind={kind}>{SENTENCE}</Paragraph>
        </View>
      </Example>
    ))}
    <Example name="Paragraph, couleurs">
      {keysOf(common.paragraphColor).map((kindColor) => (
        <View key={kindColor} style={onDark.includes(kindColor) && styles.dark}>
          <Paragraph kindColor={kindColor}>{`Solde au 12/03/2026, ${kindColor}`}</Paragraph>
        </View>
      ))}
    </Example>
    <Example name="Paragraph pressable">
      <Paragraph>
        {'Une question ? '}
        <Paragraph underLine kindColor="alert" onPress={() => undefined}>
          Consultez notre aide
        </Paragraph>
      </Paragraph>
    </Example>
    {keysOf(common.bulletParagraphBullet).map((kind) => (
      <Example key={kind} name={`BulletParagraph ${kind}`}>
        <BulletParagraph kind={kind}>{SENTENCE}</BulletParagraph>
      </Example>
    ))}
    <Example name="LabeledText">
      <LabeledText label="Motif du virement" text="Loyer de janvier" icon="ico_strong_security" />
    </Example>
    {keysOf(lineSeparator).map((kind) => (
      <Example key={kind} name={`LineSeparator ${kind}`}>
        <View style={isWhite(kind) && styles.red}>
          <LineSeparator kind={kind} />
        </View>
      </Example>
    ))}
    <Example name="RichText">
      <RichText html={PAGE_TEXT} />
    </Example>
    <Example name="AppVersion">
      <AppVersion appVersion="2.4.0" appBuildVersion="311" />
    </Example>
  </Wrapper>
);

/**
 * The padding on red gives the background an area around the separator; without it the box would
 * be only as tall as the line itself. The dark style needs none, since the text gives its view a
 * height.
 */
const styles = StyleSheet.create({
  red: { padding: 16, backgroundColor: palette.redZQPrimary },
  dark: { backgroundColor: palette.blueDark },
});
