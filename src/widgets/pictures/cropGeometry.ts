import type { Area, Size } from '../../platform/drawPicture';

/**
 * How a picture lies under the frame. `zoom`: how much larger it is than needed to fill the frame. `x` and `y`: how far
 * its middle is from that of the frame.
 */
export interface Placement {
  zoom: number;
  x: number;
  y: number;
}

export const LARGEST_ZOOM = 4;

const between = (least: number, value: number, most: number) => Math.min(Math.max(value, least), most);

/** Screen points for each point of the picture. */
const scaleOf = (picture: Size, frame: Size, zoom: number) =>
  Math.max(frame.width / picture.width, frame.height / picture.height) * zoom;

export function shownSize(picture: Size, frame: Size, { zoom }: Placement): Size {
  const scale = scaleOf(picture, frame, zoom);
  return { width: picture.width * scale, height: picture.height * scale };
}

/** The nearest placement that leaves no part of the frame empty. */
export function fillFrame(picture: Size, frame: Size, wished: Placement): Placement {
  const zoom = between(1, wished.zoom, LARGEST_ZOOM);
  const shown = shownSize(picture, frame, { ...wished, zoom });
  const free = { x: (shown.width - frame.width) / 2, y: (shown.height - frame.height) / 2 };
  return { zoom, x: between(-free.x, wished.x, free.x), y: between(-free.y, wished.y, free.y) };
}

/** The part of the picture that lies in the frame, in points of the picture. */
export function areaInFrame(picture: Size, frame: Size, { zoom, x, y }: Placement): Area {
  const scale = scaleOf(picture, frame, zoom);
  const width = Math.min(Math.round(frame.width / scale), picture.width);
  const height = Math.min(Math.round(frame.height / scale), picture.height);
  return {
    x: between(0, Math.round((picture.width - width) / 2 - x / scale), picture.width - width),
    y: between(0, Math.round((picture.height - height) / 2 - y / scale), picture.height - height),
    width,
    height,
  };
}

/** The size of a picture reduced to fit into `largest`. It is never enlarged. */
export function shrinkInto({ width, height }: Size, largest: Size): Size {
  const scale = Math.min(1, largest.width / width, largest.height / height);
  return { width: Math.max(1, Math.round(width * scale)), height: Math.max(1, Math.round(height * scale)) };
}
