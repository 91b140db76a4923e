import type { ImageRequireSource } from 'react-native';

const pictures = {
  gestureUp: require('../../../assets/animations/gestureUp.webp'),
  gestureLeft: require('../../../assets/animations/gestureLeft.webp'),
  gestureRight: require('../../../assets/animations/gestureRight.webp'),
  gesturePress: require('../../../assets/animations/gesturePress.webp'),
  motion: require('../../../assets/animations/motion.webp'),
  stars: require('../../../assets/animations/stars.webp'),
  unfinishedWorkout: require('../../../assets/animations/unfinishedWorkout.webp'),
};

/** Animated pictures. The files are WebP, not GIF. */
export const GIF = pictures as Record<keyof typeof pictures, ImageRequireSource>;
