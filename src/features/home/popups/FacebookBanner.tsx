/** Not built yet: its place in the home is kept. */
export const FacebookBanner = () => null;
