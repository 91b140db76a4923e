/**
 * Works out the measures of a ring drawn as a stroked circle: its radius, its full length and the
 * length left unfilled at a given share.
 */
export interface ArcProps {
  /** From 0 to 1. */
  share: number;
  size: number;
  thickness: number;
  color: string;
  unfilledColor: string;
}

export const MOVE_MS = 250;

export function arcOf({ size, thickness }: Pick<ArcProps, 'size' | 'thickness'>) {
  // A stroke lies half outside its radius: size 100 and thickness 10 give 45, so the ring just
  // fits.
  const r = (size - thickness) / 2;
  const length = 2 * Math.PI * r;
  return {
    ring: { cx: size / 2, cy: size / 2, r, fill: 'none', strokeWidth: thickness },
    length,
    // Shares beyond 0 to 1 are clamped; 0.25 leaves three quarters of `length`.
    gapAt: (share: number) => length * (1 - Math.min(Math.max(share, 0), 1)),
  };
}
