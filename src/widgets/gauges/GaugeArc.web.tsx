/*
 * Draws a grey track and a coloured path over it as plain SVG, and leaves the movement of the fill
 * to a browser animation, so React draws nothing while it runs.
 */
import { useLayoutEffect, useRef } from 'react';
import { FILL_MS, type GaugeArcProps, gaugeArc, TRACK } from './gaugeArc';

/** The browser draws and fills the arc itself. */
export function GaugeArc({ color, value, ...look }: GaugeArcProps) {
  const { d, length, offset } = gaugeArc(look);
  const filled = useRef<SVGPathElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `value` fills the arc again
  useLayoutEffect(() => {
    // Without a filled part the ref is null and nothing runs. When the animation ends, the path
    // falls back to its own `strokeDashoffset`, which is the same as the last frame.
    const run = filled.current?.animate(
      [{ strokeDashoffset: length }, { strokeDashoffset: offset }],
      FILL_MS,
    );
    return () => run?.cancel();
  }, [length, offset, value]);
  const line = { d, fill: 'none', strokeWidth: look.stroke, strokeLinecap: 'round' } as const;
  return (
    <svg width={look.width} height={look.width} aria-hidden>
      <path {...line} stroke={TRACK} />
      {offset < length && (
        <path
          {...line}
          ref={filled}
          stroke={color}
          strokeDasharray={`${length} ${length}`}
          strokeDashoffset={offset}
        />
      )}
    </svg>
  );
}
