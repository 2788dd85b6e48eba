import { Button, ButtonLabel, Wrapper, useIsTextEnlarged } from '@zq/components';
import { ENV, documentHeaders, fetchAndOpenPdfFile } from '@zq/core';
import { shareText } from '@zq/platform';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { useTask } from '@/shared/presence/useTask';
import { WebViewPaths } from '@/web/webview/WebViewPaths';
import { RIB_TITLE, sharedTextOf, type Rib } from './ribTexts';

type Props = { rib: Rib; idTechnique: string };

/** Buttons that share or download the bank details. */
export const RibButtons = ({ rib, idTechnique }: Props) => {
  const share = () => {
    trackClickHere('ShareRIB');
    // Sharing can fail, but the customer sees that by themselves.
    shareText({ title: RIB_TITLE, message: sharedTextOf(rib) }).catch(() => {});
  };
  // `isWanted` keeps the document closed if the customer has left. Over another account, it would look like
  // the details of that account.
  const [download, isDownloading] = useTask(async (isWanted) => {
    trackClickHere('DownloadRIB');
    const address = ENV.zqSiteBaseUrl + WebViewPaths.downloadRIB(idTechnique);
    await fetchAndOpenPdfFile(address, documentHeaders(), undefined, isWanted);
  });

  return (
    <>
      <ActionButton label="Partager votre RIB" onPress={share} />
      <ActionButton label="Télécharger votre RIB" loading={isDownloading} onPress={() => void download()} />
    </>
  );
};

type ActionProps = { label: string; loading?: boolean; onPress: () => void };

const ActionButton = ({ label, ...props }: ActionProps) => (
  <Wrapper marginHorizontal={useIsTextEnlarged() ? 24 : 64} kind="regular">
    <Button {...props} kind="primary-outline" stretch accessibilityLabel={label}>
      <ButtonLabel>{label}</ButtonLabel>
    </Button>
  </Wrapper>
);
