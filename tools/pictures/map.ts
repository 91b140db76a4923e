import { banners, steps } from './sets/banners';
import { messages } from './sets/messages';
import { objects, sameObjects } from './sets/objects';
import { people, samePeople, shapes } from './sets/people';
import { sameSigns, signs, tabSigns } from './sets/signs';

const folders = { signs, objects, people, shapes, banners };
const same: Record<string, string> = { ...sameSigns, ...sameObjects, ...samePeople };

const load = (folder: string, name: string) => `require('../../../assets/images/${folder}/${name}.webp')`;
const entries = (folder: string, names: string[]) =>
  names.map((name) => `${name}: ${load(folder, name)},`).join('\n');

/** The only one of these pictures that is in a group of the map. */
const OVERLAY = 'freeUserOverlay';
/**
 * The picture of the first screen has a module of its own, so that this screen doesn't load the whole map. Its file is
 * in public/, because the browser's page shows it, too, before the app has loaded.
 */
export const FIRST = 'appScreens';

/** The source code of the map. Every path is written out, because the bundler has to see it. */
export function mapOfPictures(): string {
  const folderOf = new Map(
    Object.entries(folders).flatMap(([folder, arts]) =>
      Object.keys(arts).map((name) => [name, folder] as const),
    ),
  );
  const own = [...folderOf]
    .filter(([name]) => ![OVERLAY, FIRST].includes(name))
    .map(([name, folder]) => `${name}: ${load(folder, name)},`);
  const copies = Object.entries(same).map(
    ([name, source]) => `${name}: ${load(folderOf.get(source)!, source)},`,
  );
  return `// Written by tools/pictures/make.ts.
import type { ImageRequireSource } from 'react-native';
import { appScreens } from './appScreens';
import { introSlide } from './introSlide';

const pictures = {
${own.join('\n')}
// Further keys for pictures that have one above.
${copies.join('\n')}
};

const homeScreenIcons = {
${entries('tabs', Object.keys(tabSigns))}
};

const onBoardingSteps = {
${entries('steps', Object.keys(steps))}
};

const smartMessages = {
${entries('messages', Object.keys(messages))}
};

const freeUserExperiment = { overlay: ${load('objects', OVERLAY)} };

type Pictures<Group> = Record<keyof Group, ImageRequireSource>;

export const IMAGES = {
  ...(pictures as Pictures<typeof pictures>),
  appScreens,
  IntroV2ImageSlide2: introSlide(2),
  IntroV2ImageSlide3: introSlide(3),
  IntroV2ImageSlide5: introSlide(5),
  homeScreenIcons: homeScreenIcons as Pictures<typeof homeScreenIcons>,
  onBoardingSteps: onBoardingSteps as Pictures<typeof onBoardingSteps>,
  /** By number, 1 to 84. */
  smartMessages: smartMessages as Pictures<typeof smartMessages>,
  freeUserExperiment: freeUserExperiment as Pictures<typeof freeUserExperiment>,
};
`;
}
