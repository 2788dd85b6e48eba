/*
 * Builds the headers of two pages: one for an operation and one for an aggregate. Both share the
 * same frame with a back button and choose their picture through `pictogramOf`. They differ in
 * where the data come from: the first looks the operation up in the store by its id and follows
 * its changes, while the second shows what it is given.
 */
import { FloatingIconHeader, HeaderBackButton, HeaderTitleWithIcon } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { getCardImage } from '@/accounts/cards/getCardImage';
import type { Carte } from '@/accounts/prestation';
import { handleNavigationBackPress } from '@/shared/navigation/header';
import type { Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import type { Operation } from '../models';
import { getOperationIcon } from '../operationRules';
import type { SourceOperation } from '../records';
import { useOperationDetails } from './useOperationDetails';

type HeaderProps = { navigation: Pick<Navigation, 'canGoBack' | 'goBack' | 'navigate'> };
type IconStyle = Pick<ComponentProps<typeof HeaderTitleWithIcon>, 'iconStyle'>;
/**
 * Only the id is passed, because the title reads the operation from the store.
 */
type OfOperation = IconStyle & { idOpe?: string; carte?: Carte };
/**
 * The aggregate comes as an object, so this header needs no lookup.
 */
type OfAggregate = IconStyle & { operation?: Operation; operationType?: SourceOperation; carte?: Carte };

/** Header with the icon of an operation's category, and a mark if the operation is ticked. */
export const OperationHeader = ({ navigation, ...operation }: HeaderProps & OfOperation) => (
  <Header navigation={navigation}>
    <OperationHeaderTitle {...operation} />
  </Header>
);

/**
 * Header with the picture of the card whose purchases an aggregate contains, or else with the icon of its
 * category.
 */
export const DetailAgregationOpeHeader = ({ navigation, ...aggregate }: HeaderProps & OfAggregate) => (
  <Header navigation={navigation}>
    <DetailAgregationOpeHeaderTitle {...aggregate} />
  </Header>
);

/**
 * Frame of both headers. It builds the back button from the same navigation object that it hands
 * to the floating header.
 */
const Header = ({
  navigation,
  children,
}: HeaderProps & Pick<ComponentProps<typeof FloatingIconHeader>, 'children'>) => (
  <FloatingIconHeader
    navigation={navigation}
    headerLeft={() => <HeaderBackButton onPress={handleNavigationBackPress(navigation)} />}
  >
    {children}
  </FloatingIconHeader>
);

/**
 * Must be an observer: the tick and the loading state come from the stores and can change while
 * the header is shown.
 */
const OperationHeaderTitle = observer(({ idOpe, carte, iconStyle }: OfOperation) => {
  const { operationDetailsStore } = useStores();
  const details = useOperationDetails(idOpe);
  // Without a value, for instance while the list loads, both names are undefined. The title is
  // then still drawn, without the mark.
  const { operation, operationType } = RemoteData.getValue(details) ?? {};
  return (
    <HeaderTitleWithIcon
      iconSource={pictogramOf(operation, operationType, carte)}
      iconStyle={iconStyle}
      loading={operationDetailsStore.categoryUpdateStatus === 'loading'}
      displayIconBadge={!!operation?.tagged}
      iconBadge="input-valid"
    />
  );
});

/**
 * Has neither a mark nor a loading state, and reads no store, so it needs no observer.
 */
const DetailAgregationOpeHeaderTitle = ({ operation, operationType, carte, iconStyle }: OfAggregate) => (
  <HeaderTitleWithIcon iconSource={pictogramOf(operation, operationType, carte)} iconStyle={iconStyle} />
);

/**
 * A card takes precedence over the category, even if an operation is given too. Without a card,
 * the operation may still be undefined, and `getOperationIcon` receives it like that.
 */
const pictogramOf = (operation?: Operation, operationType?: SourceOperation | null, carte?: Carte) =>
  carte
    ? getCardImage(carte.regroupementProduits, carte.carteHlvDataDTO?.idHlv)
    : getOperationIcon(operation, operationType);
