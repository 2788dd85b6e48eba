/*
 * Renders the card components and checks them as a customer meets them: by button name, visible
 * text and label. Handlers that record their calls show what was reported and in which order. The
 * header's tests run inside ModalContextProvider, because its option pill opens a panel through
 * the modal context. The other components are rendered on their own.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ModalContextProvider } from '../modal/ModalContextProvider';
import { CardActionChoiceDrawer } from './CardActionChoiceDrawer';
import { CardDetailDrawer, type CardOption } from './CardDetailDrawer';
import { CardDetailHeader } from './CardDetailHeader';
import { CardDetailOption, type CardDetailOptionProps } from './CardDetailOption';
import { MessageInfo } from './MessageInfo';

/**
 * Throws unless exactly one button matches. A string must equal the whole accessible name, while a
 * pattern may match a part of it.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

/**
 * The label and the accessibility label differ on purpose of lookup: buttons are found by the
 * second, visible text by the first.
 */
const option: CardOption = {
  uniqueID: 'crypto',
  label: 'Cryptogramme dynamique',
  accessibilityLabel: 'Souscrire au cryptogramme dynamique',
  icon: 'ico_option_e_carte_bleue',
  accessibilityIcon: '',
  description: 'Un code qui change toutes les heures',
};

test("the emergency panel reports the customer's choice and does not close itself", () => {
  // One list for all three handlers, so the final check covers the order and the number of calls.
  // A panel that closed itself after a choice would add a 'close' after 'lock'.
  const heard: string[] = [];
  render(
    <CardActionChoiceDrawer
      onClose={() => heard.push('close')}
      onLockPress={() => heard.push('lock')}
      onBlockPress={() => heard.push('block')}
    />,
  );
  expect(screen.getByText('TEMPORAIRE')).toBeOnTheScreen();
  expect(screen.getByText('DÉFINITIF')).toBeOnTheScreen();

  press(
    "Verrouiller ma carte, Temporaire, Restreint fortement l'usage de la carte le temps de la retrouver.",
  );
  press(/^Faire opposition, Définitif, /);
  press('Fermer');
  expect(heard).toEqual(['lock', 'block', 'close']);
});

test("the options panel closes before it reports the customer's choice", () => {
  const heard: string[] = [];
  // closeModal records whatever arguments it gets. A press event passed along would give
  // 'close,[object Object]' instead of 'close', so the check below also proves that it is called
  // without any.
  render(
    <CardDetailDrawer
      optionsCard={[option]}
      closeModal={(...given: unknown[]) => heard.push(['close', ...given].join())}
      onPressLink={(uniqueID) => heard.push(uniqueID)}
      onPressLinkAllOption={() => heard.push('all')}
    />,
  );
  press(option.accessibilityLabel);
  press('Voir toutes les options');
  press('Fermer');
  // Both choices give a pair with 'close' first. The close button adds a single 'close' at the
  // end.
  expect(heard).toEqual(['close', 'crypto', 'close', 'all', 'close']);
});

describe("the top of a card's page", () => {
  // These mocks are shared by the tests of this block, so a check of the whole call list also
  // depends on the tests that ran before it.
  const onPressLink = jest.fn();
  const onEventTrack = jest.fn();
  // The disabled icon and its label are set although the picture is enabled, so that a test can
  // show they stay hidden until isCardImageDisabled is true.
  const header: ComponentProps<typeof CardDetailHeader> = {
    image: { uri: 'card.png' },
    maskedCardNumber: '**** **** **** 1234',
    clientName: 'CAMILLE MOREAU',
    isCardImageDisabled: false,
    disabledIcon: 'ico_verrouiller',
    disabledIconLabel: 'Carte verrouillée',
    isBoutonsDisabled: false,
    isPaletteDisplayed: true,
    isSuscribeOption: true,
    onPressChangeCard: jest.fn(),
    selfCareCard: [
      {
        uniqueID: 'lock',
        icon: 'ico_verrouiller',
        label: 'Verrouiller',
        accessibilityLabel: 'Verrouiller',
        isDisabled: false,
      },
      {
        uniqueID: 'pin',
        icon: 'ico_verrouiller',
        label: 'Code secret',
        accessibilityLabel: 'Code secret',
        isDisabled: true,
      },
    ],
    optionsCard: [option],
    onPressLink,
    onPressLinkAllOption: jest.fn(),
    onEventTrack,
  };
  // `props` is spread last and wins over `header`, even where a value is undefined.
  const draw = (props?: Partial<typeof header>) =>
    render(<CardDetailHeader {...header} {...props} />, { wrapper: ModalContextProvider });

  test('reports a press on a shortcut unless the shortcut is disabled', () => {
    draw();
    // The disabled shortcut is pressed first. If its press got through, 'pin' would stand before
    // 'lock' in the list.
    press('Code secret');
    press('Verrouiller');
    expect(onPressLink.mock.calls).toEqual([['lock']]);
    expect(screen.getByRole('button', { name: 'Code secret' })).toBeDisabled();
  });

  test('is drawn if the bank leaves out the number and the holder', () => {
    // An explicit undefined is needed, since leaving the fields out would keep the values of
    // `header`.
    draw({ maskedCardNumber: undefined, clientName: undefined });
    expect(screen.getByRole('button', { name: 'Verrouiller' })).toBeOnTheScreen();
  });

  test('opens the options in a panel', () => {
    draw();
    press('Souscrire une option pour ma carte');
    expect(onEventTrack).toHaveBeenCalledWith('SouscrireUneOption');
    // This title and the option's label come from the drawer, so finding them shows that the
    // provider drew the element it was given.
    expect(screen.getByText('Que voulez-vous faire ?')).toBeOnTheScreen();
    expect(screen.getByText(option.label)).toBeOnTheScreen();
  });

  test('greys out the picture and hides the options of a disabled card', () => {
    draw();
    expect(screen.queryByLabelText('Carte verrouillée')).toBeNull();
    // isPaletteDisplayed and isSuscribeOption are still true here, so the pills can only be gone
    // because of isBoutonsDisabled. The rerender keeps the provider from the first render.
    screen.rerender(<CardDetailHeader {...header} isCardImageDisabled isBoutonsDisabled />);
    expect(screen.getByLabelText('Carte verrouillée')).toBeOnTheScreen();
    expect(screen.queryByText('Changer ma carte')).toBeNull();
    expect(screen.queryByText('Souscrire une option')).toBeNull();
  });
});

test('a card option shows a link only if it has a label, and announces a disabled card', () => {
  const infoOnPress = jest.fn();
  // Returns the element without rendering it, so that render and rerender can both use it.
  const draw = (props?: Partial<CardDetailOptionProps>) => (
    <CardDetailOption
      imageSource="ico_option_e_carte_bleue"
      title="Paiement sans contact"
      status="active"
      statusLabel="Activé"
      linkKind="withIcon"
      infoOnPress={infoOnPress}
      {...props}
    />
  );
  render(draw({ linkLabel: '' }));
  // The one button left is the info button, so the empty label has removed the link.
  expect(screen.getAllByRole('button')).toHaveLength(1);
  press("Afficher l'infobulle");

  screen.rerender(draw({ linkLabel: 'Activer', isDisabled: true }));
  // isDisabled changes the button's name but not its handler, which is why the count below reaches
  // 2.
  press('Le statut de la carte est désactivé');
  expect(infoOnPress).toHaveBeenCalledTimes(2);
  expect(screen.getByRole('button', { name: 'Activer' })).toBeOnTheScreen();
});

test('a notice has a button only when the button has a text', () => {
  const onPressButton = jest.fn();
  const draw = (buttonLabel?: string) => (
    <MessageInfo
      icon="ico-warning"
      title="Vigilance Fraude"
      buttonLabel={buttonLabel}
      onPressButton={onPressButton}
    />
  );
  // Without an argument buttonLabel is undefined, and the handler alone doesn't bring up a button.
  render(draw());
  expect(screen.queryByRole('button')).toBeNull();
  screen.rerender(draw('Annuler'));
  // Looks inside the button, so the same text elsewhere in the notice wouldn't pass.
  expect(within(screen.getByRole('button')).getByText('Annuler')).toBeOnTheScreen();
  press('Annuler');
  expect(onPressButton).toHaveBeenCalledTimes(1);
});
