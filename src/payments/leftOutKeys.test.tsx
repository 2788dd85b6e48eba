/*
 * Renders lists whose entries have a label but no identifier, and expects to find each entry. This
 * covers the keys of the rows, which can't rely on the identifier alone.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { SuccessCardList } from '@/accounts/cards/list/SuccessCardList';
import { readCards } from '@/accounts/cards/readCard';
import { createRootStore } from '@/app/store/RootStore';
import { StoresContext } from '@/shared/store/access';
import type { WeroAccountEntry } from './wero/accountEntries';
import { WeroAccountList } from './wero/components/WeroAccountList';

const LABELS = ['Premier', 'Second'];

/**
 * The cards pass through the application's own reader, so they reach the list as they would from
 * an answer of the bank. The Wero accounts are cast directly.
 */
const cards = readCards({ donnees: LABELS.map((libelle) => ({ typeCarte: { libelle } })) } as never).donnees;
const accounts = LABELS.map((label) => ({ label }) as WeroAccountEntry);
const nothing = () => {};

// Two rows with the same key print a warning, and each warning fails the test.
test.each([
  ['cards', <SuccessCardList key="cards" data={cards} />],
  [
    'Wero accounts',
    <WeroAccountList
      key="accounts"
      data={accounts}
      headerTitle=""
      hasOtherAccounts={false}
      footerButtonLabel=""
      onEnrollAccount={nothing}
      onAccountPress={nothing}
    />,
  ],
])('lists all %s, even if the bank leaves out their identifiers', async (_, list) => {
  render(
    themeWrapper(
      <StoresContext.Provider value={createRootStore()}>
        <NavigationContainer>{list}</NavigationContainer>
      </StoresContext.Provider>,
    ),
  );
  // Both labels are looked up, because finding the first alone wouldn't show that the second row
  // was kept.
  for (const label of LABELS) {
    expect(await screen.findByText(label)).toBeTruthy();
  }
});
