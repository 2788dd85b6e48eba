/*
 * Draws one account of a list inside a shadow frame. With a technical id, `ZqAccount` looks the
 * account up in the shared list and so follows its changes. Without one there is nothing to look
 * up, so the row draws the given account directly and handles the press itself.
 */
import { useNavigation } from '@react-navigation/native';
import { ShadowWrapper } from '@zq/components';
import type { Navigation } from '@/shared/navigation/routes';
import { navigateToAccountDetails } from '../accountNavigation';
import type { Prestation } from '../prestation';
import type { PrestationSpacing } from '../prestationRules';
import { Account } from './Account';
import { ZqAccount, toAccountProps } from './ZqAccount';

type Props = { prestation: Prestation & PrestationSpacing; trackClick?: () => void };

/** Row in a list of accounts. */
export const AccountRow = ({ prestation, trackClick }: Props) => {
  const navigation = useNavigation<Navigation>();
  // The spacing goes to the frame, not to the tile inside, which would otherwise add a second gap.
  const { idTechnique, typePrestation, kind = 'medium' } = prestation;
  return (
    <ShadowWrapper kind={kind} marginHorizontal>
      {idTechnique ? (
        <ZqAccount idTechnique={idTechnique} typePrestation={typePrestation} trackClick={trackClick} />
      ) : (
        <Account
          {...toAccountProps(prestation)}
          typePrestation={typePrestation}
          onPress={() => {
            trackClick?.();
            navigateToAccountDetails(prestation, navigation);
          }}
        />
      )}
    </ShadowWrapper>
  );
};
