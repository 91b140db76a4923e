/*
 * Draws the small arrow at the end of a row, light grey by default, with the theme's `reverse`
 * style.
 */
import { use } from 'react';
import { Responsive, ThemeContext } from '../../../ui';
import { SVG } from '../../../ui/assets';

const SIZE = Responsive.rw(20);

export const RowChevron = ({ color = '#b3b3b3' }: { color?: string }) => (
  <SVG.MetricWidgetChevronRightSVG
    width={SIZE}
    height={SIZE}
    fill={color}
    style={use(ThemeContext).common.reverse}
  />
);
