/*
 * Joins the sets of pictures into one table, in which the key of a picture is its folder and its
 * name.
 */
import type { Arts } from './kit';
import { banners, steps } from './sets/banners';
import { messages } from './sets/messages';
import { objects } from './sets/objects';
import { people, shapes } from './sets/people';
import { signs, tabSigns } from './sets/signs';

/**
 * In the folder `signs`, an art named `star` becomes `signs/star`, so two sets may use the same
 * name without one replacing the other.
 */
const inFolder = (folder: string, arts: Arts): Arts =>
  Object.fromEntries(Object.entries(arts).map(([name, art]) => [`${folder}/${name}`, art]));

/** Every picture by folder and name. */
export const arts: Arts = {
  ...inFolder('signs', signs),
  ...inFolder('tabs', tabSigns),
  ...inFolder('objects', objects),
  ...inFolder('people', people),
  ...inFolder('shapes', shapes),
  ...inFolder('banners', banners),
  ...inFolder('steps', steps),
  ...inFolder('messages', messages),
};
