import { device } from '../../../platform/device';
import { direction } from '../../../platform/direction';

/** On Android, Arabic users see the last one first, as in earlier versions. */
export const inOrder = <Item>(items: Item[]): Item[] =>
  device.platform === 'android' && direction.isRightToLeft() ? [...items].reverse() : items;
