import { type ArcProps, arcOf, MOVE_MS } from './arcOf';

/** The browser draws and moves the ring itself. */
export function Arc({ share, color, unfilledColor, ...sizes }: ArcProps) {
  const { ring, length, gapAt } = arcOf(sizes);
  return (
    <svg width={sizes.size} height={sizes.size} aria-hidden>
      <circle {...ring} stroke={unfilledColor} />
      <circle
        {...ring}
        stroke={color}
        strokeLinecap="round"
        strokeDasharray={length}
        strokeDashoffset={gapAt(share)}
        // At 0, the round end of the line would still show as a dot.
        opacity={share > 0 ? 1 : 0}
        transform={`rotate(-90 ${ring.cx} ${ring.cy})`}
        style={{ transition: `stroke-dashoffset ${MOVE_MS}ms cubic-bezier(0.33, 1, 0.68, 1)` }}
      />
    </svg>
  );
}
