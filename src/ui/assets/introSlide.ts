import { settings } from '../../api/settings';
import { getLang } from '../../helpers/texts';

/** A slide of the intro: it comes from the built-in content host, in the language of the moment. */
export const introSlide = (slide: 2 | 3 | 5) => (): string =>
  `${settings.content}assets/intro/v4/${getLang()}/slide-${slide}.png`;
