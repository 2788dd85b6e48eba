import { registerRootComponent } from 'expo';

import { loadFonts } from '../src';
import { Gallery } from './Gallery';

void loadFonts();
registerRootComponent(Gallery);
