/** Not built yet: its place in the panel is kept. */
export const Banners = () => null;
