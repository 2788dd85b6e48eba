import { BETWEEN_THE_BARS, Page, SharedStatusBar } from '@zq/components';
import { RemoteData } from '@zq/core';
import type { ScreenProps } from '@/shared/navigation/routes';
import { HubScreen } from '../hub/HubScreen';
import { CenteredContainer } from '../layout';
import { Loader } from '../Loader';
import { useVigiloActivation } from '../useVigiloActivation';
import { ActivationScreen } from './ActivationScreen';
import { useActivationStart } from './useActivationStart';

/**
 * Start page of the authenticator. It shows the functions of an activated phone, or
 * else offers the activation.
 */
export const EntryScreen = (props: ScreenProps<'OOBSDK/ENTRY'>) => {
  const activation = useVigiloActivation();
  // Called here and not in `ActivationScreen`, because that one unmounts while a sign-in ends and the
  // activation is read again.
  const start = useActivationStart(props);

  return (
    <Page forceInset={BETWEEN_THE_BARS}>
      <SharedStatusBar kind="connected" />
      <CenteredContainer style={styles.whole}>
        {!RemoteData.isSuccess(activation) && <Loader />}
        {RemoteData.isSuccess(activation) && activation.value && <HubScreen />}
        {RemoteData.isSuccess(activation) && !activation.value && <ActivationScreen {...start} />}
      </CenteredContainer>
    </Page>
  );
};

const styles = { whole: { flex: 1 } } as const;
