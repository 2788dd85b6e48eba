/*
 * Splits a list of accounts into sections by the customer's role and draws a row for each account.
 * The spacing is worked out on the whole list first, then the rows are grouped.
 */
import { Title, Wrapper } from '@zq/components';
import { useMemo } from 'react';
import { getSectionListDataGroupBy } from '../getSectionListDataGroupBy';
import type { Prestation } from '../prestation';
import { addCustomRenderingInfoForPrestations, getRoleLabel } from '../prestationRules';
import { AccountRow } from './AccountRow';

type Props = { prestations: readonly Prestation[]; trackClick?: () => void };

/** Accounts grouped by the customer's role. The customer's own accounts have no title. */
export const AccountSections = ({ prestations, trackClick }: Props) => {
  // Grouping runs again only when the array itself is replaced, so the list must not be changed in
  // place.
  const sections = useMemo(() => groupByRole(prestations), [prestations]);
  return sections.map(({ key, data }) => (
    <Wrapper key={key}>
      {key !== '' && (
        <Wrapper marginHorizontal marginVertical={8}>
          <Title kind="semi">{key}</Title>
        </Wrapper>
      )}
      {data.map((prestation, index) => (
        <AccountRow key={prestation.id ?? index} prestation={prestation} trackClick={trackClick} />
      ))}
    </Wrapper>
  ));
};

/**
 * An empty key marks the customer's own accounts, and `AccountSections` omits the title for it.
 * Other roles use their label as both key and title.
 */
export const groupByRole = (prestations: readonly Prestation[]) =>
  getSectionListDataGroupBy(addCustomRenderingInfoForPrestations(prestations), ({ groupeRoleDTO }) =>
    groupeRoleDTO === 'TITULAIRE' ? '' : getRoleLabel(groupeRoleDTO),
  );
