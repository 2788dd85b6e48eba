/*
 * Lays changes that depend on the planned transfer over the tiles from `getTypeOfTransfer`, then
 * drops those that aren't displayed. For the instant and permanent types the description also
 * decides availability: a text other than the default one disables the tile.
 */
import { LabelTypeTransfer } from '../rules/types';
import { DefaultMsgVignette, getTypeOfTransfer, type TypeTile } from '../rules/typeTiles';
import { isSpecificType } from '../store/transferType';
import {
  manageMessageVignetteDeferred,
  manageMessageVignetteIP,
  manageMessageVignetteOrdinary,
  manageMessageVignettePermanent,
  type PlannedTransfer,
} from './tileMessages';

const { CLASSIC, INSTANT, DEFERRED, PERMANENT } = LabelTypeTransfer;

/** Returns the tiles for the types of transfer. Each describes its type, or says why it isn't available. */
export const toTransferTiles = (
  transfer: PlannedTransfer,
  presses: Record<TypeTile['type'], () => void>,
): TypeTile[] => {
  const { terms, beneficiary, type } = transfer;
  // Used twice below, as the description and in the comparison with the default text. A reworded
  // default must therefore stay the same constant in both places, or the tile is disabled.
  const instant = manageMessageVignetteIP(transfer);
  const permanent = manageMessageVignettePermanent(transfer);
  const changes: Record<TypeTile['type'], Partial<TypeTile>> = {
    [CLASSIC]: {
      label: beneficiary?.indicateurICB ? CLASSIC : 'Virement immédiat',
      description: manageMessageVignetteOrdinary(transfer),
      disabled: !terms.sctIsAuthorized,
    },
    [INSTANT]: {
      description: instant,
      disabled: instant !== DefaultMsgVignette.INSTANT_DESCRPTION_TRANSFER,
      displayed: beneficiary?.indicateurICB === true,
    },
    [DEFERRED]: {
      description: manageMessageVignetteDeferred(transfer),
      disabled: isSpecificType(type) || !terms.sctIsAuthorized,
    },
    [PERMANENT]: {
      description: permanent,
      disabled: permanent !== DefaultMsgVignette.PERMANENT_DESCRIPTION_TRANSFER,
    },
  };
  // The order of the spreads matters: `changes` wins over the tile's own fields, and a field that
  // it leaves out, such as `displayed` for DEFERRED, keeps the tile's value.
  return getTypeOfTransfer()
    .map((tile) => ({ ...tile, ...changes[tile.type], onPress: presses[tile.type] }))
    .filter(({ displayed }) => displayed);
};
