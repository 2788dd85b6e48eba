/*
 * Draws the hub's sections as accordions with a grid of tiles and, where a section has them, text
 * links below it. The list reads the saved open states once and hands each section its own by id;
 * turning an accordion saves the new state and tracks it. A press on a tile or link calls the
 * item's own `onPress` with `navigate`, so the destinations belong to the section data and the
 * tracking is added here.
 */
import { useNavigation } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import { AnimatedAccordion, GridLinks, Link, Wrapper } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { AnalyticsService } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import type { Navigation } from '@/shared/navigation/routes';
import { DelayedReviveZone } from '@/web/adverts/DelayedReviveZone';
import { PriAppVersion } from './PriAppVersion';
import type { ExternalLink, HubSection, SectionLink } from './sections';
import { saveAccordionState, useShowSavedUserAccordionConfig } from './sectionStates';

export const OthersSections = ({ sections }: { sections: readonly HubSection[] }) => {
  const states = useShowSavedUserAccordionConfig();
  return sections.map((section) => (
    <OthersSection key={section.id} section={section} isOpen={states[section.id]} />
  ));
};

/**
 * A section with no saved state gets undefined here and starts open. A saved false stays false,
 * because a default value replaces only undefined.
 */
const OthersSection = ({ section, isOpen = true }: { section: HubSection; isOpen?: boolean }) => {
  const { id, title, links, headReviveBanner, externalLinks = [] } = section;
  const { navigate } = useNavigation<Navigation>();

  const turn = (isOpened: boolean) => {
    saveAccordionState({ itemId: id, isOpened });
    trackClickHere('OthersAccordionSection', {
      section: customSlugify(title),
      statut: isOpened ? 'ouverture' : 'fermeture',
      wrapperStatut: isOpened ? 'wrapper_open' : 'wrapper_close',
    });
  };
  const openTile = ({ texts, onPress }: SectionLink) => {
    // Read before `onPress`, which can open another screen.
    const pressedOn = ReactNavigationHelper.getCurrentRoute()?.name;
    // Opens the destination before the click is tracked. The tracking isn't awaited, so it can't
    // hold up the navigation.
    onPress({ navigate });
    void AnalyticsService.trackClick('OthersLinkPress', pressedOn, {
      libelleItem: customSlugify(texts.title),
      section: customSlugify(title),
    });
  };
  // A text link brings its own event name. It is tracked before `onPress`, which can change the
  // screen.
  const openLink = ({ clickEventName, onPress }: ExternalLink) => {
    trackClickHere(clickEventName);
    onPress({ navigate });
  };

  return (
    <AnimatedAccordion title={title} isOpen={isOpen} onPress={turn}>
      {headReviveBanner && <DelayedReviveZone reviveZoneName={headReviveBanner} />}
      <GridLinks links={links} onItemPress={openTile} />
      {id === 'section5' && (
        <Wrapper marginVertical={24}>
          <PriAppVersion />
        </Wrapper>
      )}
      {externalLinks.map((link) => (
        <Wrapper key={link.name} centered marginVertical={8}>
          <Link accessibilityRole="link" centered onPress={() => openLink(link)}>
            {link.name}
          </Link>
        </Wrapper>
      ))}
    </AnimatedAccordion>
  );
};
