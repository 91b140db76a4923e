import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { Canvas, type Shape } from './Canvas';
import { type Drawing, firstDrawings, type IconKey, sourceOf } from './drawings';
import { useOtherDrawings } from './otherDrawings';

export type IconProps = Omit<SvgProps, 'viewBox' | 'children' | 'fill' | 'stroke'> & {
  fill?: string;
  stroke?: string;
};
export type IconComponent = ComponentType<IconProps>;

const DARK = '#333132';
const EMPTY: Drawing = { layers: [] };
const isPaint = (colour?: string) => Boolean(colour) && colour !== 'none' && colour !== 'transparent';

/**
 * Draws the icon of one key. Callers also pass `fill` for outlined icons, so lines are coloured by `stroke` or else
 * `fill`, and solid shapes by `fill` or else `stroke`.
 */
export function Icon({
  icon,
  fill,
  stroke,
  strokeWidth,
  width,
  height,
  ...others
}: IconProps & { icon: IconKey }) {
  const [name, ownColour = DARK] = sourceOf(icon);
  const otherDrawings = useOtherDrawings(!(name in firstDrawings));
  const { box: [w, h] = [24, 24], layers } = firstDrawings[name] ?? otherDrawings?.[name] ?? EMPTY;
  const solidColour = [fill, stroke].find(isPaint) ?? ownColour;
  const lineColour = [stroke, fill].find(isPaint) ?? ownColour;
  const shapes = layers.map(({ d, line, colour, opacity, evenOdd }): Shape => {
    if (!line) return { d, fill: colour ?? solidColour, opacity, ...(evenOdd && { fillRule: 'evenodd' }) };
    return {
      d,
      fill: 'none',
      stroke: colour ?? lineColour,
      strokeWidth: (strokeWidth as number | undefined) ?? line,
      strokeLinecap: 'round',
      strokeLinejoin: 'round',
      opacity,
    };
  });
  return (
    <Canvas {...others} width={width ?? w} height={height ?? h} viewBox={`0 0 ${w} ${h}`} shapes={shapes} />
  );
}
