// Runs the bundle that phones get: the app's own code with React Native's, its layout engine, real touches, pictures.
import { readFileSync } from 'node:fs';
import vm from 'node:vm';
import { createAnimation } from './animation.mjs';
import { createAppearing } from './appearing.mjs';
import { createHands } from './hands.mjs';
import { createKeyboard } from './keyboard.mjs';
import { isLeaf, layOut } from './layout.mjs';
import { findOverlaps } from './overlaps.mjs';
import { savePicture } from './picture.mjs';
import { createScrolling } from './scrolling.mjs';
import { createTimers } from './timers.mjs';
import { createFinger, follow, touched } from './touches.mjs';
import { createViews } from './views.mjs';

const pause = (time) => new Promise((done) => setTimeout(done, time));
const INSETS = {
  android: { top: 24, bottom: 48, left: 0, right: 0 },
  ios: { top: 47, bottom: 34, left: 0, right: 0 },
};

/**
 * Starts the app. `bundle`: see the README; `service`: where requests to `serviceOfBundle` go; `fetch`: what carries them out; `insets`: the phone's own
 * bars; `stored`, `secure` and `files`: what the phone remembers, which a later start can be given again.
 */
export async function startPhone(options) {
  const { bundle, platform = 'android', service, serviceOfBundle = service, isRTL = true } = options;
  const { width = 360, height = 740, scale = 2, insets = INSETS[platform] } = options;
  const { fetch: ask = fetch } = options;
  const { stored = {}, secure = {}, files = new Map(), onProblem = () => undefined } = options;
  const screen = { platform, width, height, scale, isRTL, insets };
  const problems = [];
  const asked = [];
  const players = new Set();
  const told = new Map();
  let isOver = false;
  let isLaidOut = true;

  const report = (problem) => {
    problems.push(problem?.message ?? String(problem));
    onProblem(problem);
  };
  const guard = (run) => {
    try {
      if (!isOver) run();
    } catch (problem) {
      report(problem);
    }
  };
  const timers = createTimers(guard);
  const { later } = timers;
  const world = vm.createContext({});
  const module = (name) => world.calls[name]();
  const tell = (event, data) => guard(() => module('RCTDeviceEventEmitter').emit(event, data));
  const send = (...event) => guard(() => views.send(...event));
  const moved = () => {
    isLaidOut = false;
  };

  const animation = createAnimation(later);
  const keyboard = createKeyboard({
    ...screen,
    send,
    tell,
    onOpen: (view) => later(() => hands.showField(view), 50),
  });
  const views = createViews({
    later,
    settle,
    onDrawn() {
      moved();
      setTimeout(settle, 0);
    },
    onTouchClaim: (...claim) => finger.claim(...claim),
    onCommand(view, ...command) {
      scrolling.command(view, ...command);
      keyboard.command(view, ...command);
    },
  });
  const scrolling = createScrolling({
    ...screen,
    send,
    boxOf: views.boxOf,
    keyboardOver: (box) => Math.max(0, box.y + box.height - height + keyboard.heightNow()),
    onMove: moved,
  });
  const greet = createAppearing({
    ...screen,
    send,
    later,
    focus: (view) => keyboard.command(view, 'focus'),
  });
  const finger = createFinger({ send, scrolling, viewsAt: (x, y) => touched(x, y, drawn()) });
  const hands = createHands({ ...screen, drawn, finger, scrolling, keyboard });

  /** Places all views anew if need be, and tells the app what it wants to know of that. */
  function settle() {
    if (isLaidOut) return;
    isLaidOut = true;
    layOut(views.top(), { ...screen, shiftOf: scrolling.shiftOf, onPlaced: views.setBox });
    const there = [];
    const list = (view) => {
      there.push(view);
      if (!isLeaf(view)) view.children.forEach(list);
    };
    views.top().forEach(list);
    for (const view of there) {
      const { left: x, top: y, ...size } = view.box;
      const layout = { x, y, width: size.width, height: size.height };
      const now = Object.values(layout).join();
      if (view.props.onLayout && told.get(view.tag) !== now) send(view, 'topLayout', { layout });
      told.set(view.tag, now);
      greet(view);
    }
    keyboard.leaveWith(({ tag }) => there.some((view) => view.tag === tag));
  }
  function drawn() {
    settle();
    follow(views.top(), animation.stylesOf);
    return views.top();
  }

  const host = {
    ...screen,
    ...timers,
    stored,
    secure,
    files,
    players,
    photo: `${serviceOfBundle}/cdn/badges/36.png`,
    report,
    measuring: views.measuring,
    views: views.manager,
    animations: animation.module,
    TextEncoder,
    now: () => performance.now(),
    ask: (what, details) => asked.push({ what, details }),
    async fetch(url, { method, headers }, sent, take, fail) {
      try {
        const body = sent?.length ? Buffer.from(sent) : undefined;
        const request = new Request(url.replace(serviceOfBundle, service), { method, headers, body });
        const answer = await ask(request);
        const bytes = new Uint8Array(await answer.arrayBuffer());
        const text = new TextDecoder().decode(bytes);
        guard(() => take({ status: answer.status, url, headers: [...answer.headers], bytes, text }));
      } catch (problem) {
        guard(() => fail(problem.message));
      }
    },
  };
  for (const file of ['host.js', 'expo.js'])
    vm.runInContext(readFileSync(new URL(file, import.meta.url), 'utf8'), world, { filename: file })(host);
  vm.runInContext(readFileSync(bundle, 'utf8'), world, { filename: 'app.js' });
  await pause(0);
  const registry = world.RN$AppRegistry ?? module('AppRegistry');
  registry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });

  return {
    ...hands,
    pause,
    problems,
    /** What the app wanted of the phone: to open a page, to share, to warn. */
    asked,
    stored,
    secure,
    /** The videos and sounds that hold memory now. */
    players,
    keyboard,
    tapAt: finger.tap,
    drag: finger.drag,
    /** How many timers run again and again, for a look at what a page has left behind. */
    intervals: timers.repeating,
    /** Texts that can't be read where they stand. */
    overlaps: () => findOverlaps(drawn(), screen),
    pressBack: () => tell('hardwareBackPress'),
    openLink: (url) => tell('url', { url }),
    setState: (state) => tell('appStateDidChange', { app_state: state }),
    savePicture(file) {
      const sourceOf = (uri) => files.get(uri.startsWith('/') ? `file://${uri}` : uri) ?? uri;
      return savePicture(file, drawn(), {
        ...screen,
        fetch: ask,
        find: (uri) => sourceOf(uri).replace(serviceOfBundle, service),
        stylesOf: animation.stylesOf,
        shiftOf: scrolling.shiftOf,
        textIn: keyboard.textIn,
        keyboardHeight: keyboard.heightNow(),
      });
    },
    /** The phone remembers all but what was on its screen. */
    restart(changes) {
      this.end();
      const { details: isNowRTL = isRTL } = asked.findLast(({ what }) => what === 'direction') ?? {};
      return startPhone({ ...options, stored, secure, files, isRTL: isNowRTL, ...changes });
    },
    end() {
      isOver = true;
      timers.stopAll();
    },
  };
}
