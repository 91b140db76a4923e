import type { BODY_MUSCLES, BodyMuscle } from './muscles';

export type BodySide = 'front' | 'back';

/** One shape of a figure. The figure is 267 wide and 500 high. */
export interface BodyMapPath {
  position: BodySide;
  path: string;
  /** The id of the shape's gradient, or the head's plain colour. */
  fill: string;
  /** The muscle. Several shapes may belong to the same one. */
  id: (typeof BODY_MUSCLES)[BodyMuscle];
  muscle_id: number | null;
}

/** A vertical gradient across its shape. */
export interface BodyMapGradient {
  id: string;
  x1: string;
  y1: string;
  x2: string;
  y2: string;
}

export interface MuscleColorEntry {
  /** One of `MuscleId`. It must be a number: as text it matches no muscle. */
  muscle_id: number;
  /** At the top and at the bottom of the muscle. */
  colors: [string, string];
}

/** The colours of the four levels, from no performance to high activity. */
export interface MinMaxColors {
  minColor?: string;
  lowColor?: string;
  /** Moderate activity. */
  highColor?: string;
  /** High activity. */
  maxColor?: string;
}
