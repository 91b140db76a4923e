// Draws a view and its children as SVG.
import {
  addressOf,
  inDrawingOrder,
  isDrawing,
  isField,
  isLeaf,
  isScroller,
  isSpinner,
  isSwitch,
  isText,
} from '../kinds';
import type { Box, Platform, Props, View } from '../types';
import { runsOf } from '../words';
import { borders, cornersOf, movement, outline } from './frames';
import { fieldText, letters } from './letters';
import { colour, type Definitions, element, GREY } from './svg';
import { vector } from './vectors';

/**
 * Turns a tree of views into one string of nested SVG groups. The function that createDrawing
 * returns reaches the children through content, which calls it again, so a child is placed
 * relative to its parent and takes over its reading direction unless it sets its own. What the
 * views themselves don't hold, such as animated styles, scroll distance, typed text and loaded
 * pictures, comes from a Sight. Gradients, filters and clip paths gather in the shared definitions
 * along the way, so those must be written out after the last view is drawn.
 */
export interface Sight {
  platform: Platform;
  /** The animated styles of a view. */
  stylesOf(tag: number): Props;
  /** How far a view is scrolled. */
  shiftOf(view: View): [number, number];
  /** The text in a field. */
  textIn(view: View): string;
  /** A loaded picture as data URL; undefined if it couldn't be loaded. */
  photo(address: string): string | undefined;
}

const MISSING = 'rgba(255,0,255,0.25)';
const VIDEO = 'rgba(40,60,80,0.8)';
const SHADOW = 'rgba(0,0,0,0.1)';

interface GradientProps extends Props {
  colors?: number[];
  locations?: number[];
  startPoint?: [number, number];
  endPoint?: [number, number];
}

function gradient({ colors = [], locations, startPoint, endPoint }: GradientProps, definitions: Definitions) {
  // Points are fractions of the filled shape, so the same numbers fit a box of any size. By
  // default the gradient runs straight down the middle.
  const [[x1, y1], [x2, y2]] = [startPoint ?? [0.5, 0], endPoint ?? [0.5, 1]];
  // Without locations the stops are spread evenly: three colours get the offsets 0, 0.5 and 1.
  const stops = colors.map((one, place) =>
    element('stop', { offset: locations?.[place] ?? place / (colors.length - 1), 'stop-color': colour(one) }),
  );
  return definitions.add('linearGradient', { x1, y1, x2, y2 }, ...stops);
}

/** Fills the shapes of a picture with one colour. */
const tint = (value: unknown, definitions: Definitions) =>
  definitions.add(
    'filter',
    {},
    element('feFlood', { 'flood-color': colour(value) }),
    element('feComposite', { in2: 'SourceAlpha', operator: 'in' }),
  );

function picture(
  address: string,
  props: Props,
  { width, height }: Box,
  sight: Sight,
  definitions: Definitions,
) {
  const href = sight.photo(address);
  if (!href) return element('rect', { width, height, fill: MISSING });
  const fits: Record<string, string> = {
    contain: 'xMidYMid meet',
    'scale-down': 'xMidYMid meet',
    fill: 'none',
  };
  // contentFit wins over resizeMode. A value that isn't listed, or none at all, fills the box and
  // cuts off what sticks out.
  const preserveAspectRatio = fits[String(props.contentFit ?? props.resizeMode)] ?? 'xMidYMid slice';
  const filter = props.tintColor == null ? undefined : tint(props.tintColor, definitions);
  return element('image', { href, width, height, preserveAspectRatio, filter });
}

function drawing({ props, children }: View, { width, height }: Box) {
  const { minX, minY, vbWidth, vbHeight, align, meetOrSlice } = props;
  // Without a vbWidth, or with 0, there is no viewBox, and the shapes are measured in the units of
  // the box itself.
  const frame = vbWidth
    ? {
        viewBox: [minX, minY, vbWidth, vbHeight].join(' '),
        preserveAspectRatio: align === 'none' ? 'none' : `${align} ${meetOrSlice === 1 ? 'slice' : 'meet'}`,
      }
    : {};
  return element('svg', { width, height, ...frame }, ...children.map((child) => vector(child)));
}

function toggle(props: Props, { width, height }: Box, isRTL: boolean) {
  const isOn = Boolean(props.on ?? props.value);
  const track = isOn ? (props.trackColorForTrue ?? props.onTintColor) : props.trackColorForFalse;
  // The knob sits at the right end when on, and right to left swaps the ends. In a switch 51 wide
  // that is on, its centre is at 39, or at 12 from right to left.
  const cx = isOn !== isRTL ? width - 12 : 12;
  return (
    element('rect', { y: 4, width, height: height - 8, rx: 10, fill: colour(track ?? GREY) }) +
    element('circle', { cx, cy: height / 2, r: 11, fill: 'white', stroke: '#ccc' })
  );
}

/**
 * The dash is shorter than the circle at usual sizes, which leaves the ring open: at a width of 36
 * the radius is 14 and the way round about 88, so a dash of 72 leaves a gap of 16.
 */
const spinner = ({ width, height }: Box) =>
  element('circle', {
    cx: width / 2,
    cy: height / 2,
    r: Math.max(2, width / 2 - 4),
    fill: 'none',
    stroke: '#ff6d38',
    'stroke-width': 3,
    'stroke-dasharray': `${width * 2} ${width}`,
  });

export function createDrawing(sight: Sight, definitions: Definitions) {
  function ground({ name }: View, props: Props, box: Box, corners: number[]) {
    const shape = outline(0, 0, box, corners);
    // Later fills cover earlier ones. The shadow comes first and is the same outline moved down by
    // 1, so under an opaque background just its lower rim shows.
    const fills: [number, string][] = [];
    if (props.elevation || props.boxShadow) fills.push([1, SHADOW]);
    if (typeof props.backgroundColor === 'number') fills.push([0, colour(props.backgroundColor)]);
    if (props.colors && /Gradient/.test(name)) fills.push([0, gradient(props, definitions)]);
    return fills
      .map(([y, fill]) => element('path', { d: y ? outline(0, y, box, corners) : shape, fill }))
      .join('');
  }

  function content(view: View, props: Props, box: Box, isRTL: boolean) {
    const { width, height } = box;
    const address = addressOf(view);
    let inside = address ? picture(address, props, box, sight, definitions) : '';
    if (/Video/.test(view.name)) inside += element('rect', { width, height, fill: VIDEO });
    if (isDrawing(view)) inside += drawing(view, box);
    if (isText(view) && runsOf(view).length) inside += letters(view, box, isRTL, sight.platform);
    if (isField(view)) inside += fieldText(view, box, sight.textIn(view));
    if (isSwitch(view)) inside += toggle(props, box, isRTL);
    if (isSpinner(view)) inside += spinner(box);
    // A leaf ends here, so its children aren't drawn as views of their own.
    if (isLeaf(view)) return inside;
    // Scrolling down by 100 moves the children up by 100, hence the minus signs. The clip path is
    // put around this group in draw, so it stays in place while the content moves.
    const [dx, dy] = sight.shiftOf(view);
    const children = inDrawingOrder(view.children).map((child) => draw(child, isRTL));
    return inside + element('g', { transform: `translate(${-dx} ${-dy})` }, ...children);
  }

  function draw(view: View, isRightToLeft: boolean): string {
    const { name, box } = view;
    // Animated styles come last in order to win over the props that the view was given.
    const props = { ...view.props, ...sight.stylesOf(view.tag) };
    // A view without a box or with opacity 0 disappears together with its children. An opacity of
    // undefined passes, and its attribute is left out.
    if (!box || props.opacity === 0) return '';
    const isRTL = props.direction ? props.direction === 'rtl' : isRightToLeft;
    const corners = cornersOf(props, box, isRTL);
    let inside = content(view, props, box, isRTL);
    // A picture is also clipped if at least one corner is round, as the image element itself is a
    // plain rectangle.
    const isClipped =
      /hidden|scroll/.test(props.overflow ?? '') ||
      isScroller(view) ||
      name === 'RNSScreen' ||
      (addressOf(view) && corners.some(Boolean));
    if (isClipped) {
      const shape = element('path', { d: outline(0, 0, box, corners) });
      inside = element('g', { 'clip-path': definitions.add('clipPath', {}, shape) }, inside);
    }
    const border = borders(box, props, corners, isRTL);
    const place = {
      transform: `translate(${box.left} ${box.top})${movement(props.transform, box)}`,
      opacity: props.opacity,
    };
    // A leaf has its border on top of its content, whereas children of other views may cover the
    // border. Neither border nor ground is inside the clipped group.
    const parts = isLeaf(view) ? [inside, border] : [border, inside];
    return element('g', place, ground(view, props, box, corners), ...parts);
  }
  return draw;
}
