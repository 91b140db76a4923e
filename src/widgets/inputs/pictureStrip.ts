/** A picture in a strip. It stands for a number, and the way to the next picture for the numbers in between. */
interface Step {
  value: number;
}

/** The value at an offset of the strip: between two pictures it moves through every whole number. */
export function valueAt(steps: readonly Step[], width: number, offset: number): number {
  // Phones round offsets to their pixels, and a picture in the middle must give its own value.
  const x = Math.round(offset);
  const place = Math.max(Math.floor(x / width), 0);
  const from = steps[place]?.value;
  const to = steps[place + 1]?.value;
  if (x <= 0 || from === undefined) return steps[x <= 0 ? 0 : steps.length - 1].value;
  return to === undefined ? from : Math.floor(from + ((x % width) / width) * (to - from));
}

/** How far the strip has to move for a value; one beyond its ends leads to the nearest picture. */
export function offsetOf(steps: readonly Step[], width: number, wanted: number): number {
  const after = steps.findIndex(({ value }) => value > wanted);
  if (after === 0) return 0;
  if (after === -1) return width * (steps.length - 1);
  const { value } = steps[after - 1];
  return Math.ceil(width * (after - 1 + (wanted - value) / (steps[after].value - value)));
}
