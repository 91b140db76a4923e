import { type ComponentType, useEffect, useState } from 'react';
import { takeNewRelease } from '../../platform/newRelease';
import { whenIdle } from '../../platform/whenIdle';
import { MissingScreen } from './MissingScreen';
import { WaitingScreen } from './WaitingScreen';

// The library hands each screen its own navigation and route, whose types differ from route to route.
// biome-ignore lint/suspicious/noExplicitAny: a table of screens can't name them all
export type AnyScreen = ComponentType<any>;

interface Code {
  load(): Promise<void>;
  screen?: AnyScreen;
  next?: () => LazyScreen;
  /** How often the code was missing when the screen was opened or tried again. Failed preloads don't count. */
  failures: number;
}

function LazyView({ code, ...props }: { code: Code }) {
  const [isMissing, setMissing] = useState(false);
  const [, redraw] = useState(0);
  // Whether this render had the code: a preload may have loaded it since.
  const isDrawn = Boolean(code.screen);
  useEffect(() => {
    if (isDrawn || isMissing) return undefined;
    let isShown = true;
    code.load().then(
      () => isShown && redraw((count) => count + 1),
      () => {
        if (!isShown) return;
        setMissing(true);
        code.failures++;
        if (code.failures > 1) void takeNewRelease();
      },
    );
    return () => {
      isShown = false;
    };
  }, [code, isDrawn, isMissing]);
  useEffect(() => {
    return isDrawn ? whenIdle(() => code.next?.().preload()) : undefined;
  }, [code, isDrawn]);
  if (code.screen) return <code.screen {...props} />;
  return isMissing ? <MissingScreen onRetry={() => setMissing(false)} /> : <WaitingScreen />;
}

export type LazyScreen = ComponentType<object> & {
  /** Loads the code before the screen is first opened. If that fails, it is loaded when the screen opens. */
  preload(): void;
};

/**
 * A screen whose code is loaded when it is first opened. A browser needs the network for that, so unlike with React's
 * `lazy`, a failed load can be tried again. While the screen is in use, the code of the `next` one, which mostly
 * follows, is preloaded.
 */
export function lazyScreen(fetchScreen: () => Promise<AnyScreen>, next?: () => LazyScreen): LazyScreen {
  const code: Code = {
    next,
    failures: 0,
    load: async () => {
      code.screen ??= await fetchScreen();
    },
  };
  return Object.assign((props: object) => <LazyView {...props} code={code} />, {
    preload: () => void code.load().catch(() => undefined),
  });
}
