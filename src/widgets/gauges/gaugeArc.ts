export interface GaugeArcProps {
  /** From 0 to 100. */
  progress: number;
  /** A change of it fills the arc again. */
  value?: unknown;
  width: number;
  stroke: number;
  color: string;
}

export const TRACK = '#f3f3f3';
export const FILL_MS = 500;

/** The arc ends this far below the horizontal on both sides, which leaves a gap of 108 degrees. */
const END = Math.PI / 5;

/** An arc over the top, from the lower right to the lower left. */
export function gaugeArc({ progress, width, stroke }: Pick<GaugeArcProps, 'progress' | 'width' | 'stroke'>) {
  const radius = (width - stroke) / 2;
  const centre = width / 2;
  const [dx, y] = [radius * Math.cos(END), centre + radius * Math.sin(END)];
  const length = (Math.PI + 2 * END) * radius;
  return {
    d: `M${centre + dx},${y}A${radius},${radius} 0 1,0 ${centre - dx},${y}`,
    length,
    /** The length of the part that isn't filled. */
    offset: length * (1 - progress / 100),
  };
}
