import type { ImageRequireSource } from 'react-native';

/** The picture of the first screen, on its own: the map of all pictures weighs more than the screen. */
export const appScreens: ImageRequireSource = require('../../../public/appScreens.webp');
