/** The distance between two values, in points. */
export const STEP = 8;

/** A ruler of whole numbers; distances count from its start edge, which is the right one in Arabic. */
export interface Ruler {
  min: number;
  max: number;
}

export const rangeOf = ({ min, max }: Ruler): number => (max - min) * STEP;

export const withinRuler = ({ min, max }: Ruler, value: number): number =>
  Math.min(Math.max(value, min), max);

export const valueAt = (ruler: Ruler, distance: number): number =>
  withinRuler(ruler, Math.round(ruler.min + distance / STEP));

export const distanceOf = (ruler: Ruler, value: number): number =>
  (withinRuler(ruler, value) - ruler.min) * STEP;
