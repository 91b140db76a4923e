/**
 * Builds the pieces of SVG text that the drawings are put together from, with offsets and photo
 * positions cut to two decimals.
 */
const round = (value: number) => Math.round(value * 100) / 100;

/**
 * Spreads the colours evenly: three get the offsets 0, 0.5 and 1. `Math.max` avoids 0 / 0 when
 * there is one colour.
 */
export const gradient = (id: string, colours: readonly string[], direction = 'x1="0" y1="0" x2="0" y2="1"') =>
  `<linearGradient id="${id}" ${direction}>${colours
    .map(
      (colour, i) => `<stop offset="${round(i / Math.max(1, colours.length - 1))}" stop-color="${colour}"/>`,
    )
    .join('')}</linearGradient>`;

export const picture = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/** A picture file of the project, by its path from the root. `withPhotos` embeds it. */
export const photo = (path: string, x: number, y: number, width: number, height: number) =>
  `<image href="file:${path}" x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}"/>`;
