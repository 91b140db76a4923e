/*
 * Renders whole body maps with a real store and checks what a user would see: colours, outlines,
 * names, the hint, the legend and the zoom. `show` mounts one or more maps, `touch` plays a press
 * on the figure, and `coloursOf` and `outlined` read the result from the SVG elements. Each test
 * gets a new store and a cleared event mock, so no selection or dismissed hint carries over.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ViewStyle } from 'react-native';
import { LinearGradient, Path, Stop } from 'react-native-svg';
import { Provider } from 'react-redux';
import { provide, quietServices } from '../../runtime/services';
import { resetStore } from '../../store/testing';
import { ThemeProvider, WindowHost } from '../../ui';
import { switchReverse } from '../../ui/theme';
import { MuscleId, MusclesPicker, type MusclesPickerProps, muscleText } from '.';
import { maleBackMuscles, maleFrontMuscles } from './figures';

/**
 * Stands in for the analytics call, so that tests can tell which muscle was reported, or that none
 * was.
 */
const event = jest.fn();
beforeEach(() => {
  jest.useFakeTimers();
  event.mockClear();
  provide({ FacebookManager: { ...quietServices().FacebookManager, event } });
});

afterEach(() => jest.useRealTimers());

/**
 * Kept outside `page` so that a test can look into it, and so that maps shown one after another
 * within a test share its flags.
 */
let store: ReturnType<typeof resetStore>;
beforeEach(() => {
  store = resetStore();
});

/**
 * The props are spread last, so a test can replace the front of the male body. Used with
 * `rerender`, it updates the mounted maps instead of starting new ones.
 */
const page = (...maps: MusclesPickerProps[]) => (
  <Provider store={store}>
    <ThemeProvider>
      <WindowHost>
        {maps.map((props, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the maps stay in order
          <MusclesPicker key={i} position="front" gender="male" {...props} />
        ))}
      </WindowHost>
    </ThemeProvider>
  </Provider>
);
const show = (...maps: MusclesPickerProps[]) => render(page(...maps));

/** The two colours of each gradient of the muscle, in all maps. */
const coloursOf = (muscle: number, shapes = maleFrontMuscles) => {
  const names = shapes.filter(({ muscle_id }) => muscle_id === muscle).map(({ fill }) => fill);
  // Compares just the end of the id, because each map puts something of its own before the name of
  // the fill.
  const gradients = screen
    .UNSAFE_getAllByType(LinearGradient)
    .filter(({ props }) => names.some((name) => props.id.endsWith(name)));
  // Without this, a muscle that isn't drawn would give an empty list and hide a wrong lookup.
  expect(gradients.length).toBeGreaterThan(0);
  const pairs = gradients.map((one) =>
    one
      .findAllByType(Stop)
      .map(({ props }: { props: { stopColor?: string } }) => props.stopColor)
      .join(),
  );
  // A muscle of several shapes gives one pair as long as all of them agree, so a second entry
  // reveals a shape or map with other colours.
  return [...new Set(pairs)];
};

/**
 * Black strokes mark the selected muscle, so 0 means that nothing is selected.
 */
const outlined = () => screen.UNSAFE_getAllByType(Path).filter(({ props }) => props.stroke === '#000').length;

/**
 * `slide` moves the finger down before it lifts. More than 14 points make the figure ignore the
 * touch.
 */
function touch(x: number, y: number, slide = 0) {
  const figure = screen.getByTestId('bodyFigure');
  fireEvent(figure, 'responderGrant', { nativeEvent: { locationX: x, locationY: y } });
  fireEvent(figure, 'responderRelease', { nativeEvent: { locationX: x, locationY: y + slide } });
}

test('a muscle takes the colours of its last entry, every other one the lowest or the neutral colour', () => {
  // Two entries for the chest show that the later one wins. The casts let in a number written as
  // text and an entry without colours, both of which must end in the neutral colour.
  const muscles: MusclesPickerProps['muscles'] = [
    { muscle_id: MuscleId.chest, colors: ['red', 'red'] },
    { muscle_id: MuscleId.chest, colors: ['blue', 'navy'] },
    { muscle_id: String(MuscleId.abs) as never, colors: ['red', 'red'] },
    { muscle_id: MuscleId.biceps } as never,
  ];
  const ignored: MusclesPickerProps['muscles'] = [{ muscle_id: MuscleId.neck, colors: ['red', 'red'] }];
  show({ muscles, disabledMuscles: ignored });
  expect(coloursOf(MuscleId.chest)).toEqual(['blue,navy']);
  for (const muscle of [MuscleId.abs, MuscleId.biceps, MuscleId.neck])
    expect(coloursOf(muscle)).toEqual(['#E9E9E9,#E9E9E9']);
  // With `disabled` the two lists swap roles: the colours now come from `disabledMuscles`, and the
  // neck falls back to the given `minColor`.
  screen.rerender(
    page({ muscles: ignored, disabledMuscles: muscles, disabled: true, minMaxColors: { minColor: 'grey' } }),
  );
  expect(coloursOf(MuscleId.chest)).toEqual(['blue,navy']);
  expect(coloursOf(MuscleId.neck)).toEqual(['grey,grey']);
});

test('a touched muscle is outlined as a whole, named and passed on; turning the body forgets it', () => {
  const goToMuscleDetails = jest.fn();
  show({ defaultScale: 0.5, enableRotation: true, goToMuscleDetails });
  // At scale 0.5 this is the point 116, 124 of the drawing, on the chest.
  touch(58, 62);
  expect(event).toHaveBeenCalledWith('clickontargetmuscle', { musclegroup: 'Chest' });
  // The chest has more than one outline to mark, so the count is taken from the figure's data.
  expect(outlined()).toBe(maleFrontMuscles.filter(({ id }) => id === 'Chest').length);
  const details = screen.getByRole('button', { name: 'الصدر' });
  // The arrow is drawn for left to right.
  const [arrow] = details.findAll(({ props }: { props: { style?: ViewStyle } }) => props.style?.transform);
  expect(arrow.props.style).toEqual(switchReverse(true));
  fireEvent.press(details);
  expect(goToMuscleDetails).toHaveBeenCalledWith(expect.objectContaining({ id: 'Chest', position: 'front' }));

  fireEvent.press(screen.getByRole('button', { name: /الناحية التانية/ }));
  expect(outlined()).toBe(0);
  expect(screen.queryByText('الصدر')).toBeNull();
  // Finding gradients of the glutes proves that the back is now drawn; `coloursOf` would fail
  // otherwise.
  expect(coloursOf(MuscleId.glutes, maleBackMuscles)).toHaveLength(1);
  // A screen reader gets to the muscles one by one.
  fireEvent(screen.getByRole('radio', { name: 'المؤخرة' }), 'click', {});
  expect(screen.getByRole('radio', { name: 'المؤخرة' })).toBeChecked();
});

test('a touch on the head, one that scrolls, and one on a disabled map pick nothing', () => {
  show({});
  touch(133, 35);
  // Starts on the chest, where a still finger would pick it, so the slide of 40 points alone
  // prevents the selection.
  touch(115, 125, 40);
  expect(outlined()).toBe(0);
  screen.rerender(page({ disabled: true }));
  expect(screen.queryByTestId('bodyFigure')).toBeNull();
  expect(screen.queryAllByRole('radio')).toHaveLength(0);
  // Covers all three cases at once, because the mock isn't cleared in between.
  expect(event).not.toHaveBeenCalled();
});

test('the hint shows with the first muscle, until it is closed once', () => {
  show({});
  const hint = /تعرف أكتر عن العضلة/;
  expect(screen.queryByText(hint)).toBeNull();
  touch(115, 125);
  expect(screen.getByText(hint)).toBeTruthy();
  // The press opens the details, which must dismiss the hint as a side effect.
  fireEvent.press(screen.getByRole('button', { name: 'الصدر' }));
  expect(store.getState().globalState.isMusclePickerButtonToolTipHidden).toBe(true);
  // The new map has no selection of its own but the same store, so the hint can be missing only
  // because of the flag.
  screen.unmount();
  show({});
  touch(115, 125);
  expect(screen.queryByText(hint)).toBeNull();
});

test('the legend shows the colours it is given, the third for moderate activity', () => {
  // Takes the last style of each dot, the one that carries its colour.
  const dots = () =>
    ['minColor', 'lowColor', 'highColor', 'maxColor'].map(
      (name) => screen.getByTestId(name).props.style.flat().at(-1).backgroundColor,
    );
  show({ enableActiveBar: true });
  expect(dots()).toEqual(['#ADBEDF', '#4A77CE', '#F4AA77', '#FF6A05']);
  // An empty `lowColor` and a missing `maxColor` must both fall back to the defaults.
  screen.rerender(
    page({ enableActiveBar: true, minMaxColors: { minColor: 'red', lowColor: '', highColor: 'blue' } }),
  );
  expect(dots()).toEqual(['red', '#4A77CE', 'blue', '#FF6A05']);
});

test('two maps of one figure keep their colours apart', () => {
  const map = (color: string): MusclesPickerProps => ({
    muscles: [{ muscle_id: MuscleId.abs, colors: [color, color] }],
  });
  show(map('red'), map('blue'));
  expect(coloursOf(MuscleId.abs).sort()).toEqual(['blue,blue', 'red,red']);
  // Both maps draw the same shapes, so equal ids would let one map's gradient colour the other.
  const names = screen.UNSAFE_getAllByType(LinearGradient).map(({ props }) => props.id);
  expect(new Set(names).size).toBe(names.length);
});

test('zooming out ends at a tenth', () => {
  show({ enableScale: true, defaultScale: 0.3 });
  const width = () => screen.getByTestId('bodyFigure').props.style.width;
  // Two presses lead from 0.3 to 0.1 and the other two must change nothing: 267 * 0.1 = 26.7. One
  // step up then gives 0.2, or 53.4.
  for (let i = 0; i < 4; i++) fireEvent.press(screen.getByText('-'));
  expect(width()).toBeCloseTo(26.7);
  fireEvent.press(screen.getByText('+'));
  expect(width()).toBeCloseTo(53.4);
});

test('a muscle is called as its reader calls it, and one that the app has no word for as it comes', () => {
  // The last two have no translation and must come back unchanged.
  expect(['Quadriceps', 'lower back', 'Soleus', 'disabled'].map(muscleText)).toEqual([
    'الفخد من قدام',
    'أسفل الضهر',
    'Soleus',
    'disabled',
  ]);
});
