import { findOverlaps } from './overlaps';
import { PHONES } from './phones';
import type { Props, View } from './types';

// The test environment can't open fonts. So all letters are 10 wide here, in lines that are 20 high.
jest.mock('./fonts', () => ({
  widthOf: (words: string) => words.length * 10,
  measuresOf: () => ({ ascent: 15, descent: 5, height: 20 }),
  reachOf: () => ({ above: 12, below: 3 }),
}));

const WHITE = 0xffffffff;
const screen = { ...PHONES.android, scale: 2, isRTL: false };
const { width, height } = screen;

let tag = 0;
function view(name: string, props: Props, [x, y, wide, high]: number[], children: View[] = []): View {
  const at = { x, y, width: wide, height: high };
  const box = { ...at, left: x, top: y, border: [0, 0, 0, 0], inner: [0, 0, 0, 0] } satisfies View['box'];
  return { tag: ++tag, name, props, handle: undefined, children, box, at };
}
const text = (words: string, y: number, x = 100, high = 40) =>
  view('RCTText', {}, [x, y, 200, high], [view('RCTRawText', { text: words }, [0, 0, 0, 0])]);
const box = (y: number, high: number, props: Props = { backgroundColor: WHITE }, children: View[] = []) =>
  view('RCTView', props, [50, y, 250, high], children);
const page = (...children: View[]) =>
  view('RCTScrollView', {}, [0, 0, width, height], [box(0, height, {}, children)]);

const search = (views: View[], up = 0) => findOverlaps(views, screen, () => ({ down: 0, up }));

test.each<[string, View[], string[]]>([
  [
    'a button over the second line',
    [text('Sets\nReps', 100), box(125, 40)],
    ['is partly hidden: Sets\nReps'],
  ],
  ['a button right below', [text('Sets\nReps', 100), box(141, 40)], []],
  ['a button with its own words', [box(100, 40, { backgroundColor: WHITE }, [text('Start', 110)])], []],
  ['a window over all of it', [text('Sets', 100), box(90, 200)], []],
  ['two texts in one place', [text('Sets', 100), text('Reps', 105)], ['lie on one another: Sets / Reps']],
  ['a long word at the edge', [text('Supersets', 100, 330)], ['runs out of the screen: Supersets']],
  ['a frame that is too low', [box(100, 10, { overflow: 'hidden' }, [text('Sets', 100)])], ['is cut: Sets']],
  ['a box that is too low for its lines', [text('Sets\nReps', 100, 100, 30)], ['is cut: Sets\nReps']],
  [
    'a box that is too narrow for a word',
    [text('A superset of twenty rounds'.replaceAll(' ', '_'), 100, 0)],
    ['is cut: A_superset_of_twenty_rounds'],
  ],
  ["Android's three buttons", [text('Sets', height - 30)], ["lies under the phone's own bar: Sets"]],
])('%s', (_, views, found) => {
  expect(search(views)).toEqual(found);
});

test('what can be scrolled out from under a floating button can be read', () => {
  const views = [page(text('Sets\nReps', 100)), box(125, 40)];
  expect(search(views, 10)).toEqual(['is partly hidden: Sets\nReps']);
  expect(search(views, 20)).toEqual([]);
});
