import { Image } from 'react-native';
import type { TextKey } from '../../../i18n';
import { IMAGES } from '../../../ui/assets/IMAGES';
import type { PictureSource } from '../../../ui/basics';

export interface Slide {
  id: number;
  blackText: TextKey;
  subText: TextKey;
  /** A function, because downloaded pictures contain text: their URL depends on the language. */
  image: () => PictureSource;
}

// Browsers have to download the first picture too. That starts when this file loads, while the splash screen still
// shows.
const { uri } = IMAGES.IntroV2ImageSlide1 as { uri?: string };
if (uri) Image.prefetch(uri).catch(() => undefined);

export const slides: Slide[] = [
  {
    id: 1,
    blackText: 'Intro.slidesV2.1.blackText',
    subText: 'Intro.slidesV2.1.subText',
    image: () => IMAGES.IntroV2ImageSlide1,
  },
  {
    id: 2,
    blackText: 'Intro.slidesV2.2.blackText',
    subText: 'Intro.slidesV2.2.subText',
    image: () => ({ uri: IMAGES.IntroV2ImageSlide2() }),
  },
  {
    id: 3,
    blackText: 'Intro.slidesV2.3.blackText',
    subText: 'Intro.slidesV2.3.subText',
    image: () => ({ uri: IMAGES.IntroV2ImageSlide3() }),
  },
  {
    id: 5,
    blackText: 'Intro.slidesV2.5.blackText',
    subText: 'Intro.slidesV2.5.subText',
    image: () => ({ uri: IMAGES.IntroV2ImageSlide5() }),
  },
];
