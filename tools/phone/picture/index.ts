// Saves what a phone shows.
import sharp from 'sharp';
import { addressOf, inDrawingOrder } from '../kinds';
import type { Screen, View } from '../types';
import { createDrawing, type Sight } from './draw';
import { introduceFonts } from './letters';
import { photo } from './photos';
import { createDefinitions, element } from './svg';

/**
 * Composes the whole screen as a single SVG and renders it to a PNG file. Photos and fonts are
 * made ready first, because drawing is synchronous and can't wait for them. The views then yield
 * their SVG, and the keyboard and the phone's bars are laid over them.
 */
interface Options extends Omit<Sight, 'photo' | 'platform'> {
  keyboardHeight: number;
  /** The address from which a stored file has come. Any other address stays as it is. */
  sourceOf(address: string): string;
  load(url: string): Promise<Uint8Array>;
}

async function loadPhotos(views: View[], { sourceOf, load }: Options) {
  const photos = new Map<string, string | undefined>();
  const collect = (view: View) => {
    const address = addressOf(view);
    if (address) photos.set(address, undefined);
    view.children.forEach(collect);
  };
  // Collecting ends before loading begins, and the map's keys make sure that an address used by
  // several views is asked for once. Results stay under the view's own address, not the one from
  // sourceOf, since drawing looks them up by the former.
  views.forEach(collect);
  await Promise.all(
    [...photos.keys()].map(async (address) => photos.set(address, await photo(sourceOf(address), load))),
  );
  return photos;
}

/** Saves a PNG. */
export async function savePicture(file: string, views: View[], screen: Screen, options: Options) {
  const { width, height, scale, isRTL, platform, insets } = screen;
  const [photos] = await Promise.all([loadPhotos(views, options), introduceFonts(views)]);
  const definitions = createDefinitions();
  const draw = createDrawing({ ...options, platform, photo: (address) => photos.get(address) }, definitions);
  const body = inDrawingOrder(views).map((view) => draw(view, isRTL));

  const { keyboardHeight } = options;
  if (keyboardHeight) {
    const keyboard = { y: height - keyboardHeight, width, height: keyboardHeight, fill: '#c9ccd3' };
    body.push(element('rect', keyboard));
  }
  // The phone's own bars.
  for (const bar of [
    { y: 0, height: insets.top },
    { y: height - insets.bottom, height: insets.bottom },
  ])
    if (bar.height) body.push(element('rect', { ...bar, width, fill: 'rgba(0,0,0,0.08)' }));

  // The viewBox keeps the phone's units while the size is in pixels: 390 by 844 at a scale of 3
  // gives an image of 1170 by 2532.
  const size = { width: width * scale, height: height * scale, viewBox: `0 0 ${width} ${height}` };
  const paper = element('rect', { width, height, fill: 'white' });
  const drawing = element(
    'svg',
    { xmlns: 'http://www.w3.org/2000/svg', ...size },
    definitions.write(),
    paper,
    ...body,
  );
  // Pictures are embedded as data URLs, which can make the SVG very large, so sharp's limits on
  // input size are lifted.
  await sharp(Buffer.from(drawing), { unlimited: true }).png().toFile(file);
}
