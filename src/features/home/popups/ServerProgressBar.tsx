/** Not built yet: its place in the home is kept. */
export const ServerProgressBar = () => null;
