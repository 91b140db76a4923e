import { device } from '../../../platform/device';
import { direction } from '../../../platform/direction';

/** Arabic readers with Android meet the last one first, as they always have. */
export const inOrder = <Item>(items: Item[]): Item[] =>
  device.platform === 'android' && direction.isRightToLeft() ? [...items].reverse() : items;
