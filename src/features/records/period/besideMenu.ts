import { NewResponsive } from '../../../ui';

/** Keeps a screen's title clear of the period menu, which is much wider than the back button. */
export const besideMenu = { marginEnd: NewResponsive.rw(88), fontSize: 15 };
