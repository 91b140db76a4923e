/** The colours that all pictures of the content host share. */
export const palette = {
  orange: '#ff6904',
  amber: '#ffa000',
  navy: '#16213a',
  ink: '#2b3854',
  slate: '#5b6780',
  sand: '#f7f0e8',
  linen: '#ebe0d4',
  stone: '#cfc2b4',
  clay: '#a4968a',
  /** Behind people who exercise. */
  studio: '#ffe9d6',
  white: '#ffffff',
  teal: '#1f8a8a',
  leaf: '#5d9b4c',
  tomato: '#d9482b',
} as const;

/** Pairs for backgrounds, from top to bottom. */
export const backdrops = [
  ['#fff3e4', '#ffd9b0'],
  ['#eef1f6', '#cdd6e4'],
  ['#f7f0e8', '#e2d3c3'],
  ['#e6f2f0', '#bcdcd8'],
] as const;

export const skins = ['#f0c39c', '#dca677', '#c68a5b', '#a56b43'] as const;
export const hairs = ['#2a1d17', '#3b271c', '#1c1a20', '#5a3a24'] as const;
