/*
 * Checks the account, operation and base tiles: which amounts they show, when they render again,
 * how they join into a block and how they react to presses. Most tests render a tile and then pass
 * it other props with `rerender`, which keeps its state. That matters for the ticks and for the
 * skipped renders, where a fresh `render` would prove nothing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Paragraph } from '../typography/Paragraph';
import { AccountTile, type AccountTileProps } from './AccountTile';
import { OperationTile, type OperationTileProps } from './OperationTile';
import { Tile, type TileProps } from './Tile';

// Each row has a name, the props and the amounts expected in order. An empty list means that no
// text with a euro sign may appear. A missing balance counts as 0, whereas null means that it
// isn't known yet.
test.each<[string, AccountTileProps, string[]]>([
  ['a currency without a balance', { devise: 'EUR' }, ['0,00 €']],
  [
    'a balance that the bank is still processing',
    { devise: 'EUR', soldeTotal: null },
    ['En cours de traitement €'],
  ],
  ['no currency', { soldeTotal: 12 }, []],
  ['a hidden amount', { devise: 'EUR', soldeTotal: 12, displayAmount: false }, []],
  ['a disabled tile', { devise: 'EUR', soldeTotal: 12, isDisabled: true }, []],
  [
    'a disabled tile that keeps its amounts',
    {
      devise: 'EUR',
      soldeTotal: 12,
      isDisabled: true,
      allowMontantOnTile: true,
      displayInstantBalance: true,
      instantBalance: 7,
    },
    ['12,00 €', '7,00 €'],
  ],
])('amounts shown with %s', (_, props, amounts) => {
  // The props of the row come last, so that a row could also replace the common ones.
  render(<AccountTile label="Compte" numeroCompte="12345678901" isNumberFormatted {...props} />);
  // Only the last four digits of 12345678901 remain readable, whether or not the row shows an
  // amount.
  expect(screen.getByText('**** 8901')).toBeOnTheScreen();
  // Amounts contain non-breaking spaces, which are turned into plain ones to match the rows.
  // `replaceAll` needs a string, so a tile has to render each amount as a single text.
  expect(screen.queryAllByText(/€/).map(({ props }) => props.children.replaceAll('\u00A0', ' '))).toEqual(
    amounts,
  );
});

test('the instant balance replaces the date, even if no amount is shown', () => {
  // No currency or balance is passed, so there is no amount to show, yet the date still gives way.
  render(<AccountTile displayInstantBalance displayDateActualisation dateActualisation="au 12/03/2026" />);
  expect(screen.queryByText('au 12/03/2026')).toBeNull();
  screen.rerender(<AccountTile displayDateActualisation dateActualisation="au 12/03/2026" />);
  expect(screen.getByText('au 12/03/2026')).toBeOnTheScreen();
});

test('a tile renders again only if one of its values changes', () => {
  const draw = (montant: number) => (
    <>
      <AccountTile
        label="Carte Premier"
        devise="EUR"
        encoursCarteEcheance={{ date: '31/03/2026', montant }}
      />
      <OperationTile label="BOULANGERIE" amount={montant} />
    </>
  );
  // A text that hasn't rendered again still has the same props object.
  const drawn = () => ['Carte Premier', 'BOULANGERIE'].map((label) => screen.getByText(label).props);
  render(draw(-12));
  const [card, operation] = drawn();
  // This creates a new `encoursCarteEcheance` object with the same content. A comparison by
  // identity would render the card again and fail the next check.
  screen.rerender(draw(-12));
  // `toBe` compares identity: equal but newly created props would mean another render.
  expect(drawn()[0]).toBe(card);
  expect(drawn()[1]).toBe(operation);
  screen.rerender(draw(-13));
  // One match comes from the card and one from the operation, so both tiles took the new value.
  expect(screen.getAllByText('- 13,00 €')).toHaveLength(2);
});

test('the tiles of a block join into one rounded shape', () => {
  // `screen` follows the latest `render`, so the test ID finds the new tile even though an earlier
  // one was rendered in the same test.
  const look = (props: TileProps) => {
    render(<Tile {...props} testID="tile" />);
    return StyleSheet.flatten(screen.getByTestId('tile').props.style);
  };
  // Without props, a tile stands alone: it is rounded at both ends and has no line below it.
  expect(look({})).toMatchObject({ borderTopLeftRadius: 8, borderBottomLeftRadius: 8, borderBottomWidth: 0 });
  const middle = look({ isFirstItem: false, isLastItem: false });
  expect(middle).toMatchObject({ borderBottomWidth: 1 });
  // In the middle of a block these styles must be absent. A value of 0 would fail too.
  expect([middle.borderTopLeftRadius, middle.borderBottomLeftRadius, middle.marginTop]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

test('a tile with an action is a button, and ignores presses while disabled', () => {
  const onPress = jest.fn();
  const draw = (disabled: boolean) => (
    <Tile disabled={disabled} onPress={onPress}>
      <Paragraph>Mes contrats</Paragraph>
    </Tile>
  );
  render(draw(false));
  fireEvent.press(screen.getByRole('button', { name: 'Mes contrats' }));
  expect(onPress).toHaveBeenCalledTimes(1);

  screen.rerender(draw(true));
  // The tile keeps its role and name while disabled, so the same query finds it. The count below
  // stays at 1, from the press before.
  fireEvent.press(screen.getByRole('button', { name: 'Mes contrats' }));
  expect(screen.getByRole('button')).toBeDisabled();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('an operation is a button only if a press does something', () => {
  render(<OperationTile label="BOULANGERIE" amount={-12} />);
  expect(screen.queryByRole('button')).toBeNull();
  // An empty function is enough: the tile looks at whether there is a handler, not at what it
  // does.
  screen.rerender(<OperationTile label="BOULANGERIE" amount={-12} onPressOperation={() => {}} />);
  expect(screen.getByRole('button')).toBeOnTheScreen();
});

describe('an operation in pointing mode', () => {
  // `props` comes last, so that a test can switch off one of the conditions for the checkbox.
  const draw = (props: OperationTileProps = {}) => (
    <OperationTile
      label="BOULANGERIE"
      amount={-12}
      isOperationCategorisable
      isPointingOperationModeEnabled
      {...props}
    />
  );
  // Looks the checkbox up on every call, because its state changes between the checks.
  const isTicked = () => screen.getByRole('checkbox').props.accessibilityState.checked;

  test('a press on its checkbox or on the rest of the tile ticks it, until the screen passes another value', () => {
    const onPressPointage = jest.fn();
    const onPressOperation = jest.fn();
    render(draw({ onPressOperation, onPressPointage }));

    fireEvent.press(screen.getByRole('checkbox', { name: 'BOULANGERIE ,Montant : moins - 12,00 euros,' }));
    // The handler gets the new state, not the former one: the tile starts unticked, so the first
    // press passes true.
    expect(onPressPointage).toHaveBeenLastCalledWith(true);
    expect(isTicked()).toBe(true);

    // A press outside the checkbox goes to `onPressOperation` instead, and turns the true of the
    // first press into false.
    fireEvent.press(screen.getByText('- 12,00 €'));
    expect(onPressOperation).toHaveBeenLastCalledWith(false);
    expect(isTicked()).toBe(false);

    // `isChecked` wasn't passed until now, so the tile kept its own tick. Each new value from the
    // screen replaces that tick.
    screen.rerender(draw({ isChecked: true }));
    expect(isTicked()).toBe(true);
    screen.rerender(draw({ isChecked: false }));
    expect(isTicked()).toBe(false);
  });

  test('has no checkbox if it cannot be ticked', () => {
    render(draw({ isOperationCategorisable: false }));
    expect(screen.queryByRole('checkbox')).toBeNull();
  });
});
