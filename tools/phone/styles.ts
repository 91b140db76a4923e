// Hands a view's style to the layout engine.
import {
  Align,
  Direction,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load';
import type { Props } from './types';

type Length = number | 'auto' | `${number}%` | undefined;
/**
 * For the engine's setters that are given no `auto` here: minimum and maximum sizes, gaps,
 * paddings and insets.
 */
type PlainLength = Exclude<Length, 'auto'>;

/**
 * The keys are what remains of a style's name once its kind is taken off: `marginInlineStart`
 * leaves InlineStart, and plain `margin` leaves the empty key, which means all edges.
 */
const EDGES: Record<string, Edge> = {
  '': Edge.All,
  Left: Edge.Left,
  Right: Edge.Right,
  Top: Edge.Top,
  Bottom: Edge.Bottom,
  Start: Edge.Start,
  End: Edge.End,
  Horizontal: Edge.Horizontal,
  Vertical: Edge.Vertical,
  Inline: Edge.Horizontal,
  Block: Edge.Vertical,
  InlineStart: Edge.Start,
  InlineEnd: Edge.End,
  BlockStart: Edge.Top,
  BlockEnd: Edge.Bottom,
};

const isPercentage = (value: unknown): value is `${number}%` => /^-?[\d.]+%$/.test(String(value));
/**
 * Numbers, `auto` and percentages such as "12.5%" pass unchanged. Any other text, "12px" for one,
 * becomes undefined.
 */
const lengthOf = (value: unknown): Length =>
  typeof value === 'number' || value === 'auto' || isPercentage(value) ? value : undefined;
const plain = (value: unknown): PlainLength => {
  const length = lengthOf(value);
  return length === 'auto' ? undefined : length;
};
const capital = (name: string) => name[0].toUpperCase() + name.slice(1);

/** Finds the engine's constant for a value: FlexStart for "flex-start". */
function named<Choice>(table: Record<string, unknown>, value: unknown): Choice {
  // Each part between hyphens gets a capital: "space-between" becomes SpaceBetween.
  const name = String(value).split('-').map(capital).join('');
  // A misspelt or unsupported value stops the layout with an error that names it, where a lookup
  // alone would pass undefined on to the engine.
  if (!(name in table)) throw new Error(`The layout engine knows no ${value}`);
  return table[name] as Choice;
}

/**
 * Styles that map to one setter, by name. `dress` looks here first, and leaves names that aren't
 * here to `setEdge`.
 */
const SET: Record<string, (node: Node, value: unknown) => void> = {
  flex: (node, value) => node.setFlex(Number(value)),
  flexGrow: (node, value) => node.setFlexGrow(Number(value)),
  flexShrink: (node, value) => node.setFlexShrink(Number(value)),
  flexBasis: (node, value) => node.setFlexBasis(lengthOf(value)),
  aspectRatio: (node, value) => node.setAspectRatio(Number(value)),
  width: (node, value) => node.setWidth(lengthOf(value)),
  height: (node, value) => node.setHeight(lengthOf(value)),
  minWidth: (node, value) => node.setMinWidth(plain(value)),
  minHeight: (node, value) => node.setMinHeight(plain(value)),
  maxWidth: (node, value) => node.setMaxWidth(plain(value)),
  maxHeight: (node, value) => node.setMaxHeight(plain(value)),
  flexDirection: (node, value) => node.setFlexDirection(named(FlexDirection, value)),
  // `nowrap` has no hyphen, so `named` would look for Nowrap and throw, as the engine spells it
  // NoWrap.
  flexWrap: (node, value) => node.setFlexWrap(value === 'nowrap' ? Wrap.NoWrap : named(Wrap, value)),
  alignItems: (node, value) => node.setAlignItems(named(Align, value)),
  alignSelf: (node, value) => node.setAlignSelf(named(Align, value)),
  alignContent: (node, value) => node.setAlignContent(named(Align, value)),
  justifyContent: (node, value) => node.setJustifyContent(named(Justify, value)),
  position: (node, value) => node.setPositionType(named(PositionType, value)),
  display: (node, value) => node.setDisplay(value === 'none' ? Display.None : Display.Flex),
  overflow: (node, value) => node.setOverflow(named(Overflow, value)),
  direction: (node, value) =>
    node.setDirection(value === 'rtl' ? Direction.RTL : value === 'ltr' ? Direction.LTR : Direction.Inherit),
  gap: (node, value) => void node.setGap(Gutter.All, plain(value)),
  rowGap: (node, value) => void node.setGap(Gutter.Row, plain(value)),
  columnGap: (node, value) => void node.setGap(Gutter.Column, plain(value)),
};

/**
 * While measuring, React Native's copy of the engine respects a view's minimum and maximum size. The published engine
 * only uses the plain size there, which makes the surrounding view too small.
 */
function sizeWithin(props: Props, name: 'width' | 'height') {
  const [size, least, most] = [props[name], props[`min${capital(name)}`], props[`max${capital(name)}`]];
  // Percentages, `auto` and missing sizes can't be compared with the limits here, so they stay as
  // they are.
  if (typeof size !== 'number') return size;
  // The maximum is applied before the minimum, so the minimum wins if they conflict: a width of
  // 300 with at most 200 and at least 250 becomes 200, then 250.
  const capped = typeof most === 'number' ? Math.min(size, most) : size;
  return typeof least === 'number' ? Math.max(capped, least) : capped;
}

function setEdge(node: Node, name: string, value: unknown) {
  // Splits `paddingTop` into padding and Top. A bare `left` gets the same three-part shape by
  // hand, as inset and Left, so both take one path below. Other names leave `kind` and `edge`
  // undefined.
  const [, kind, edge] =
    /^(margin|padding|inset)(.*)$/.exec(name) ??
    (/^(top|bottom|left|right|start|end)$/.test(name) ? [name, 'inset', capital(name)] : []);
  // `borderTopWidth` gives Top and `borderWidth` gives the empty key. That key is falsy but valid,
  // hence the comparison with undefined below.
  const [, border] = /^border(.*)Width$/.exec(name) ?? [];
  if (border !== undefined && border in EDGES) node.setBorder(EDGES[border], Number(value));
  // Styles without a meaning for layout, such as colours, end here silently. The empty edge of
  // plain `margin` must get through, so this too compares with undefined.
  if (edge === undefined || !(edge in EDGES)) return;
  if (kind === 'margin') node.setMargin(EDGES[edge], lengthOf(value));
  if (kind === 'padding') node.setPadding(EDGES[edge], plain(value));
  if (kind === 'inset') node.setPosition(EDGES[edge], plain(value));
}

export function dress(node: Node, given: Props) {
  // The limited sizes replace the given ones. A view without a width gets an undefined one here,
  // which the loop skips.
  const props = { ...given, width: sizeWithin(given, 'width'), height: sizeWithin(given, 'height') };
  for (const [name, value] of Object.entries(props)) {
    // Null and undefined count as not set, so the node keeps what it has. Zero is a real value and
    // goes through.
    if (value == null) continue;
    if (SET[name]) SET[name](node, value);
    else setEdge(node, name, value);
  }
}
