import { observer } from 'mobx-react-lite';
import { WeroAccountTile } from '../components/WeroAccountTile';
import { weroBadge } from '../weroLogo';
import { listProxies, titleOf, type WeroContact } from './contact';
import type { ContactLookups } from './ContactLookups';

type Props = {
  contact: WeroContact;
  lookups: ContactLookups;
  isRequest: boolean;
  /** True while the customer waits for an answer about this contact. */
  isAwaited: boolean;
  /** True while the customer waits for an answer about another contact. */
  isDisabled: boolean;
  onPress: (contact: WeroContact) => void;
};

/**
 * Row of a contact. As an observer of its own, it renders again only if its contact changes. There can be
 * thousands of rows.
 */
export const WeroContactTile = observer(
  ({ contact, lookups, isRequest, isAwaited, isDisabled, onPress }: Props) => {
    const known = lookups.complete(contact);
    const proxies = known.contactNimbra ? [] : listProxies(known, isRequest).map(({ proxy }) => proxy);
    const isReachable = Boolean(isRequest ? known.contactCanBePayer : known.contactAttainable);
    return (
      <WeroAccountTile
        title={titleOf(known)}
        subtitle={proxies.join(', ')}
        iconLeft={known.thumbnailPath ? { uri: known.thumbnailPath } : undefined}
        iconRight={isReachable ? weroBadge : undefined}
        reachable={isReachable}
        isLoading={isAwaited || lookups.isUnderWay(contact)}
        loaderKind={isAwaited ? 'circular' : 'skeleton'}
        isDisabled={isDisabled}
        onPress={() => onPress(contact)}
      />
    );
  },
);
