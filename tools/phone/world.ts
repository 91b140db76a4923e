// The VM context in which the app's code runs. The files in world/ add what the code needs of a phone, in this order.
import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import vm from 'node:vm';
import type { createAnimation } from './animation';
import type { createCompanies } from './companies';
import { ROOT } from './project';
import type { createRequests } from './requests';
import type { createTimers } from './timers';
import type { Screen, Tell, View } from './types';
import type { createViews } from './views';

const FILES = [
  'engine',
  'renderer',
  'quiet',
  'itself',
  'doors',
  'companies',
  'reactNative',
  'objects',
  'requests',
  'players',
  'files',
  'permissions',
  'device',
  'expo',
];

/** The files in world/ get it as `phone`. It comes from outside their VM context. */
export interface Host extends Screen, Pick<ReturnType<typeof createTimers>, 'later' | 'every' | 'stop'> {
  stored: Record<string, string>;
  secure: Record<string, string>;
  files: Map<string, string>;
  players: Set<object>;
  /** Address of the picture that the user chooses. */
  photo: string;
  /** Version and build of the app that is installed. */
  release: { version: string; build: number };
  views: ReturnType<typeof createViews>['manager'];
  measuring: ReturnType<typeof createViews>['measuring'];
  animations: ReturnType<typeof createAnimation>['module'];
  fetch: ReturnType<typeof createRequests>['send'];
  /** Opens another company's sign-in page. */
  visit: ReturnType<typeof createCompanies>['visit'];
  tell: Tell;
  /** Notes what the app asks of the phone, such as to open an address. */
  ask(what: string, details?: unknown): void;
  /** Whether a screen reader is on. */
  isRead: boolean;
  startLink?: string;
  referrer?: string;
  /** Has the screen reader say a text. */
  say(text: string): void;
  focusReader(view: View): void;
  report(problem: unknown): void;
  now(): number;
}

interface Callable {
  emit(event: string, data?: object): void;
  runApplication(name: string, options: object): void;
}

const scripts = new Map<string, vm.Script>();

/** Read and compiled once, however many phones are started. */
function scriptOf(file: string): vm.Script {
  const script = scripts.get(file) ?? new vm.Script(readFileSync(file, 'utf8'), { filename: file });
  scripts.set(file, script);
  return script;
}

/** React Native compares this version with the one in the bundle. */
function versionOf(name: string) {
  const { version } = JSON.parse(readFileSync(join(ROOT, 'node_modules', name, 'package.json'), 'utf8'));
  const [major, minor, patch] = String(version).split('.').map(Number);
  return { major, minor, patch };
}

export function createWorld(host: Host) {
  const context = vm.createContext({});
  const phone = { ...host, TextEncoder, createHash, reactNativeVersion: versionOf('react-native') };
  const kit = { modules: {}, expoModules: {} };
  for (const file of FILES)
    scriptOf(join(__dirname, 'world', `${file}.js`)).runInContext(context)(phone, kit);

  const module = (name: string): Callable => context.calls[name]();
  return {
    load: (bundle: string) => void scriptOf(bundle).runInContext(context),
    start: () => {
      const registry: Callable = context.RN$AppRegistry ?? module('AppRegistry');
      registry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
    },
    tell: (event: string, data?: object) => module('RCTDeviceEventEmitter').emit(event, data),
  };
}
