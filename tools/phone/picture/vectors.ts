// Draws icons and charts, the views of react-native-svg.
import type { Props, View } from '../types';
import { colour, element } from './svg';

/** A colour as react-native-svg sends it: a number, or an object whose `type` is 1 for a gradient. */
type Brush = number | { type: number; payload?: number; brushRef?: string } | undefined;

interface VectorProps extends Props {
  /** Names of the props that are set here. All others are inherited. */
  propList?: string[];
  matrix?: number[];
  /** Offset and colour of each stop, alternately. */
  gradient?: number[];
  fill?: Brush;
  stroke?: Brush;
  fillOpacity?: number;
  strokeOpacity?: number;
  strokeWidth?: number | string;
  strokeLinecap?: number;
  strokeLinejoin?: number;
  strokeDasharray?: (number | string)[] | null;
  strokeDashoffset?: number;
  fillRule?: number;
}

/**
 * A shape takes these from the groups around it unless its propList names them. Opacity and matrix
 * aren't among them: they are written on the element itself and so affect its whole group already.
 */
const INHERITED = [
  'fill',
  'stroke',
  'strokeWidth',
  'strokeLinecap',
  'strokeLinejoin',
  'fillOpacity',
  'strokeOpacity',
  'strokeDasharray',
  'strokeDashoffset',
  'fillRule',
];
/**
 * The SVG element for each view, followed by the props that are copied to it as measures.
 */
const SHAPES: Record<string, string[]> = {
  RNSVGPath: ['path', 'd'],
  RNSVGCircle: ['circle', 'cx', 'cy', 'r'],
  RNSVGRect: ['rect', 'x', 'y', 'width', 'height', 'rx', 'ry'],
  RNSVGLine: ['line', 'x1', 'y1', 'x2', 'y2'],
  RNSVGEllipse: ['ellipse', 'cx', 'cy', 'rx', 'ry'],
};

const text = (value: unknown) => (value == null ? undefined : String(value));

/**
 * Anything that is neither a number nor an object, such as null, ends up as "none". The opacity is
 * multiplied with the alpha that the colour already has.
 */
function brush(value: Brush, opacity?: number) {
  if (typeof value !== 'object' || !value) return colour(value, opacity);
  return value.type === 1 ? `url(#${value.brushRef})` : colour(value.payload, opacity);
}

function gradient({ name, gradient: steps = [], x1, y1, x2, y2 }: VectorProps) {
  const stops: string[] = [];
  // Steps come in pairs: [0, red, 1, blue] gives a stop at 0 and one at 1.
  for (let i = 0; i < steps.length; i += 2)
    stops.push(element('stop', { offset: steps[i], 'stop-color': colour(steps[i + 1]) }));
  const line = { x1: text(x1), y1: text(y1), x2: text(x2), y2: text(y2) };
  return element('linearGradient', { id: text(name), ...line }, ...stops);
}

const lookOf = (style: VectorProps) => ({
  fill: 'fill' in style ? brush(style.fill, style.fillOpacity) : 'black',
  stroke: brush(style.stroke, style.strokeOpacity),
  'stroke-width': style.strokeWidth ?? 1,
  'stroke-linecap': ['butt', 'round', 'square'][style.strokeLinecap ?? 0],
  'stroke-linejoin': ['miter', 'round', 'bevel'][style.strokeLinejoin ?? 0],
  'stroke-dasharray': style.strokeDasharray?.join(' ') || 'none',
  'stroke-dashoffset': style.strokeDashoffset ?? 0,
  'fill-rule': style.fillRule === 0 ? 'evenodd' : 'nonzero',
});

export function vector({ name, props: given, children }: View, above: VectorProps = {}): string {
  const props: VectorProps = given;
  const set = INHERITED.filter((field) => props.propList?.includes(field));
  // Values set here replace those from above, and the result goes on to the children. If a group
  // sets stroke and strokeWidth and its path sets only stroke, the path keeps the group's
  // strokeWidth.
  const style = { ...above, ...Object.fromEntries(set.map((field) => [field, props[field]])) };
  const inside = () => children.map((child) => vector(child, style));
  if (name === 'RNSVGDefs') return element('defs', {}, ...inside());
  if (name === 'RNSVGLinearGradient') return gradient(props);
  const place = { transform: props.matrix && `matrix(${props.matrix.join(' ')})`, opacity: props.opacity };
  const [shape, ...fields] = SHAPES[name] ?? [];
  // Names that aren't in SHAPES become plain groups, so their children are still drawn, with the
  // inherited style. A group doesn't write that style itself; the shapes do.
  if (!shape) return element('g', place, ...inside());
  // A measure that is missing is written as 0.
  const measures = Object.fromEntries(fields.map((field) => [field, text(props[field] ?? 0)]));
  return element(shape, { ...place, ...lookOf(style), ...measures });
}
