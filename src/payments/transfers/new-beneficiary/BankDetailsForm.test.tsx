/*
 * Renders the form for the bank details inside a navigation stack with a new root store, and
 * checks what the field for the account number shows once the customer has left it.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { createRootStore } from '@/app/store/RootStore';
import { Routes } from '@/shared/navigation/routes';
import { makeStack } from '@/shared/navigation/stackScreens';
import { StoresContext } from '@/shared/store/access';
import { BankDetailsForm } from './BankDetailsForm';

const Step = () => <BankDetailsForm data={{ countries: [], vopDisabled: false }} />;
const Stack = makeStack(Routes.VupriAddBeneficiaryBankDetails, [
  { route: Routes.VupriAddBeneficiaryBankDetails, screen: Step },
]);

test('keeps the last digit of an account number if a busy phone reports it as the customer leaves the field', () => {
  render(
    themeWrapper(
      <StoresContext.Provider value={createRootStore()}>
        <NavigationContainer>
          <Stack />
        </NavigationContainer>
      </StoresContext.Provider>,
    ),
  );
  const field = screen.getByLabelText('IBAN ou Numéro de compte');
  fireEvent.changeText(field, '123456789');
  // Both events share one `act`, so the form doesn't render between them. The blur thus meets
  // handlers from the render with nine digits, and must still format all ten.
  act(() => {
    fireEvent.changeText(field, '1234567890');
    fireEvent(field, 'blur');
  });
  expect(field.props.value).toBe('1234 5678 90');
});
