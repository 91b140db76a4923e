type MouseParts = typeof import('./mouseParts.web');

/** Milliseconds after which a load that has failed is tried again. */
const PAUSE = 10_000;

let parts: MouseParts | undefined;
const waiting = new Set<(parts: MouseParts) => void>();

const listen = () => document.addEventListener('pointermove', load, { passive: true });

function load({ pointerType }: PointerEvent): void {
  if (pointerType !== 'mouse') return;
  document.removeEventListener('pointermove', load);
  import('./mouseParts.web').then(
    (loaded) => {
      parts = loaded;
      for (const use of waiting) use(loaded);
      waiting.clear();
    },
    () => setTimeout(listen, PAUSE),
  );
}

listen();

/**
 * Hands over what only a mouse needs, unless `signal` comes first. It loads when a mouse first moves: phones and the
 * first screen do without it.
 */
export function withMouse(use: (parts: MouseParts) => void, signal: AbortSignal): void {
  if (parts) {
    use(parts);
    return;
  }
  waiting.add(use);
  // On a phone no mouse ever comes, and `use` would keep a closed page in memory.
  signal.addEventListener('abort', () => waiting.delete(use));
}
