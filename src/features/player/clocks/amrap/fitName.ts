const LARGEST = 32;
const SMALLEST = 18;

/** Of the bold letters, for each pixel of their size. Most names are narrower. */
const LETTER_WIDTH = 0.58;
const LINE_HEIGHT = 1.35;

/** How many lines of so many letters a text takes. A word that is longer than that fits nowhere. */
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

/** The largest letters with which a name still has room. Phones could shrink a text by themselves; browsers can't. */
export function fitName(name: string, width: number, height: number) {
  let fontSize = LARGEST;
  const isTooLarge = () => linesOf(name, width / (fontSize * LETTER_WIDTH)) * fontSize * LINE_HEIGHT > height;
  while (fontSize > SMALLEST && isTooLarge()) fontSize--;
  return { fontSize, lineHeight: Math.round(fontSize * LINE_HEIGHT) };
}
