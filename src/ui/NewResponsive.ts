import { device } from '../platform/device';
import { createSizing, FRAMES } from './sizing';

/** Sizes for the newer design frame: newer screens, button styles and the switch. */
const unit = createSizing(FRAMES.newer);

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

export const isTablet = (): boolean => device.isTablet;
