/*
 * Starts the gallery, replacing the font scale before the root component is registered and
 * rendered.
 */
import { registerRootComponent } from 'expo';
import { loadFonts } from '../src';
import { asked } from './address';
import { enlargeText } from './enlargeText';
import { Gallery } from './Gallery';

if (asked('text')) {
  enlargeText(Number(asked('text')));
}
void loadFonts();
registerRootComponent(Gallery);
