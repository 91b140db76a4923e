type Page = typeof import('./otherPages.web');

/** Each page runs the code anew, in one browser. */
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
  // It is closed.
  held.length = 0;
  expect(await second.isOpenElsewhere(name)).toBe(false);
});

test('a browser that has no locks knows of no other page', async () => {
  setBrowser({});
  const name = openPage().nameOfPage();
  expect(await openPage().isOpenElsewhere(name)).toBe(false);
});
