/** Milliseconds. A region is only heard if it was there before its text. */
const PAUSE = 300;

const OUT_OF_SIGHT =
  'position:fixed;width:1px;height:1px;overflow:hidden;clip-path:inset(50%);white-space:pre-line';

let region: HTMLElement | undefined;

function addRegion(): HTMLElement {
  const added = document.createElement('div');
  added.setAttribute('aria-live', 'assertive');
  added.style.cssText = OUT_OF_SIGHT;
  return document.body.appendChild(added);
}

/** Browsers don't tell whether there is one. */
export const screenReader = {
  isOn: () => false,

  /** Says a text that isn't in a live region of its own. The returned function takes it back. */
  announce(text: string): () => void {
    region ??= addRegion();
    const place = region;
    const timer = setTimeout(() => {
      place.textContent = text;
    }, PAUSE);
    return () => {
      clearTimeout(timer);
      place.textContent = '';
    };
  },
  /** Says the name of a part of the page that has replaced another one. */
  enter(_start: unknown, name: string): void {
    screenReader.announce(name);
  },
};
