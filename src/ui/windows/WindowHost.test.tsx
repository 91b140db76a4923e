/*
 * Checks how windows behave together with the host, the back key and real navigators: their order,
 * who gets a press, when they close and what their content finds. The tests draw a `WindowHost`
 * around small components and compare lists of texts. `everything` reads all of them from the
 * bottom up, `inSight` leaves out what is covered or closing. The timers are fake, so a closing
 * window stays in the tree until `settle` lets its animation end.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationProp } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { BackHandler, Keyboard, StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { carryIntoWindows, useBackKey, Window, WindowHost, type WindowProps, WindowStack } from '.';

/**
 * The jest mock of `BackHandler` has this method, but the library's types don't, hence the cast.
 */
const { mockPressBack: pressBackKey } = BackHandler as never as { mockPressBack(): boolean };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
/**
 * Longer than the closing animation, which takes 210 ms by default. Without it, closed windows
 * would still be among `everything`.
 */
const settle = () => act(() => jest.advanceTimersByTime(1000));

const textOf = ({ props }: { props: { children?: ReactNode } }) => props.children;
/** All texts from the bottom up, those under an open window included. */
const everything = () => screen.getAllByText(/./, { includeHiddenElements: true }).map(textOf);
const inSight = () => screen.queryAllByText(/./).map(textOf);

const Sign = ({ text, ...look }: WindowProps & { text: string }) => (
  <Window {...look}>
    <Text>{text}</Text>
  </Window>
);

// The signs are written in another order than they have to lie in: "offline" comes first and ends
// on top.
test('windows lie by layer, then in order of opening; a busy overlay lies right over its owner', () => {
  const draw = (isBusy: boolean) => (
    <WindowHost>
      <Text>screen</Text>
      <Sign layer="offline" text="offline" />
      <Sign layer="notice" isModal={false} text="notice" />
      <Window>
        <Text>popup</Text>
        {isBusy && <Sign isOverOwner text="popup is busy" />}
      </Window>
      <Sign text="dialog" />
      <Sign layer="rating" text="rating" />
      {isBusy && <Sign isOverOwner text="screen is busy" />}
    </WindowHost>
  );
  render(draw(false));
  expect(everything()).toEqual(['screen', 'rating', 'popup', 'dialog', 'notice', 'offline']);
  // Both overlays open after "dialog" and yet lie below it. "popup is busy" follows its popup, and
  // "screen is busy", whose owner is no window, comes lowest in the layer of the screens.
  screen.rerender(draw(true));
  expect(everything()).toEqual([
    'screen',
    'rating',
    'screen is busy',
    'popup',
    'popup is busy',
    'dialog',
    'notice',
    'offline',
  ]);
  // For screen readers there is only the topmost window.
  expect(inSight()).toEqual(['offline']);
});

// A child that is `false` still counts in `WindowStack`, so the sheet has order 2 in both renders,
// between the question with 1 and the news with 3. "countries" gets the sheet's 2 through the
// carried context. "other" is outside of the stack, has the default 0 and lies lowest.
test('windows of a stack lie in its order, whichever opened first, each with what it has opened', () => {
  const draw = (isAsking: boolean, isNews: boolean) => (
    <WindowHost>
      <WindowStack>
        {isAsking && <Sign text="question" />}
        <Window>
          <Text>sheet</Text>
          {isAsking && <Sign text="countries" />}
        </Window>
        {isNews && <Sign text="news" />}
      </WindowStack>
      <Sign text="other" />
    </WindowHost>
  );
  render(draw(false, true));
  expect(everything()).toEqual(['other', 'sheet', 'news']);
  screen.rerender(draw(true, true));
  expect(everything()).toEqual(['other', 'question', 'sheet', 'countries', 'news']);
});

const taken: string[] = [];
/**
 * `push` returns the new length, so the result is true: the listener reports the press as handled.
 */
const take = (name: string) => () => taken.push(name) > 0;
function Listener({ name }: { name: string }) {
  useBackKey(take(name));
  return null;
}

// The strip is open throughout and has a callback, but it isn't modal, so its name must not turn
// up in `taken`. The list grows over the whole test.
test('the back key belongs to the window in front, and to the screen when none is open', () => {
  const draw = (...open: string[]) => (
    <WindowHost>
      {open.includes('sheet') && (
        <Window onBackKey={take('sheet')}>{open.includes('page') && <Listener name="page" />}</Window>
      )}
      {open.includes('deaf') && <Sign text="deaf" />}
      <Sign isModal={false} onBackKey={take('strip')} text="strip" />
      {open.includes('screen') && <Listener name="screen" />}
    </WindowHost>
  );
  render(draw('screen', 'sheet'));
  expect(pressBackKey()).toBe(true);
  screen.rerender(draw('screen', 'sheet', 'page'));
  expect(pressBackKey()).toBe(true);
  // "deaf" has no callback. The press still counts as handled, and neither the page nor the sheet
  // below hears of it.
  screen.rerender(draw('screen', 'sheet', 'page', 'deaf'));
  expect(pressBackKey()).toBe(true);
  expect(taken).toEqual(['sheet', 'page']);
  screen.rerender(draw('screen'));
  expect(pressBackKey()).toBe(true);
  expect(taken).toEqual(['sheet', 'page', 'screen']);
  // With the strip alone nobody takes the key, and the phone may do what it does by default.
  screen.rerender(draw());
  expect(pressBackKey()).toBe(false);
});

/**
 * The host draws windows outside of the `Room` provider. If the context weren't registered, the
 * content would show "none" instead of "kitchen".
 */
const Room = carryIntoWindows(createContext('none'));
const RoomName = () => <Text>{use(Room)}</Text>;
const drawn = jest.fn();
/**
 * The window is open while `count` is 1 or 2. The press that makes it 3 closes it.
 */
function Counter() {
  const [count, setCount] = useState(0);
  drawn();
  return (
    <>
      <Text onPress={() => setCount(1)}>open</Text>
      {count > 0 && count < 3 && (
        <Window>
          <Text onPress={() => setCount(count + 1)}>{`count ${count}`}</Text>
          <RoomName />
        </Window>
      )}
    </>
  );
}

test('opening draws the screen below once; the content follows its owner and leaves as it was', () => {
  render(
    <WindowHost>
      <Room value="kitchen">
        <Counter />
      </Room>
    </WindowHost>,
  );
  // Forgets the first render, so that the one call expected below is the render caused by the
  // press. Opening the window must not add a second one.
  drawn.mockClear();
  fireEvent.press(screen.getByText('open'));
  settle();
  expect(drawn).toHaveBeenCalledTimes(1);
  expect(inSight()).toEqual(['count 1', 'kitchen']);

  fireEvent.press(screen.getByText('count 1'));
  fireEvent.press(screen.getByText('count 2'));
  // The window is closing: it no longer hides the screen, but keeps its last content, "count 2",
  // until the animation has ended.
  expect(inSight()).toEqual(['open']);
  expect(everything()).toEqual(['open', 'count 2', 'kitchen']);
  settle();
  expect(everything()).toEqual(['open']);
});

/**
 * Set whenever `First` renders, so that the tests can navigate from outside the tree.
 */
let navigation: NativeStackNavigationProp<ParamListBase>;
const RouteName = () => <Text>{`popup of ${useRoute().name}`}</Text>;
function First() {
  navigation = useNavigation<typeof navigation>();
  return (
    <Window>
      <RouteName />
    </Window>
  );
}
const Second = () => <Text>second</Text>;
const Stack = createNativeStackNavigator();

// `First` stays mounted under `Second`, so its window isn't closed by unmounting but because the
// screen is no longer in front.
test('a covered screen keeps its windows to itself until it is back', () => {
  render(
    <WindowHost>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="First" component={First} />
          <Stack.Screen name="Second" component={Second} />
        </Stack.Navigator>
      </NavigationContainer>
    </WindowHost>,
  );
  expect(inSight()).toEqual(['popup of First']);
  act(() => navigation.navigate('Second'));
  settle();
  expect(everything()).toEqual(['second']);
  act(() => navigation.goBack());
  settle();
  expect(inSight()).toEqual(['popup of First']);
});

const Tab = createBottomTabNavigator();
/**
 * The tab is drawn when it is first visited, and leaves at once. The tabs know no "Second", so the
 * request goes up to the stack around them. The change of tab and the new page thus come in one
 * go, and the window of `First` still has to close.
 */
function Hasty() {
  const { navigate } = useNavigation<typeof navigation>();
  useEffect(() => navigate('Second'), [navigate]);
  return null;
}
const Tabs = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }} tabBar={() => null}>
    <Tab.Screen name="First" component={First} />
    <Tab.Screen name="Hasty" component={Hasty} />
  </Tab.Navigator>
);

test('a tab closes its windows also when the next tab opens a page at once', () => {
  render(
    <WindowHost>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Tabs" component={Tabs} />
          <Stack.Screen name="Second" component={Second} />
        </Stack.Navigator>
      </NavigationContainer>
    </WindowHost>,
  );
  expect(inSight()).toEqual(['popup of First']);
  act(() => navigation.navigate('Hasty'));
  settle();
  expect(everything()).toEqual(['second']);
});

const BARS = { top: 24, bottom: 48, left: 0, right: 0 };
function Bars({ name }: { name: string }) {
  const { top, bottom } = useSafeAreaInsets();
  return <Text testID={name}>{`${top} ${bottom}`}</Text>;
}

test("a window keeps its content clear of the phone's own bars, or leaves that to it", () => {
  render(
    <WindowHost insets={BARS}>
      <Window style={{ padding: 5, backgroundColor: 'red' }}>
        <Bars name="page" />
        <Window isUnderBars>
          <Bars name="video" />
        </Window>
      </Window>
    </WindowHost>,
  );
  // Walks up from the text to the root. Components are skipped, since they would give the style of
  // their view a second time. `padding: 5` isn't found, because `flatten` doesn't split it into
  // sides, so what remains are the frames that make room for the bars.
  const framesOf = (name: string) => {
    const styles = [];
    for (
      let view = screen.getByTestId(name, { includeHiddenElements: true }).parent;
      view;
      view = view.parent
    )
      if (typeof view.type === 'string') styles.push(StyleSheet.flatten(view.props.style));
    return styles.filter((style) => style?.paddingTop !== undefined);
  };
  expect(framesOf('page')).toEqual([
    expect.objectContaining({ paddingTop: 24, paddingBottom: 48, backgroundColor: 'red' }),
  ]);
  // The inner window isn't drawn inside the outer one but next to it, so the outer padding doesn't
  // show up here either.
  expect(framesOf('video')).toEqual([]);
  // The content gets as insets only what the window has left to it.
  expect(everything()).toEqual(['0 0', '24 48']);
});

test('a window takes the keyboard from what it covers', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const draw = (isOpen: boolean) => <WindowHost>{isOpen && <Sign text="popup" testID="popup" />}</WindowHost>;
  render(draw(false));
  // The host alone must leave the keyboard as it is; the opening window puts it away, and does so
  // once.
  expect(dismiss).not.toHaveBeenCalled();
  screen.rerender(draw(true));
  expect(dismiss).toHaveBeenCalledTimes(1);
});
