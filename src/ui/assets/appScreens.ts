import type { ImageRequireSource } from 'react-native';

/**
 * The picture of the first screen, in a file of its own: importing `IMAGES` would load more than the whole screen
 * needs.
 */
export const appScreens: ImageRequireSource = require('../../../public/appScreens.webp');
