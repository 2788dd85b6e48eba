/*
 * Lays out a scrolling page with a header that holds the logout button, and two grids of links,
 * the second under its own title. Both grids report a press through the same `onLinkPress`, so the
 * parent decides what a link does.
 */
import { GridLinks, HeaderCommon, StyledReverseScrollView, Title, Wrapper } from '@zq/components';
import { LogoutButton } from '@/security/authentication/logout/LogoutButton';
import type { HubEntry } from '../rules/hubEntries';

type Props = {
  onLinkPress: (link: HubEntry) => void;
  typesVirements: readonly HubEntry[];
  suiviBeneficiaires: readonly HubEntry[];
};

export const TabSection = ({ onLinkPress, typesVirements, suiviBeneficiaires }: Props) => (
  <StyledReverseScrollView showsVerticalScrollIndicator={false}>
    <HeaderCommon title="Virements">
      <LogoutButton />
    </HeaderCommon>
    <GridLinks links={typesVirements} onItemPress={onLinkPress} />
    <Wrapper marginHorizontal>
      <Title kind="secondary">Suivi et Bénéficiaires</Title>
    </Wrapper>
    <GridLinks links={suiviBeneficiaires} onItemPress={onLinkPress} />
  </StyledReverseScrollView>
);
