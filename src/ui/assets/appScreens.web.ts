/** The HTML page shows this picture before the app has loaded, so its address must be known beforehand. */
export const appScreens = { uri: '/appScreens.webp' };
