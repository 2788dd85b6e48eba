/*
 * Builds the tile shadow in the form each platform needs: one CSS value on the web, separate
 * properties and `elevation` elsewhere.
 */
import { Platform, type ViewStyle } from 'react-native';
import { lightTheme } from '../theme';

/**
 * Used as a colour despite its name, so `shadowOpacity: 1` keeps the colour's own strength.
 */
const color = lightTheme.components.common.tile.shadowOpacity;

/** The soft shadow of every tile. */
export const shadow: ViewStyle = Platform.select({
  web: { boxShadow: `0px 4px 4px ${color}` },
  default: {
    shadowColor: color,
    shadowOffset: { width: 0, height: 4 },
    shadowRadius: 4,
    shadowOpacity: 1,
    elevation: 4,
  },
});
