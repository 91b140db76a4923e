import { settings } from '../../api/settings';
import { getLang } from '../../helpers/texts';

/** The address of an intro slide on the built-in content host. A function, since the language may change. */
export const introSlide = (slide: 2 | 3 | 5) => (): string =>
  `${settings.content}assets/intro/v4/${getLang()}/slide-${slide}.png`;
