type MouseParts = typeof import('./mouseParts.web');

/** Milliseconds after which a load that has failed is tried again. */
const PAUSE = 10_000;

/** What only a mouse needs. It loads when one first moves: phones and the first screen do without it. */
export const mouse = new Promise<MouseParts>((resolve) => {
  const listen = () => document.addEventListener('pointermove', load, { passive: true });
  const load = ({ pointerType }: PointerEvent) => {
    if (pointerType !== 'mouse') return;
    document.removeEventListener('pointermove', load);
    import('./mouseParts.web').then(resolve, () => setTimeout(listen, PAUSE));
  };
  listen();
});
