import { NewResponsive } from '../../../ui';

/** Keeps a page's title clear of the period menu, which is much wider than the way back. */
export const besideMenu = { marginEnd: NewResponsive.rw(88), fontSize: 15 };
