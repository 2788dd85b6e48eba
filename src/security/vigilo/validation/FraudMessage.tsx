/*
 * Lets the customer report a refused operation as a fraud, and shows how far the report has got.
 * `report` goes from 'none' to 'sending', then to 'taken' after an OK, or back to 'none' with an
 * error message. Once it is 'taken', the link is gone, so the report can't be sent again.
 */
import { useAnalyticsContext } from '@zq/analytics';
import { Link, Paragraph, SpokenParagraph, Wrapper } from '@zq/components';
import { OobSDKWrapper, OobSdkReturnCode } from '@zq/oob-sdk';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useErrorModal } from '../useErrorModal';
import { answerOf } from '../useSdkAnswer';
import { AutoHeightWebview } from './AutoHeightWebview';
import type { ContextBlocks } from './contextBlocks';

type Props = { contextId: string; templateHTML?: ContextBlocks };

/** Message after a refusal. The customer can report here that the operation was not their own. */
export const FraudMessage = ({ contextId, templateHTML }: Props) => {
  // 'sending' disables the link, so that a second tap doesn't send a second report.
  const [report, setReport] = useState<'none' | 'sending' | 'taken'>('none');
  const showError = useErrorModal();
  const { trackClick } = useAnalyticsContext();

  const notifyFraud = async () => {
    setReport('sending');
    // `answerOf` turns a call that throws into an error code, so `report` doesn't stay at
    // 'sending' and the customer can try again.
    const { sdkReturnCode } = await answerOf(OobSDKWrapper.notifyOOB('FRAUD', contextId));
    if (sdkReturnCode === OobSdkReturnCode.OK) {
      setReport('taken');
      trackClick.oobNotifyFraud();
    } else {
      setReport('none');
      showError({ errorCode: sdkReturnCode });
    }
  };

  // Both texts of the bank are optional: without `SIGNALE` the confirmation stands alone, and
  // without `ANNULE` a fixed question takes its place.
  return report === 'taken' ? (
    <Wrapper marginVertical style={styles.block}>
      <SpokenParagraph kind="caption" kindColor="valid" centered>
        {"L'information a bien été prise en compte par nos services"}
      </SpokenParagraph>
      {templateHTML?.SIGNALE && (
        <AutoHeightWebview html={templateHTML.SIGNALE} title="Vos prochaines étapes" />
      )}
    </Wrapper>
  ) : (
    <Wrapper marginVertical style={styles.block}>
      {templateHTML?.ANNULE ? (
        <AutoHeightWebview html={templateHTML.ANNULE} title="Opération refusée" />
      ) : (
        <Paragraph kind="caption" centered>
          Vous pensez avoir été victime d&apos;une tentative frauduleuse ?
        </Paragraph>
      )}
      <Link
        kind="caption"
        kindColor="alert"
        centered
        accessibilityRole="button"
        disabled={report === 'sending'}
        onPress={() => void notifyFraud()}
      >
        Signalez la transaction
      </Link>
    </Wrapper>
  );
};

const styles = StyleSheet.create({ block: { alignItems: 'center', gap: 8 } });
