import { fireEvent, screen } from '@testing-library/react-native';
import { makeRootStore } from '@/app/store/RootStore';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { provideRootStore } from '@/shared/store/access';
import { openForCaller } from '../testing';
import { FillSecretCode } from './FillSecretCode';

test('private customers can change their phone number before they ask for the code', () => {
  provideRootStore(makeRootStore());
  const onChangePhoneNumber = jest.fn();
  const Step = () => <FillSecretCode onCancel={jest.fn()} onChangePhoneNumber={onChangePhoneNumber} />;
  openForCaller(OobRoutes.ACTIVATION_STEPS, Step, {});
  fireEvent.press(screen.getByText('Vous avez changé de numéro de téléphone ?'));
  expect(onChangePhoneNumber).toHaveBeenCalledTimes(1);
});
