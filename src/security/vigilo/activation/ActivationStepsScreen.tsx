import { useAnalyticsContext } from '@zq/analytics';
import { BETWEEN_THE_BARS, Page, ProgressSteps, SharedStatusBar, useDimensions } from '@zq/components';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { crashlytics } from '@zq/platform';
import { useLayoutEffect } from 'react';
import { HOME } from '@/shared/navigation/inTab';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { type ScreenProps } from '@/shared/navigation/routes';
import { useHardwareBackInFront } from '@/shared/navigation/useHardwareBack';
import { ActivatePass } from './ActivatePass';
import { FillDevice } from './FillDevice';
import { FillSecretCode } from './FillSecretCode';
import { returnToEntry } from './startOver';

/**
 * Steps of an activation: the name of the phone, the code, and the activation itself. There is no way
 * back to an earlier step.
 */
export const ActivationStepsScreen = ({ route, navigation }: ScreenProps<'OOBSDK/ACTIVATION_STEPS'>) => {
  const { trackClick } = useAnalyticsContext();
  const { isSmallDevice } = useDimensions();
  const { onOobEnrollmentSuccess, onOobEnrollmentFailure, homeNavigationPayload = HOME } = route.params ?? {};

  // Neither Android's back key nor an iPhone's swipe leaves the activation. Since iOS 26, the swipe begins anywhere.
  useHardwareBackInFront(() => {});
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);

  const cancel = async () => {
    await OobSDKWrapper.cancelActivation().catch((error: Error) =>
      crashlytics.recordError(error, 'ActivationStepsScreen#cancel'),
    );
    if (!navigation.isFocused()) {
      // The customer pressed twice, or left while the SDK was busy. They are already where they want to be.
      return;
    }
    if (onOobEnrollmentFailure) {
      onOobEnrollmentFailure();
    } else {
      returnToEntry(`${OobRoutes.ACTIVATION_STEPS}_0`);
    }
  };

  const end = () => {
    if (!navigation.isFocused()) {
      return;
    }
    trackClick.oobEndEnrollment();
    if (onOobEnrollmentSuccess) {
      onOobEnrollmentSuccess();
    } else {
      navigation.navigate(homeNavigationPayload.name, homeNavigationPayload.params);
    }
  };

  return (
    <Page forceInset={BETWEEN_THE_BARS}>
      <SharedStatusBar kind="connected" />
      <ProgressSteps paddingHorizontal={16} isSmallDevice={isSmallDevice}>
        <FillDevice onCancel={cancel} />
        <FillSecretCode
          onCancel={cancel}
          onChangePhoneNumber={() => navigation.navigate(OobRoutes.CHANGE_PHONE_NUMBER)}
        />
        <ActivatePass onEnd={end} />
      </ProgressSteps>
    </Page>
  );
};
