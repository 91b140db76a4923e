let resize: () => void;
let windowSize: typeof import('./window.web').windowSize;

beforeAll(() => {
  const addEventListener = (_name: string, listener: () => void) => {
    resize = listener;
  };
  Object.assign(globalThis, { window: { addEventListener } });
  ({ windowSize } = require('./window.web'));
});
afterEach(() => Reflect.deleteProperty(globalThis, 'document'));

/** Sets the size of the page. `reads` counts how often that is measured. */
function show([clientWidth, clientHeight]: number[]) {
  const asked = { reads: 0 };
  const documentElement = {
    clientHeight,
    get clientWidth() {
      asked.reads++;
      return clientWidth;
    },
  };
  Object.assign(globalThis, { document: { documentElement } });
  resize();
  return asked;
}

test.each([
  ['a phone', [390, 844], [390, 844]],
  ['a narrow phone', [360, 1000], [360, 1000]],
  ['a desktop', [1920, 1080], [430, 932]],
  ['a phone on its side', [844, 390], [430, 390]],
])('the app in the browser of %s', (_, page, [width, height]) => {
  const asked = show(page);
  expect(windowSize()).toEqual({ width, height });
  expect(windowSize()).toBe(windowSize());
  // Each measurement makes the browser compute the layout.
  expect(asked.reads).toBe(1);
});

test('a page that has no size yet is asked again', () => {
  show([0, 0]);
  expect(windowSize()).toEqual({ width: 0, height: 0 });
  const { documentElement } = document;
  Object.defineProperty(documentElement, 'clientWidth', { value: 390 });
  Object.assign(documentElement, { clientHeight: 844 });
  expect(windowSize()).toEqual({ width: 390, height: 844 });
});
