// Runs the bundle that phones get: the app's own code and React Native's, with its layout engine, touches and pictures.
// See README.md.
import release from '../../src/api/release.json';
import { type Company, createCompanies, type Visit } from './companies';
import type { createHands } from './hands';
import { createHearing, type Stop } from './hearing';
import type { Keyboard } from './keyboard';
import { findOverlaps } from './overlaps';
import { PHONES } from './phones';
import { savePicture } from './picture';
import { type Ask, createRequests } from './requests';
import { createSurface } from './surface';
import { createTimers, pause } from './timers';
import type { Finger } from './touches';
import type { Screen, Tell } from './types';
import { createWaiting, type Waiting } from './waiting';
import { createWorld } from './world';

export type { Name } from './hands';
export { PHONES } from './phones';
export type { Insets, View } from './types';

/** Without a size it is the small phone of its platform. */
export interface PhoneOptions extends Partial<Screen> {
  /** Path of the JavaScript file of an export made with `--no-bytecode`. */
  bundle: string;
  /** The service that the bundle was built for, and the one that answers in its place. */
  serviceOfBundle?: string;
  service?: string;
  /** Answers the requests in place of the network: a stand-in service within this process, for example. */
  fetch?: Ask;
  /** What the user does on another company's sign-in page. By default, the user goes back. */
  meet?: (company: Company) => Visit | Promise<Visit>;
  /** What is stored on the phone, here and in the next two fields. A later start can be given the same records. */
  stored?: Record<string, string>;
  secure?: Record<string, string>;
  files?: Map<string, string>;
  /** The link that starts the app, and what Google's store knows of the page that led there. */
  startLink?: string;
  referrer?: string;
  /** A screen reader is on. */
  isRead?: boolean;
  onProblem?: (problem: unknown) => void;
}

export interface Phone extends Omit<ReturnType<typeof createHands>, 'showField'> {
  pause(time: number): Promise<void>;
  /** Waits until no request is on its way and nothing more is about to change. */
  rest: Waiting['rest'];
  /** Errors that the app's code has thrown or logged. */
  problems: string[];
  /** What the app has asked of the phone: to open an address, to share, to show an alert. */
  asked: { what: string; details?: unknown }[];
  /** What the screen reader has said without being asked: announcements, and where a new window has put its focus. */
  heard: string[];
  /** Where the screen reader stops, in order. */
  stops(): Stop[];
  stored: Record<string, string>;
  secure: Record<string, string>;
  /** Players of videos and sounds that the app hasn't released. */
  players: Set<object>;
  keyboard: Keyboard;
  tapAt: Finger['tap'];
  drag: Finger['drag'];
  /** Number of running intervals, to find those that a page has left behind. */
  intervals(): number;
  /** Texts that can't be read where they stand. */
  overlaps(): string[];
  pressBack(): void;
  openLink(url: string): void;
  setState(state: 'active' | 'inactive' | 'background'): void;
  savePicture(file: string): Promise<void>;
  /** Ends the app and starts it again with everything that was stored. */
  restart(changes?: Partial<PhoneOptions>): Promise<Phone>;
  end(): void;
}

/** Default of `service` and `serviceOfBundle`: where apps exported without EXPO_PUBLIC_SERVICE_URL look for it. */
export const SERVICE = 'http://localhost:4000';

function screenOf({ platform = 'android', scale = 2, isRTL = true, ...own }: PhoneOptions): Screen {
  const { width, height, insets } = platform === 'android' ? PHONES.android : PHONES.iphone;
  return {
    platform,
    scale,
    isRTL,
    width: own.width ?? width,
    height: own.height ?? height,
    insets: own.insets ?? insets,
  };
}

export async function startPhone(options: PhoneOptions): Promise<Phone> {
  const { serviceOfBundle = SERVICE, service = serviceOfBundle, fetch: ask = fetch } = options;
  const companies = createCompanies(options.meet ?? (() => ({ failed: 'cancelled' })), ask);
  const { stored = {}, secure = {}, files = new Map<string, string>() } = options;
  const screen = screenOf(options);
  const problems: string[] = [];
  const asked: Phone['asked'] = [];
  const players = new Set<object>();
  let isOver = false;

  const report = (problem: unknown) => {
    // `instanceof Error` is false for errors of the app's code, because it runs in another VM context.
    const { message } = Object(problem) as { message?: string };
    problems.push(message ?? String(problem));
    options.onProblem?.(problem);
  };
  const guard = (run: () => void) => {
    try {
      if (!isOver) run();
    } catch (problem) {
      report(problem);
    }
  };
  const timers = createTimers(guard);
  const requests = createRequests({ serviceOfBundle, service, ask: companies.fetch, guard });
  const waiting = createWaiting({ requests: requests.onTheirWay, shortTimers: timers.shorterThan });
  const tell: Tell = (event, data) => guard(() => world.tell(event, data));
  const surface = await createSurface(screen, { ...timers, guard, tell, waiting });
  const { animation, views, keyboard, scrolling, finger, drawn } = surface;
  const hearing = createHearing(screen.platform, { drawn, stylesOf: animation.stylesOf });
  const { showField: _, ...hands } = surface.hands;

  const world = createWorld({
    ...screen,
    ...timers,
    stored,
    secure,
    files,
    players,
    release,
    photo: `${serviceOfBundle}/cdn/badges/36.png`,
    views: views.manager,
    measuring: views.measuring,
    animations: animation.module,
    fetch: requests.send,
    visit: companies.visit,
    tell,
    ask: (what, details) => void asked.push({ what, details }),
    startLink: options.startLink,
    referrer: options.referrer,
    isRead: Boolean(options.isRead),
    say: hearing.say,
    focusReader: hearing.focus,
    report,
    now: () => performance.now(),
  });
  const end = () => {
    isOver = true;
    timers.stopAll();
  };
  world.load(options.bundle);
  await pause(0);
  world.start();

  return {
    ...hands,
    pause,
    rest: waiting.rest,
    problems,
    asked,
    heard: hearing.heard,
    stops: hearing.stops,
    stored,
    secure,
    players,
    keyboard,
    tapAt: finger.tap,
    drag: finger.drag,
    intervals: timers.repeating,
    overlaps: () => findOverlaps(drawn(), screen, scrolling.roomOf),
    pressBack: () => tell('hardwareBackPress'),
    openLink: (url) => tell('url', { url }),
    setState: (state) => tell('appStateDidChange', { app_state: state }),
    savePicture: (file) =>
      savePicture(file, drawn(), screen, {
        load: requests.load,
        sourceOf: (address) => files.get(address.startsWith('/') ? `file://${address}` : address) ?? address,
        stylesOf: animation.stylesOf,
        shiftOf: scrolling.shiftOf,
        textIn: keyboard.textIn,
        keyboardHeight: keyboard.heightNow(),
      }),
    restart(changes) {
      end();
      const turn = asked.findLast(({ what }) => what === 'direction');
      const isRTL = turn ? Boolean(turn.details) : screen.isRTL;
      return startPhone({ ...options, stored, secure, files, isRTL, ...changes });
    },
    end,
  };
}
