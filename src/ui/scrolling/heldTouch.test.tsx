/*
 * Checks which drags the phone components claim through `holdTouch`, by asking `watchTouch` as a
 * sheet around them would. The claims depend on the scroll position, which the test changes by
 * reporting the end of a momentum.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { TrivonaFlatList, TrivonaScrollView, TrivonaTextInput } from '..';
import { type SwipeDirection, watchTouch } from './heldTouch';

const WAYS: SwipeDirection[] = ['up', 'down', 'left', 'right'];

/** The directions in which a component around the touched one must not follow the finger. */
function heldAfterTouchOn(id: string): SwipeDirection[] {
  const isHeld = (way: SwipeDirection) => {
    // Has to come before the touch, since it empties the shared list of claims that the touch then
    // fills.
    const ask = watchTouch({} as never, way);
    fireEvent(screen.getByTestId(id), 'touchStart', {});
    return ask();
  };
  return WAYS.filter(isHeld);
}

const scrollTo = (id: string, y: number) =>
  fireEvent(screen.getByTestId(id), 'momentumScrollEnd', { nativeEvent: { contentOffset: { x: 0, y } } });

test('on phones a field keeps all drags, a list those that it can still follow', () => {
  render(
    <>
      <TrivonaTextInput testID="field" />
      <TrivonaScrollView testID="page" />
      <TrivonaFlatList testID="list" data={[]} renderItem={null} />
      <TrivonaScrollView testID="wheel" contentOffset={{ x: 0, y: 400 }} />
      <TrivonaScrollView testID="row" horizontal />
    </>,
  );
  expect(heldAfterTouchOn('field')).toEqual(WAYS);
  // It starts at 400, so it can follow the finger both ways without having been scrolled.
  expect(heldAfterTouchOn('wheel')).toEqual(['up', 'down']);
  expect(heldAfterTouchOn('row')).toEqual(['left', 'right']);
  for (const id of ['page', 'list']) {
    // At the top, only a finger moving up scrolls the content; a pull down is left to the
    // component around it.
    expect(heldAfterTouchOn(id)).toEqual(['up']);
    scrollTo(id, 120);
    expect(heldAfterTouchOn(id)).toEqual(['up', 'down']);
    scrollTo(id, 0);
    expect(heldAfterTouchOn(id)).toEqual(['up']);
  }
});
