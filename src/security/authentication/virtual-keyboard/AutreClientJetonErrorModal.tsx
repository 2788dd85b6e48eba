import { Paragraph, Wrapper, useModalContext } from '@zq/components';
import { ENV, openLinkInExternalBrowser } from '@zq/core';
import { useEffect } from 'react';
import { AnalyticsService, Clicks, Screens } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';

const ORIGIN = 'cl500_medium=app&cl500_campaign=popin_app_deja_personnalisee_autre_id_client';

/** Message if the phone already belongs to another customer number. It links to the web site. */
export const AutreClientJetonErrorModal = ({ onClose }: { onClose: () => void }) => {
  const { closeModal } = useModalContext();

  useEffect(() => {
    void AnalyticsService.trackScreen(Screens.AutreClientJetonError);
  }, []);

  const openWebsite = () => {
    trackClickHere(Clicks.LinkToWebSite);
    void openLinkInExternalBrowser(`${ENV.zqWebsiteBaseUrl}/particuliers?${ORIGIN}`);
    closeModal();
    onClose();
  };

  return (
    <>
      <Wrapper kind="regular">
        <Paragraph centered>
          {"L'application a déjà été personnalisée avec un autre Code Client. Pour visualiser d'autres comptes " +
            '(sous mandat ou représentation) avec ce Code Client, contactez votre conseiller.'}
        </Paragraph>
      </Wrapper>
      <Paragraph centered>
        Pour vous connecter avec un autre Code Client, rendez-vous sur le site{' '}
        <Paragraph underLine accessibilityRole="link" onPress={openWebsite}>
          {hostOf(ENV.zqWebsiteBaseUrl)}
        </Paragraph>
      </Paragraph>
    </>
  );
};

const hostOf = (url: string) => url.replace(/^https?:\/\//i, '').replace(/\/.*$/, '');
