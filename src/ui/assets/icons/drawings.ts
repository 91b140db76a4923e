import first from '../../../../assets/icons/first.json';
import keys from '../../../../assets/icons/keys.json';

/** One path of a drawing: filled, or a line of the width `line`. Without `colour` it has the icon's colour. */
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

/** The name of the drawing, and the icon's default colour. */
export const sourceOf = (key: IconKey) => keys[key].split(' ') as [name: string, colour?: string];

export const firstDrawings: Record<string, Drawing> = first;
