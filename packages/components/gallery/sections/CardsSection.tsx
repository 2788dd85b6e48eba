/*
 * Shows the components for a bank card, from its header and options to the drawer for blocking it.
 * The sample data is built once when the module loads: the image, shortcuts and options flow into
 * `header`, and the examples spread these base props and override a few. The constants must
 * therefore stay above those that use them. The modal provider surrounds the whole section because
 * the last example opens its drawer through the modal context.
 */
import type { ComponentProps } from 'react';
import type { ImageSourcePropType } from 'react-native';
import {
  Button,
  ButtonLabel,
  CardActionChoiceDrawer,
  CardDetailHeader,
  CardDetailLoading,
  CardDetailOption,
  DisabledCalque,
  HalfWidthDisabledCalque,
  MessageInfo,
  ModalContextProvider,
  Paragraph,
  Tile,
  VirtualCardItem,
  Wrapper,
  cardSheetPanel,
  palette,
  useModalContext,
  type CardDetailOptionProps,
  type CardOption,
  type SelfCareShortcut,
} from '../../src';
import { Example } from '../Example';

const press = () => undefined;

/**
 * The SVG is encoded because characters such as `#` in a colour would otherwise cut the address
 * short as a fragment.
 */
const image: ImageSourcePropType = {
  uri: `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="466" height="296"><rect width="466" height="296" fill="${palette.blueDark}"/><circle cx="420" cy="60" r="180" fill="${palette.gestionDeleguee}"/></svg>`,
  )}`,
};

/**
 * `as const` keeps each pair a tuple with a literal icon name; without it both parts would widen
 * to plain strings. The label doubles as `uniqueID`, so labels must differ. Index 2, "Code
 * secret", is the disabled shortcut.
 */
const selfCareCard: SelfCareShortcut[] = (
  [
    ['ico_verrouiller', 'Déverrouillage'],
    ['ico_card_opposition', 'Opposition'],
    ['ico_message_info', 'Code secret'],
    ['ico_settings', 'Paramètres'],
  ] as const
).map(([icon, label], index) => ({
  uniqueID: label,
  icon,
  label,
  accessibilityLabel: label,
  isDisabled: index === 2,
}));

/**
 * Here too the label serves as the identifier and must be unique.
 */
const optionsCard: CardOption[] = ['Cryptogramme dynamique', 'Option internationale', 'Collection'].map(
  (label) => ({
    uniqueID: label,
    label,
    accessibilityLabel: label,
    icon: 'ico_option_e_carte_bleue',
    accessibilityIcon: '',
    description: 'Un code de sécurité qui change toutes les heures pour vos achats en ligne.',
  }),
);

/**
 * Base props of an unlocked card. The locked example spreads them first, so the props written
 * after the spread win.
 */
const header: ComponentProps<typeof CardDetailHeader> = {
  image,
  maskedCardNumber: '**** **** **** 1234',
  clientName: 'CAMILLE MOREAU-LEFEVRE DE LA TOUR',
  infoTextKindColor: 'reverse',
  isCardImageDisabled: false,
  isBoutonsDisabled: false,
  isPaletteDisplayed: true,
  isSuscribeOption: true,
  onPressChangeCard: press,
  selfCareCard,
  optionsCard,
  onPressLink: press,
  onPressLinkAllOption: press,
};

/**
 * Base props for all CardDetailOption examples; each entry of `options` is spread over them.
 */
const option: CardDetailOptionProps = {
  imageSource: 'ico_option_e_carte_bleue',
  title: 'Paiement sans contact',
  status: 'active',
  statusLabel: 'Activé',
  infoOnPress: press,
  linkOnPress: press,
  isShadowVisible: true,
};

/**
 * The empty entry shows `option` unchanged. The cast in the last entry is needed because
 * ImageSourcePropType also admits numbers and arrays, which have no `uri`.
 */
const options: Partial<CardDetailOptionProps>[] = [
  {},
  { status: 'inactive', statusLabel: 'Désactivé', linkLabel: 'Activer', linkKind: 'withIcon' },
  {
    imageSource: { uri: (image as { uri: string }).uri, width: 64, height: 110 },
    title: 'Cryptogramme dynamique\npour vos achats en ligne',
    status: 'pending',
    statusLabel: 'En cours de souscription depuis le 12/03/2026',
    linkLabel: 'En savoir plus',
    isShadowVisible: false,
    hasMoreInfo: true,
    moreInfoLabel: "L'option sera active sous 48 heures ouvrées.",
  },
];

/**
 * `slice(0, 2)` leaves "Déverrouillage" and "Opposition" for the locked card, which drops the
 * disabled "Code secret".
 */
export const CardsSection = () => (
  <ModalContextProvider>
    <Wrapper marginVertical>
      <Example name="CardDetailHeader">
        <CardDetailHeader {...header} />
      </Example>
      <Example name="CardDetailHeader d'une carte verrouillée">
        <CardDetailHeader
          {...header}
          isCardImageDisabled
          disabledIcon="ico_verrouiller"
          disabledIconLabel="Carte verrouillée"
          isBoutonsDisabled
          selfCareCard={selfCareCard.slice(0, 2)}
        />
      </Example>
      <Example name="CardDetailLoading">
        <CardDetailLoading />
      </Example>
      {options.map((props, index) => (
        <Example key={index} name="CardDetailOption">
          <CardDetailOption {...option} {...props} />
        </Example>
      ))}
      <Example name="MessageInfo">
        <Wrapper kind="small">
          <MessageInfo
            icon="ico-warning"
            title="Vigilance Fraude"
            text="Si vous n'êtes pas à l'initiative de cette opération, cliquez sur Annuler."
            buttonLabel="Annuler"
            onPressButton={press}
          />
        </Wrapper>
        <MessageInfo icon="picto_info" title="Votre carte est activée" />
      </Example>
      <Example name="VirtualCardItem">
        <VirtualCardItem onPress={press} />
        <VirtualCardItem onPress={press} withBorderNoMargin />
      </Example>
      <Example name="DisabledCalque, HalfWidthDisabledCalque">
        {[DisabledCalque, HalfWidthDisabledCalque].map((Calque, index) => (
          <Wrapper key={index} kind="small">
            <Tile>
              <Paragraph>Une opération indisponible pour le moment</Paragraph>
              <Calque isVisible borderRadius={8} />
            </Tile>
          </Wrapper>
        ))}
      </Example>
      <Example name="CardActionChoiceDrawer">
        <EmergencyButton />
      </Example>
    </Wrapper>
  </ModalContextProvider>
);

/**
 * A component of its own because the hook must run below ModalContextProvider, which CardsSection
 * itself renders.
 */
const EmergencyButton = () => {
  const { setModalSettings, closeModal } = useModalContext();
  // `void` discards the result of `closeModal`, so the handler returns nothing.
  const close = () => void closeModal();
  // The drawer's three callbacks all just close the modal; nothing is locked or blocked.
  const open = () =>
    setModalSettings({
      uniqueID: 'PRI_CardActionChoiceDrawer',
      modalKind: 'panel',
      modalProps: { isVisible: true },
      contentProps: cardSheetPanel,
      modalChildren: <CardActionChoiceDrawer onClose={close} onLockPress={close} onBlockPress={close} />,
    });
  return (
    <Button kind="dark-outline" size="small" onPress={open}>
      <ButtonLabel>Opposition</ButtonLabel>
    </Button>
  );
};
