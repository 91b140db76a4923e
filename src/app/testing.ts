import type { StandIn } from '../../service/types';

type Element = ReturnType<typeof import('@testing-library/react-native').screen.getByText>;

const textOf = (node: string | number | Element): string =>
  typeof node === 'object' ? node.children.map(textOf).join('') : String(node);

type Storage = typeof import('@react-native-async-storage/async-storage').default;

/** What a phone remembers. */
interface Kept {
  stored: Record<string, string>;
  session?: string | null;
}

/** A new process, which finds what the phone has kept: modules of its own. */
async function startProcess(service: StandIn, kept: Kept) {
  const now = new Date();
  jest.resetModules();
  const native = require('@testing-library/react-native') as typeof import('@testing-library/react-native');
  const { fakeTime } = require('../store/actions/testing') as typeof import('../store/actions/testing');
  // React Native has put other timers in their place. Those of the last process are gone.
  fakeTime(now);

  const storage = require('@react-native-async-storage/async-storage') as Storage;
  const secure = require('expo-secure-store') as typeof import('expo-secure-store');
  await storage.multiSet(Object.entries(kept.stored));
  if (kept.session) await secure.setItemAsync('session', kept.session);

  const tools = require('../widgets/screen/testing') as typeof import('../widgets/screen/testing');
  const { navigationRef } =
    require('./navigation/navigationRef') as typeof import('./navigation/navigationRef');
  const http = require('../platform/http') as typeof import('../platform/http');
  const { createElement } = require('react') as typeof import('react');
  require('./globals');
  const { Setup } = require('./Setup') as typeof import('./Setup');
  http.replaceFetch(service.fetch);
  native.render(createElement(Setup));
  const { press, find, type, wait } = tools;
  return { native, storage, secure, navigationRef, press, find, type, wait };
}

/**
 * For tests: a phone with the whole app, over a service in process. Each start is a new process that finds what the last
 * one has stored; whatever that one was about to do never happens. Time has to be fake: it is that of the service, too.
 */
export async function createPhone(service: StandIn, kept: Kept) {
  let process = await startProcess(service, kept);
  const wait = (ms: number) => process.wait(ms);
  const untilStarted = async () => {
    const isSplash = () => [undefined, 'Home'].includes(process.navigationRef.getCurrentRoute()?.name);
    for (let second = 0; second < 3 || (isSplash() && second < 15); second++) await wait(1000);
  };
  await untilStarted();
  return {
    async restart(): Promise<void> {
      const { storage, secure, native } = process;
      const stored = Object.fromEntries(await storage.multiGet(await storage.getAllKeys())) as Kept['stored'];
      const session = await secure.getItemAsync('session');
      native.screen.unmount();
      process = await startProcess(service, { stored, session });
      await untilStarted();
    },
    wait,
    press: (name: string, ms = 1000) => process.press(name, ms),
    /** What carries this text, or the tab or box of this name. */
    async touch(name: string | { role: string; name: RegExp | string; at?: number }): Promise<void> {
      const { screen, fireEvent } = process.native;
      const found =
        typeof name === 'string'
          ? screen.getByText(name)
          : screen.getAllByRole(name.role as never, { name: name.name })[name.at ?? 0];
      fireEvent.press(found);
      await wait(1000);
    },
    type: (label: string, text: string) => process.type(label, text),
    async go(...to: [page: string, params?: object]): Promise<void> {
      await process.native.act(async () => process.navigationRef.navigate(...(to as never)));
      await wait(1000);
    },
    /** All that can be read now, in its order. */
    texts: (): string =>
      process.native.screen
        .queryAllByText(/./)
        .map((text) => textOf(text))
        .join('|'),
    /** What a button says, with figures that screen readers are told in other words. */
    contentOf: (name: string): string => textOf(process.find(name)),
    get screen() {
      return process.native.screen;
    },
  };
}
