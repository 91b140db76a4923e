import { watchConnection } from '../platform/network';
import { takeNewRelease } from '../platform/newRelease';
import type { Dictionary, LanguageName } from './dictionaries';

const LONGEST_WAIT = 4000;

const files: Record<LanguageName, () => Promise<{ default: Dictionary }>> = {
  Arabic: () => import('./built/ar.json'),
  Egyptian: () => import('./built/eg.json'),
  English: () => import('./built/en.json'),
};

const loaded: Partial<Record<LanguageName, Dictionary>> = {};
const loading: Partial<Record<LanguageName, Promise<void>>> = {};
let latest: Dictionary | undefined;

/** Resolves after the given time, or as soon as a lost connection is back. */
const pause = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    let wasConnected = true;
    const goOn = () => {
      clearTimeout(timer);
      endWatch();
      resolve();
    };
    const timer = setTimeout(goOn, milliseconds);
    const endWatch = watchConnection((isConnected) => {
      if (isConnected && !wasConnected) goOn();
      wasConnected = isConnected;
    });
  });

/** Tries until it works: without texts the app can't show anything. */
async function load(name: LanguageName): Promise<void> {
  for (let wait = 1000; !loaded[name]; wait = Math.min(wait * 2, LONGEST_WAIT)) {
    try {
      loaded[name] = latest = (await files[name]()).default;
    } catch {
      if (wait > 1000) void takeNewRelease();
      await pause(wait);
    }
  }
}

/** Each language is loaded when it is first needed. */
export function loadDictionary(name: LanguageName): Promise<void> {
  loading[name] ??= load(name);
  return loading[name];
}

/** Until a language is loaded, returns the texts of the previous one. */
export function getLanguageDictionary(name: LanguageName): Dictionary | undefined {
  if (!loaded[name]) void loadDictionary(name);
  return loaded[name] ?? latest;
}
