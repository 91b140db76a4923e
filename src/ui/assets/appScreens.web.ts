/** The page itself shows it before the app is there: by its plain name, since it can't know another. */
export const appScreens = { uri: '/appScreens.webp' };
