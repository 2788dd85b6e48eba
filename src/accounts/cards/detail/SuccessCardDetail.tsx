/*
 * Lays out the page of one card and holds the handlers that its parts call when pressed. A press
 * usually takes two steps: it is reported together with the card type, then a web page, a document
 * or a panel opens. The parts get the card and callbacks, so navigation and reporting stay here. A
 * card that must first be activated gets a short layout with the payment buttons and the
 * activation alerts; otherwise the ceilings, options and documents follow. Remote settings decide
 * on several of these parts, and MobX's observer wraps the whole component.
 */
import { customSlugify } from '@zq/analytics';
import {
  CardActionChoiceDrawer,
  LineSeparator,
  Modal,
  VirtualCardItem,
  cardSheetPanel,
  useModalContext,
} from '@zq/components';
import { documentHeaders, fetchAndOpenPdfFile, isIOS, isPdfFile } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { AnalyticsService, Screens, type ClickKey } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { openPanel } from '@/shared/presence/openPanel';
import { useTask } from '@/shared/presence/useTask';
import { remoteConfig } from '@/shared/remote-config';
import { ReviveZone } from '@/web/adverts/ReviveZone';
import { WebViewPaths } from '@/web/webview/WebViewPaths';
import { CREDIT_OPTION, type CardPress, type OptionEntry } from '../actions';
import { getUrlVirtualCard } from '../addresses';
import type { UsefulLink } from '../documents';
import type { Card } from '../model';
import { addressOf, openCardPage, openOppositionPage } from '../openCardPage';
import type { PendingPass } from '../services';
import { AlertPin } from './AlertPin';
import { CardApplePayButton } from './CardApplePayButton';
import { CardCeilings } from './CardCeilings';
import { CardDetailMore } from './CardDetailMore';
import { CardDetailOptions, type Information } from './CardDetailOptions';
import { CardEnrolmentApple } from './CardEnrolmentApple';
import { CardHeaderMain, CardHeaderMainAccount, CardHeaderSub } from './CardHeader';
import { CardZQPayButton } from './CardZQPayButton';
import { UsefulLinks } from './UsefulLinks';
import { useIsApplePayEligible } from './useIsApplePayEligible';
import {
  GERER_MES_OPTIONS,
  OPPOSITION_WEBVIEW_TITLE,
  getCardDetailMoreAnalytics,
  getUsefulLinksAnalytics,
} from './wording';

type Props = {
  card: Card;
  onBackPress?: () => void;
  pendingApplePassInfo: readonly PendingPass[];
  onAccountPress: (card: Card) => void;
};

/** Page of a card, with everything that the customer can do with it. */
export const SuccessCardDetail = observer(
  ({ card, onBackPress, pendingApplePassInfo, onAccountPress }: Props) => {
    const { closeModal } = useModalContext();
    const { aliasCarte, idPrestation, eligibilites } = card;
    const typeCarte = customSlugify(card.typeCarte.id);
    // The task hands isWanted to the download, which receives it along with the address and the
    // headers.
    const [openPdf] = useTask((isWanted, address: string) =>
      fetchAndOpenPdfFile(address, documentHeaders(), undefined, isWanted),
    );
    // Accepts undefined so that callers can pass the result of a lookup directly: a press without
    // a known name is left out of the reports, and the rest of its handler still runs.
    const track = (click?: ClickKey) => click && trackClickHere(click, { typeCarte });

    // An entry with a title is reported under the name found for that title, and one without a
    // title under its own id. A title that isn't in the table gives undefined, so nothing is
    // reported, but the page still opens.
    const openEntry = ({ id, title, link }: CardPress) => {
      track(title ? getCardDetailMoreAnalytics(title) : (id as ClickKey));
      if (link) {
        openCardPage(link);
      }
    };

    // Serves both directions: locking and unlocking open the same page, and only the reported
    // click differs.
    const lock = (click: ClickKey) => {
      track(click);
      openCardPage(WebViewPaths.verrouillerCarte(card));
    };

    const oppose = () => {
      track('FaireOpposition');
      openOppositionPage(WebViewPaths.oppositionCarte(card), OPPOSITION_WEBVIEW_TITLE);
    };

    /**
     * Opens the page on which the customer blocks the card. If the card is in use, first offers to lock it
     * instead, because they may only have mislaid it.
     */
    const askForOpposition = () => {
      // Offering a lock makes sense only for a card that is activated and not yet locked. In the
      // other cases the drawer is skipped and the opposition page opens at once.
      if (!card.activee || card.verrouillee) {
        oppose();
        return;
      }
      // Wraps an action so that the drawer is told to close before the action opens its page. The
      // closing isn't awaited, so the action runs within the same press.
      const closeThen = (act: () => void) => () => {
        void closeModal();
        act();
      };
      openPanel({
        uniqueID: 'PRI_CardActionChoiceDrawer',
        contentProps: cardSheetPanel,
        modalChildren: (
          <CardActionChoiceDrawer
            onClose={() => void closeModal()}
            onLockPress={closeThen(() => lock('VerrouillerCarte'))}
            onBlockPress={closeThen(oppose)}
          />
        ),
      });
    };

    // Reports know two names here: CREDIT_OPTION has its own, and any other id falls under the
    // second. An option without a link is reported but opens nothing.
    const openOption = ({ id, linkOnPress }: OptionEntry) => {
      track(id === CREDIT_OPTION ? 'EnSavoirPlusOptionCredit' : 'DecouvrirOptionECarte');
      if (linkOnPress) {
        openCardPage(linkOnPress);
      }
    };

    // Shared by the ceilings and the options. The id goes only to the screen report, to tell which
    // explanation was opened; the customer sees infoOnPress.
    const explain = ({ id, infoOnPress }: Information) => {
      void AnalyticsService.trackScreen(Screens.PopinInformationsOptionCarte, { typeCarte, option: id });
      Modal.show({
        uniqueID: 'PRI_SuccessCardDetail',
        modalKind: 'info',
        modalProps: { isVisible: true },
        modalChildren: infoOnPress,
        contentProps: { primaryButton: { text: 'Fermer' } },
      });
    };

    const openDocument = ({ label, link }: UsefulLink) => {
      track(getUsefulLinksAnalytics(label));
      // A PDF is fetched and opened as a file, while any other address opens as a card page. An
      // entry without a link matches neither branch.
      if (link && isPdfFile(link.url)) {
        void openPdf(addressOf(link));
      } else if (link) {
        openCardPage(link);
      }
    };

    const tokens = eligibilites?.enrolement?.tokens ?? [];
    // Keeps the pending passes that belong to this card. With tokens a and b, and passes for b and
    // c, only the pass for b stays. A card without enrolment tokens keeps none, so the enrolment
    // part isn't drawn.
    const passes = pendingApplePassInfo.filter((pass) => tokens.includes(pass.deviceAccountIdentifier));
    const isApplePayEligible = useIsApplePayEligible(card);
    // Both conditions are needed: with the remote setting off, a card that isn't activated gets
    // the full layout.
    const mustBeActivated = remoteConfig.getBoolean('activation_carte_enabled') && !card.activee;
    // The setting, the eligibility and the option on the card must all agree. Comparing with true
    // makes missing eligibilites or options count as no.
    const hasVirtualCard =
      remoteConfig.getBoolean('virtual_card_enabled') &&
      eligibilites?.options?.eligibleECarteBleue === true &&
      card.options?.ecarteBleue === true;

    const enrolment = passes.length > 0 && (
      <CardEnrolmentApple card={card} pendingApplePassInfo={passes} onPress={openCardPage} />
    );
    // Both layouts place this element, but at different heights. At most one button shows, because
    // the eligibility hook only gives true on iOS and the other button is excluded there.
    const payments = (
      <>
        {isApplePayEligible && <CardApplePayButton />}
        {!isIOS && remoteConfig.getBoolean('card_zq_pay_button_enabled') && <CardZQPayButton />}
      </>
    );

    return (
      <>
        <CardHeaderMain onBackPress={onBackPress}>
          <CardHeaderMainAccount card={card} onAccountPress={onAccountPress} />
        </CardHeaderMain>
        <CardHeaderSub
          card={card}
          onPressOpposition={askForOpposition}
          onPressVerrouiller={() => lock('DeverrouillerCarte')}
          onPressCardParam={openEntry}
          onEventTrack={track}
        />
        <ReviveZone reviveZoneName="PRI_nouvelle_Appli_DetailCarte" marginVertical />
        {mustBeActivated ? (
          <>
            {payments}
            {enrolment}
            <AlertPin card={card} typeAlert="activation-carte" onPressPin={openEntry} />
            <AlertPin card={card} typeAlert="activation-carte-pin" onPressPin={openEntry} />
          </>
        ) : (
          <>
            {enrolment}
            {hasVirtualCard && <VirtualCardItem onPress={() => openCardPage(getUrlVirtualCard(card))} />}
            <AlertPin card={card} onPressPin={openEntry} />
            {payments}
            <CardCeilings
              card={card}
              onPressInfo={explain}
              onPressIncrease={() => {
                // The address needs both values, so if either is missing the press is neither
                // reported nor followed by a page.
                if (aliasCarte && idPrestation) {
                  track('AugmenterPlafondDePaiementMensuel');
                  openCardPage(
                    WebViewPaths.increasePaymentCeiling(hasNewCeilingPage(), aliasCarte, idPrestation),
                  );
                }
              }}
              onPressWithdrawalLimit={() => {
                track('ModifierPlafondDeRetrait');
                openCardPage(WebViewPaths.editWithdrawalLimit(hasNewCeilingPage(), aliasCarte, idPrestation));
              }}
            />
            <CardDetailOptions
              card={card}
              title={GERER_MES_OPTIONS}
              onPressOption={openOption}
              onPressInfo={explain}
            />
            <CardDetailMore card={card} onPressCardParam={openEntry} />
            <LineSeparator style={styles.separator} />
            <UsefulLinks card={card} onPressUsefulLink={openDocument} />
          </>
        )}
      </>
    );
  },
);

/**
 * A function rather than a constant, so the setting is read at each press and not once when the
 * module loads.
 */
const hasNewCeilingPage = () => remoteConfig.getBoolean('new_decp_decr_enabled');

const styles = StyleSheet.create({ separator: { marginBottom: 16 } });
