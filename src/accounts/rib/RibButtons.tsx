import { Button, ButtonLabel, Wrapper } from '@zq/components';
import { ENV, documentHeaders, fetchAndOpenPdfFile } from '@zq/core';
import { shareText } from '@zq/platform';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { useTask } from '@/shared/presence/useTask';
import { WebViewPaths } from '@/web/webview/WebViewPaths';
import { RIB_TITLE, sharedTextOf, type Rib } from './ribTexts';

type Props = { rib: Rib; idTechnique: string };

/** Take the details out of the application. */
export const RibButtons = ({ rib, idTechnique }: Props) => {
  const share = () => {
    trackClickHere('ShareRIB');
    // Whether the customer shares it is their business.
    shareText({ title: RIB_TITLE, message: sharedTextOf(rib) }).catch(() => {});
  };
  // Over the details of the next account, it would be taken for theirs.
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
  <Wrapper marginHorizontal={64} kind="regular">
    <Button {...props} kind="primary-outline" stretch accessibilityLabel={label}>
      <ButtonLabel>{label}</ButtonLabel>
    </Button>
  </Wrapper>
);
