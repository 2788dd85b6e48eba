/*
 * Shows the shared list of help links by section, and adds tiles that depend on the section, the
 * consent, the remote configuration and the environment. Every press follows the same order: track
 * the click, dismiss the sheet, then open the target. The sheet and the full screen both use this
 * content, so the handlers dismiss without asking where they are shown.
 */
import { useNavigation } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import { GridLinks, Link, Title, Wrapper, dismissSheet } from '@zq/components';
import { ENV, ReactNavigationHelper, storage } from '@zq/core';
import {
  HELP_AND_URGENCY_LINKS,
  PageSectionsEnum,
  TilesTitle,
  type HelpLink,
} from '@/menu/others/helpAndUrgencyLinks';
import { PriAppVersion } from '@/menu/others/PriAppVersion';
import { Clicks } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { CmpRoutes } from '@/shared/navigation/packageRoutes';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { remoteConfig } from '@/shared/remote-config';
import { LinkTile } from './LinkTile';
import { TesterTiles } from './TesterTiles';

/**
 * Read once, when the module loads. Any name other than these two shows the tester tiles, so
 * another environment meant for customers has to be listed here.
 */
const hasTesterTiles = !['production', 'preproduction'].includes(ENV.ENV);

/**
 * Links that customers need in a hurry, signed in or not. They appear in a sheet, which each press closes, or
 * on a screen.
 */
export const HelpUrgencyModalContent = ({
  userHasAcceptedAnalyticsPrivacy,
}: {
  /**
   * Also false while the answer is still pending, so the tile for reporting a problem can appear
   * after the rest.
   */
  userHasAcceptedAnalyticsPrivacy: boolean;
}) => {
  // The links of the list receive this `navigate` as an argument. The tiles below use
  // `ReactNavigationHelper` instead, which lets their handlers live outside the component.
  const { navigate } = useNavigation<Navigation>();

  // Dismisses before `onPress`, so that the sheet doesn't stay over the page that the link opens.
  const openLink = ({ texts, onPress }: HelpLink) => {
    trackButton(texts.title);
    dismissSheet();
    onPress({ navigate });
  };

  return (
    <Wrapper marginVertical style={{ flexGrow: 1 }}>
      {HELP_AND_URGENCY_LINKS.map(({ id, title, links }) => (
        <Wrapper key={id} kind="medium">
          <Wrapper marginHorizontal>
            <Title kind="semi">{title}</Title>
          </Wrapper>
          <GridLinks kind="rectangle" maxItemsPerRow={2} links={links} onItemPress={openLink} />
          {id === PageSectionsEnum.LEGAL_INFOS && <LegalTiles />}
        </Wrapper>
      ))}
      {userHasAcceptedAnalyticsPrivacy && (
        <Wrapper marginHorizontal style={{ marginTop: 16 }}>
          <LinkTile icon="ico_report_problem" title={TilesTitle.REPORT_PROBLEM} onPress={reportProblem} />
        </Wrapper>
      )}
      {hasTesterTiles && <TesterTiles />}
      <Wrapper kind="huge" style={{ flexGrow: 1, marginTop: 24 }}>
        <PriAppVersion />
      </Wrapper>
    </Wrapper>
  );
};

/**
 * Shown under the links of the legal section. The flag is read at each render and nothing here
 * subscribes to it, so a changed configuration appears with the next render.
 */
const LegalTiles = () => (
  <Wrapper marginHorizontal style={{ marginTop: 16, gap: 16 }}>
    {remoteConfig.getBoolean('help_and_urgency_link_contest_reclamation') && (
      <LinkTile icon="ico_contest" title={TilesTitle.CONTEST_OR_RECLAMATION} onPress={contest} />
    )}
    <LinkTile
      icon="ico_external_link"
      title={TilesTitle.TERMINATED_PRODUCT_OR_SERVICE}
      onPress={terminateProduct}
    />
    <Wrapper marginVertical centered>
      <Link kind="regular" centered onPress={openCookieSettings}>
        {COOKIE_SETTINGS}
      </Link>
    </Wrapper>
  </Wrapper>
);

/**
 * Serves as both the label and the tracked title, so the two can't drift apart. It may stand below
 * the components because they read it when they render, after the module has loaded.
 */
const COOKIE_SETTINGS = 'Paramétrer mes cookies';

/**
 * Links of the list, the problem report and the cookie settings share one click name and differ by
 * this label. The two legal tiles have click names of their own and send no label.
 */
const trackButton = (title: string) =>
  trackClickHere(Clicks.ModalAideEtUrgenceButton, { labelButton: customSlugify(title) });

const contest = () => {
  trackClickHere(Clicks.HelpAndUrgencyLinkContestOrReclamation);
  dismissSheet();
  ReactNavigationHelper.navigate(Routes.ContestOrReclamationFromFirstAccess);
};

const terminateProduct = () => {
  trackClickHere(Clicks.HelpAndUrgencyLinkResiliationPrestation);
  dismissSheet();
  ReactNavigationHelper.navigate(Routes.ResiliationPrestationFromFirstAccess);
};

const reportProblem = () => {
  trackButton(TilesTitle.REPORT_PROBLEM);
  dismissSheet();
  // Undefined before the first sign-in. The page then uses its own default.
  const idStat = storage.User.getItem('idStat') ?? undefined;
  ReactNavigationHelper.navigate(Routes.ReportFeedback, { idStat });
};

const openCookieSettings = () => {
  trackButton(COOKIE_SETTINGS);
  dismissSheet();
  ReactNavigationHelper.navigate(CmpRoutes.PARAMETERS);
};
