import { createSizing, FRAMES } from './sizing';

/** Sizes for the older design frame: most screens and the typography. */
const unit = createSizing(FRAMES.older);

export default unit.sizing;
export const {
  rw,
  rh,
  rf,
  scwidth,
  scheight,
  calcWidthFromPercentage,
  calcHeightFromPercentage,
  convertPercentageToDP,
  responsiveOnWidthScale,
  responsiveOnHeightScale,
} = unit;
