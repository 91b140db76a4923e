import { direction } from '../../platform/direction';

/** Chooses the sample text for the current writing direction. */
export const sample = <Text>(arabic: Text, english: Text): Text =>
  direction.isRightToLeft() ? arabic : english;
