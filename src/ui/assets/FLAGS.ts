import type { ImageRequireSource } from 'react-native';

const pictures = {
  saudi: require('../../../assets/flags/saudi.webp'),
  egypt: require('../../../assets/flags/egypt.webp'),
  english: require('../../../assets/flags/english.webp'),
};

/** The flags that stand for languages. */
export const FLAGS = pictures as Record<keyof typeof pictures, ImageRequireSource>;
