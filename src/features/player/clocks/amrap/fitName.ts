const LARGEST = 32;
const SMALLEST = 18;

/** Width of a bold letter in relation to the font size. Most names are narrower. */
const LETTER_WIDTH = 0.58;
const LINE_HEIGHT = 1.35;

/** How many lines `text` takes with `letters` to a line. Infinite if a word is longer than a line. */
function linesOf(text: string, letters: number): number {
  let lines = 1;
  let room = letters;
  for (const { length } of text.trim().split(/\s+/)) {
    if (length > letters) return Number.POSITIVE_INFINITY;
    if (length > room) {
      lines++;
      room = letters;
    }
    room -= length + 1;
  }
  return lines;
}

/**
 * The largest font size with which a name fits. Calculated here, because browsers, unlike phones, can't shrink a text
 * to fit.
 */
export function fitName(name: string, width: number, height: number) {
  let fontSize = LARGEST;
  const isTooLarge = () => linesOf(name, width / (fontSize * LETTER_WIDTH)) * fontSize * LINE_HEIGHT > height;
  while (fontSize > SMALLEST && isTooLarge()) fontSize--;
  return { fontSize, lineHeight: Math.round(fontSize * LINE_HEIGHT) };
}
