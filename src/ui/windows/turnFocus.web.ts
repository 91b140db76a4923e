const STOPS = 'a[href],button,input,select,textarea,iframe,[tabindex]';

/** Keeps the Tab key inside a window: after the last element comes the first one, not the browser's own controls. */
export function turnFocus(event: KeyboardEvent): void {
  if (event.key !== 'Tab') return;
  const stops = [...(event.currentTarget as HTMLElement).querySelectorAll<HTMLElement>(STOPS)].filter(
    (stop) => stop.tabIndex >= 0 && stop.checkVisibility?.() !== false && !stop.matches(':disabled'),
  );
  const [edge, next] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
  const isOnWindow = event.target === event.currentTarget;
  if (next && event.target !== edge && !(isOnWindow && event.shiftKey)) return;
  event.preventDefault();
  next?.focus();
}
