export type Platform = 'android' | 'ios';

export interface Insets {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

export interface Screen {
  platform: Platform;
  width: number;
  height: number;
  /** Pixels per point. */
  scale: number;
  isRTL: boolean;
  /** Room for the phone's own bars. */
  insets: Insets;
}

export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Of the left, top, right and bottom edge. */
export type Edges = [number, number, number, number];

/** Where the layout puts a view: `x` and `y` on the screen, `left` and `top` within its parent. */
export interface Box extends Area {
  left: number;
  top: number;
  border: Edges;
  /** From the edge to the content: border and padding. */
  inner: Edges;
}

export type Transform = Record<string, string | number>;
type Length = number | string;
type HitSlop = number | Partial<Insets>;

/** A view's props as React Native sends them. Colours are numbers. */
export interface Props {
  [name: string]: unknown;
  testID?: string;
  accessibilityLabel?: string;
  display?: string;
  opacity?: number;
  zIndex?: number;
  overflow?: string;
  direction?: string;
  flexDirection?: string;
  width?: Length;
  height?: Length;
  backgroundColor?: number;
  borderRadius?: Length;
  transform?: Transform[] | null;
  pointerEvents?: string;
  hitSlop?: HitSlop;

  text?: string;
  fontFamily?: string;
  fontSize?: number;
  color?: number;
  lineHeight?: number;
  letterSpacing?: number;
  textDecorationLine?: string;
  textAlign?: string;
  writingDirection?: string;
  baseWritingDirection?: string;
  numberOfLines?: number;

  placeholder?: string;
  placeholderTextColor?: number;
  multiline?: boolean;
  maxLength?: number;
  editable?: boolean;
  secureTextEntry?: boolean;
  autoFocus?: boolean;
  submitBehavior?: string;

  contentOffset?: { x?: number; y?: number };
  scrollEnabled?: boolean;
  snapToInterval?: number;
  pagingEnabled?: boolean;
  automaticallyAdjustKeyboardInsets?: boolean;
}

/** A view as React Native hands it to a phone. Each change creates a new object with the same `tag`. */
export interface View {
  tag: number;
  name: string;
  props: Props;
  /** React Native's own reference to the view, which events need. */
  handle: unknown;
  children: View[];
  box?: Box;
  /** Where it is drawn, once scrolling and animations have moved it. */
  at?: Area;
}

export type Send = (view: View, type: string, data: object) => void;
export type Tell = (event: string, data?: object) => void;
export type Later = (run: () => void, time: number) => number;
