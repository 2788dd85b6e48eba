import { Page, SharedStatusBar } from '@zq/components';
import { RemoteData } from '@zq/core';
import type { ScreenProps } from '@/shared/navigation/routes';
import { HubScreen } from '../hub/HubScreen';
import { CenteredContainer } from '../layout';
import { Loader } from '../Loader';
import { useVigiloActivation } from '../useVigiloActivation';
import { ActivationScreen } from './ActivationScreen';
import { useActivationStart } from './useActivationStart';

/** The one door to all that the phone does as authenticator, and to its activation. */
export const EntryScreen = (props: ScreenProps<'OOBSDK/ENTRY'>) => {
  const activation = useVigiloActivation();
  // It goes on while the customer signs in above this screen, and while the screen reads anew what the phone is.
  const start = useActivationStart(props);

  return (
    <Page forceInset={UNDER_THE_HEADER}>
      <SharedStatusBar kind="connected" />
      <CenteredContainer style={styles.whole}>
        {!RemoteData.isSuccess(activation) && <Loader />}
        {RemoteData.isSuccess(activation) && activation.value && <HubScreen />}
        {RemoteData.isSuccess(activation) && !activation.value && <ActivationScreen {...start} />}
      </CenteredContainer>
    </Page>
  );
};

const UNDER_THE_HEADER = { top: 'never', bottom: 'always' } as const;

const styles = { whole: { flex: 1 } } as const;
