import type { BODY_MUSCLES, BodyMuscle } from './muscles';

export type BodySide = 'front' | 'back';

/** One shape of a figure, in a space of 267 × 500. */
export interface BodyMapPath {
  position: BodySide;
  path: string;
  /** The gradient of its own; the head's plain colour. */
  fill: string;
  /** The name of its group, as it is shown. */
  id: (typeof BODY_MUSCLES)[BodyMuscle];
  muscle_id: number | null;
}

/** Runs straight down its shape. */
export interface BodyMapGradient {
  id: string;
  x1: string;
  y1: string;
  x2: string;
  y2: string;
}

export interface MuscleColorEntry {
  /** One of `MuscleId`, as a number: a text matches no muscle. */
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
