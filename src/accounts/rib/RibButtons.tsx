import { Button, ButtonLabel, Wrapper } from '@zq/components';
import { ENV, documentHeaders, fetchAndOpenPdfFile } from '@zq/core';
import { shareText } from '@zq/platform';
import { useState } from 'react';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { WebViewPaths } from '@/web/webview/WebViewPaths';
import { RIB_TITLE, sharedTextOf, type Rib } from './ribTexts';

type Props = { rib: Rib; idTechnique: string };

/** Take the details out of the application. */
export const RibButtons = ({ rib, idTechnique }: Props) => {
  const [isDownloading, setIsDownloading] = useState(false);

  const share = () => {
    trackClickHere('ShareRIB');
    // Whether the customer shares it is their business.
    shareText({ title: RIB_TITLE, message: sharedTextOf(rib) }).catch(() => {});
  };
  const download = async () => {
    trackClickHere('DownloadRIB');
    setIsDownloading(true);
    await fetchAndOpenPdfFile(ENV.zqSiteBaseUrl + WebViewPaths.downloadRIB(idTechnique), documentHeaders());
    setIsDownloading(false);
  };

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
