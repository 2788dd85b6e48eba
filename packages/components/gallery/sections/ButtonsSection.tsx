/*
 * Shows the buttons, links, badges and spinners side by side for comparison. The kinds of Button
 * and Badge are read from the keys of `lightTheme`, so a kind added to the theme appears here
 * without an edit. The sizes of Button are a list written by hand, so a new size has to be added
 * to it. Every handler is the same function without effect, and the section holds no state:
 * disabled and loading looks come from fixed props.
 */
import { View } from 'react-native';
import {
  ArrowButton,
  Badge,
  Button,
  ButtonIcon,
  ButtonLabel,
  ChevronButton,
  EndRowWrapper,
  Icon,
  IconBadge,
  Link,
  LinkWithIcon,
  PressableIcon,
  RowWrapper,
  Spinner,
  Wrapper,
  lightTheme,
  palette,
} from '../../src';
import { Example } from '../Example';
import { keysOf } from '../keysOf';

/**
 * Does nothing, so the components receive a handler while a press leaves the page as it is.
 */
const press = () => undefined;

/** Backgrounds for the kinds of buttons that belong on a coloured widget. */
const backgrounds: Partial<Record<string, string>> = {
  gestionDeleguee: palette.blueGrey,
  patrimoine: palette.blueGrey,
  clear: palette.bourse,
};

/**
 * Each kind is drawn three times: index 0 adds no props, index 1 is disabled and index 2 is
 * loading. The index can serve as key because this list never changes. `circle` gets an icon in
 * place of the label. A kind missing from `backgrounds` yields undefined and so no background
 * colour, while `clear` gets `palette.bourse`. Among the sizes, `flex` is paired with
 * `textWithLine` and the other four with `dark-outline`. Badge counts of 99 and 100 show both
 * sides of the step to three digits. The text "99+ notifications" is written by hand, so it must
 * be changed together with its count.
 */
export const ButtonsSection = () => (
  <Wrapper marginVertical>
    {keysOf(lightTheme.components.button.buttonStyles).map((kind) => (
      <Example key={kind} name={`Button ${kind}`}>
        <View
          style={{
            gap: 8,
            alignItems: 'flex-start',
            padding: 8,
            backgroundColor: backgrounds[kind],
          }}
        >
          {[{}, { disabled: true }, { loading: true }].map((state, index) => (
            <Button key={index} kind={kind} onPress={press} {...state}>
              {kind === 'circle' ? (
                <ButtonIcon source="ico_close" accessibilityLabel="Fermer" />
              ) : (
                <ButtonLabel>Valider</ButtonLabel>
              )}
            </Button>
          ))}
        </View>
      </Example>
    ))}
    {(['regular', 'smallWider', 'small', 'tiny', 'flex'] as const).map((size) => (
      <Example key={size} name={`Button ${size}`}>
        <View style={{ alignItems: 'flex-start' }}>
          <Button kind={size === 'flex' ? 'textWithLine' : 'dark-outline'} size={size} onPress={press}>
            <ButtonIcon source="ico_close" />
            <ButtonLabel>Annuler</ButtonLabel>
          </Button>
        </View>
      </Example>
    ))}
    <Example name="Button stretch">
      <Button stretch onPress={press}>
        <ButtonLabel>Accéder à mes comptes et à tous mes autres services en ligne</ButtonLabel>
      </Button>
    </Example>
    <Example name="Button in a row">
      <EndRowWrapper>
        <Button kind="dark-outline" size="small" onPress={press}>
          <ButtonLabel>Ajouter un nouveau bénéficiaire</ButtonLabel>
        </Button>
      </EndRowWrapper>
    </Example>
    <Example name="ArrowButton">
      <ArrowButton label="Voir toutes mes opérations" onPress={press} />
      <ArrowButton label="Voir toutes mes opérations" isLoading />
    </Example>
    <Example name="ChevronButton">
      <ChevronButton kind="down" label="Voir plus" onPress={press} />
      <ChevronButton kind="up" label="Voir moins" onPress={press} />
    </Example>
    <Example name="Link">
      <View style={{ alignItems: 'flex-start', gap: 24 }}>
        <Link onPress={press}>Code secret oublié ?</Link>
        <Link onPress={press} kind="semiLink" underlined={false}>
          Tout voir
        </Link>
        <LinkWithIcon onPress={press} iconSource="ico_close">
          Fermer
        </LinkWithIcon>
        <LinkWithIcon onPress={press} iconSource="ico_chevron_right" iconPosition="right" underlined>
          Mes services
        </LinkWithIcon>
      </View>
    </Example>
    <Example name="PressableIcon, IconBadge">
      <RowWrapper style={{ gap: 32, padding: 16, backgroundColor: palette.redZQPrimary }}>
        <PressableIcon icon="ico_close" kind="light" onPress={press} accessibilityLabel="Fermer" />
        <PressableIcon icon="ico_close" kind="dark" onPress={press} accessibilityLabel="Fermer" />
        <IconBadge count={3} kind="dark" onPress={press} accessibilityLabel="3 notifications">
          <Icon name="ico_close" color={palette.faceWhite} />
        </IconBadge>
        <IconBadge count={100} kind="dark" onPress={press} accessibilityLabel="99+ notifications">
          <Icon name="ico_close" color={palette.faceWhite} />
        </IconBadge>
      </RowWrapper>
    </Example>
    <Example name="Badge">
      <RowWrapper style={{ gap: 16, alignItems: 'center' }}>
        {keysOf(lightTheme.components.badge).map((kind) => (
          <Badge key={kind} kind={kind} count={7} placement="relative" />
        ))}
        <Badge count={99} placement="relative" size={25} />
        <Badge count={100} placement="relative" size={32} />
      </RowWrapper>
    </Example>
    <Example name="Spinner">
      <RowWrapper style={{ gap: 32 }}>
        <Spinner />
        <Spinner size="large" />
      </RowWrapper>
    </Example>
  </Wrapper>
);
