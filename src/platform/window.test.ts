import { windowSize } from './window.web';

afterEach(() => Reflect.deleteProperty(globalThis, 'document'));

test.each([
  ['a phone', [390, 844], [390, 844]],
  ['a narrow phone', [360, 1000], [360, 1000]],
  ['a desktop', [1920, 1080], [430, 932]],
  ['a phone on its side', [844, 390], [430, 390]],
])('the app in the browser of %s', (_, [clientWidth, clientHeight], [width, height]) => {
  Object.assign(globalThis, { document: { documentElement: { clientWidth, clientHeight } } });
  expect(windowSize()).toEqual({ width, height });
});
