// Places the phone's views with the layout engine that React Native itself uses.
import { Direction, Display, Edge, Errata, loadYoga, MeasureMode, type Node } from 'yoga-layout/load';
import { measuresOf } from './fonts';
import { isField, isHidden, isLeaf, isSpinner, isSwitch, isText } from './kinds';
import { dress } from './styles';
import type { Edges, Screen, View } from './types';
import { linesOf } from './words';

const SWITCH = { width: 47, height: 27 };
const SPINNER = { width: 36, height: 36 };
const FIELD_WIDTH = 100;

let loading: ReturnType<typeof loadYoga> | undefined;

interface Hooks {
  /** How far a view is scrolled. */
  shiftOf(view: View): [number, number];
  onPlaced(view: View): void;
}

/** Resolves with a function that lays out the views and sets the `box` of each. */
export async function loadLayout({ width, height, scale, isRTL }: Screen, { shiftOf, onPlaced }: Hooks) {
  loading ??= loadYoga();
  const yoga = await loading;
  const config = yoga.Config.create();
  config.setErrata(Errata.None);
  config.setPointScaleFactor(scale);
  const onPixel = (value: number) => Math.ceil(value * scale) / scale;

  function measure(node: Node, view: View) {
    if (isText(view))
      node.setMeasureFunc((most, mode) => {
        const isFree = mode === MeasureMode.Undefined;
        const { lines } = linesOf(view, isFree ? Number.POSITIVE_INFINITY : most);
        const wide = onPixel(Math.max(0, ...lines.map((line) => line.width)));
        const high = onPixel(lines.reduce((sum, line) => sum + line.height, 0));
        return { width: isFree ? wide : Math.min(wide, most), height: high };
      });
    else if (isField(view))
      node.setMeasureFunc((most, mode) => ({
        width: mode === MeasureMode.Undefined ? FIELD_WIDTH : most,
        height: measuresOf(view.props).height,
      }));
    else if (isSwitch(view)) node.setMeasureFunc(() => SWITCH);
    else if (isSpinner(view) && !view.props.width) node.setMeasureFunc(() => SPINNER);
  }

  const nodes = new Map<View, Node>();
  function build(view: View): Node {
    const node = yoga.Node.createWithConfig(config);
    nodes.set(view, node);
    dress(node, view.props);
    if (isHidden(view)) node.setDisplay(Display.None);
    measure(node, view);
    if (!isLeaf(view))
      for (const [index, child] of view.children.entries()) node.insertChild(build(child), index);
    return node;
  }

  function place(view: View, x: number, y: number) {
    const node = nodes.get(view)!;
    const { left, top, width: wide, height: high } = node.getComputedLayout();
    const each = (of: (edge: Edge) => number): Edges => [
      of(Edge.Left),
      of(Edge.Top),
      of(Edge.Right),
      of(Edge.Bottom),
    ];
    view.box = {
      left,
      top,
      width: wide,
      height: high,
      x: x + left,
      y: y + top,
      border: each((edge) => node.getComputedBorder(edge)),
      inner: each((edge) => node.getComputedBorder(edge) + node.getComputedPadding(edge)),
    };
    onPlaced(view);
    if (isLeaf(view)) return;
    for (const child of view.children) place(child, x + left, y + top);
    // How far a view is scrolled depends on the size of its content, which is known only now. So the content is placed
    // again.
    const [dx, dy] = shiftOf(view);
    if (dx || dy) for (const child of view.children) place(child, x + left - dx, y + top - dy);
  }

  return (views: View[]) => {
    const screen = yoga.Node.createWithConfig(config);
    screen.setWidth(width);
    screen.setHeight(height);
    for (const [index, view] of views.entries()) screen.insertChild(build(view), index);
    screen.calculateLayout(width, height, isRTL ? Direction.RTL : Direction.LTR);
    for (const view of views) place(view, 0, 0);
    screen.freeRecursive();
    nodes.clear();
  };
}
