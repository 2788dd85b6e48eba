/*
 * Groups the rows of reviveList by page and draws a section for each group. Every row asks the
 * advert SDK for its own zone and shows the banner, or a short text if there is no advert.
 */
import { Page, Paragraph, StyledReverseSectionList, Title, Wrapper } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { getSectionListDataGroupBy, type Section } from '@/accounts/getSectionListDataGroupBy';
import { ReviveBanner } from '@/web/adverts/banners/ReviveBanner';
import { reviveSdk } from '@/web/adverts/reviveSdk';
import { reviveList, type ReviveRow } from './reviveList';

/** Developers' list of all places for adverts, each with its current advert. */
export const ReviveListTest = () => (
  <Page>
    <StyledReverseSectionList<ReviveRow, Section<ReviveRow>>
      sections={sections}
      keyExtractor={({ idZone }) => idZone}
      renderSectionHeader={({ section }) => (
        <Wrapper marginHorizontal marginVertical>
          <Title kind="primary">{section.key}</Title>
        </Wrapper>
      )}
      renderItem={({ item }) => <Zone {...item} />}
      ListFooterComponent={<Wrapper kind="ultra" />}
      stickySectionHeadersEnabled={false}
      bounces={false}
      showsVerticalScrollIndicator={false}
    />
  </Page>
);

/**
 * A component of its own because useRevive is a hook, which mustn't be called straight from the
 * list's renderItem. As an observer it can also redraw alone when its advert changes.
 */
const Zone = observer(({ idZone }: ReviveRow) => {
  const [ad] = reviveSdk.useRevive(idZone);
  return (
    <Wrapper kind="regular">
      <Wrapper kind="small" marginHorizontal>
        <Title kind="semi">{idZone}</Title>
      </Wrapper>
      {ad ? (
        <ReviveBanner reviveAd={ad} closable={false} />
      ) : (
        <Wrapper marginHorizontal>
          <Paragraph>Pas de données</Paragraph>
        </Wrapper>
      )}
    </Wrapper>
  );
});

/**
 * Worked out once when the module loads, which is enough because reviveList is constant.
 */
const sections = getSectionListDataGroupBy(reviveList, ({ page }) => page);
