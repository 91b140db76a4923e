import { readFileSync } from 'node:fs';

/** Always open, below all other pages. */
const BELOW_ALL = ['Home', 'Tabbed'];

/** Pages that only make sense at the start or in the middle of something. A link to one of them does nothing. */
export const CLOSED = [
  'AllowNotifications',
  'Chat',
  'Element',
  'Intro',
  'LoadingVideos',
  'Prepare',
  'ProfileDeletionConfirmation',
  'SelectAppLanguage',
  'WorkoutOverView',
];

const [, table] = readFileSync('src/app/navigation/routes.ts', 'utf8').split('export const rootRoutes');
const ROUTES = [...table.matchAll(/^ {2}(\w+): /gm)].map(([, name]) => name);
/** The pages that a link may open, by their names. */
export const OPEN = ROUTES.filter((name) => ![...BELOW_ALL, ...CLOSED].includes(name));
