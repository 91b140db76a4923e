type Page = typeof import('./otherPages.web');

/** Opens another tab of the same browser. Each tab has its own copy of the code. */
function openPage(): Page {
  let page: Page | undefined;
  jest.isolateModules(() => {
    page = require('./otherPages.web');
  });
  return page as Page;
}

const setBrowser = (navigator: object) =>
  Object.defineProperty(globalThis, 'navigator', { value: navigator, configurable: true });
afterEach(() => Reflect.deleteProperty(globalThis, 'navigator'));

test('a page knows by its name whether another one is open still', async () => {
  const held: { name: string }[] = [];
  const locks = {
    request: async (name: string) => void held.push({ name }),
    query: async () => ({ held }),
  };
  setBrowser({ locks });
  const [first, second] = [openPage(), openPage()];
  const name = first.nameOfPage();
  expect(first.nameOfPage()).toBe(name);
  expect([await first.isOpenElsewhere(name), await second.isOpenElsewhere(name)]).toEqual([false, true]);
  // The first tab is closed.
  held.length = 0;
  expect(await second.isOpenElsewhere(name)).toBe(false);
});

test('a browser that has no locks knows of no other page', async () => {
  setBrowser({});
  const name = openPage().nameOfPage();
  expect(await openPage().isOpenElsewhere(name)).toBe(false);
});

test('two pages do the same work one after the other, also where the browser has no locks', async () => {
  let last: Promise<unknown> = Promise.resolve();
  const request = (_: string, task: () => Promise<unknown>) => {
    last = last.then(task);
    return last;
  };
  const done: string[] = [];
  const work = (page: string) => async () => {
    done.push(`${page} begins`);
    await new Promise(setImmediate);
    done.push(`${page} ends`);
  };
  setBrowser({ locks: { request } });
  await Promise.all(['first', 'second'].map((page) => openPage().inTurnOfPages('send', work(page))));
  expect(done).toEqual(['first begins', 'first ends', 'second begins', 'second ends']);
  setBrowser({});
  await openPage().inTurnOfPages('send', work('third'));
  expect(done.at(-1)).toBe('third ends');
});
