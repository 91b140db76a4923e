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
  /** Openings and retries that found nothing. */
  failures: number;
}

function LazyView({ code, ...props }: { code: Code }) {
  const [isMissing, setMissing] = useState(false);
  const [, redraw] = useState(0);
  // As it was drawn: a preload may have brought the screen since.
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
  /** Fetches the code ahead of the first opening; if that fails, the opening tries again. */
  preload(): void;
};

/**
 * A screen whose code loads when it is first opened. In a browser that takes the network, so a failed load can
 * be tried again, which React's own `lazy` can't. The code of the screen that mostly comes `next` arrives while this
 * one is used.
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
