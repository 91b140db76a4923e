import first from '../../../../assets/icons/first.json';
import keys from '../../../../assets/icons/keys.json';

/** One stretch of a drawing: filled, or a line of the given width; without a colour it takes the icon's own. */
export interface Layer {
  d: string;
  line?: number;
  colour?: string;
  opacity?: number;
  evenOdd?: boolean;
}

export interface Drawing {
  /** Width and height; 24 by 24 when missing. */
  box?: readonly number[];
  layers: readonly Layer[];
}

export type IconKey = keyof typeof keys;
export const iconKeys = Object.keys(keys) as IconKey[];

/** The drawing's name and the colour that the icon has when its user gives none. */
export const sourceOf = (key: IconKey) => keys[key].split(' ') as [name: string, colour?: string];

export const firstDrawings: Record<string, Drawing> = first;
