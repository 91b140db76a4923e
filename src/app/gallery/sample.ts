import { direction } from '../../platform/direction';

/** What the gallery writes into components: the words of its direction. */
export const sample = <Text>(arabic: Text, english: Text): Text =>
  direction.isRightToLeft() ? arabic : english;
