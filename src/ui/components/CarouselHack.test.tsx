/*
 * Checks how CarouselHack keeps its rows and dots in step, and which items SnapCarousel draws.
 * Scrolling is simulated by firing events with made-up sizes at the scroll views. The outcome is
 * read from the `index` props of the rows, the label of the dots and the texts drawn.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { resetStore } from '../../store/testing';
import { TrivonaScrollView } from '../wrappers/TrivonaScrollView';
import { CarouselHack } from './CarouselHack';
import { SnapCarousel } from './SnapCarousel';

beforeEach(() => void resetStore({ appState: { selectedLanguage: 3 } }));

const item = ({ index }: { index: number }) => <Text>{index}</Text>;
const active = () => screen.getByLabelText(/ of /).props.accessibilityLabel;

/**
 * Ends a swipe of one row at the given item. The offset is counted in the row's own `itemWidth`,
 * because the upper row's items are 90 narrower than those of the lower row.
 */
function settleAt(row: number, index: number): void {
  const { itemWidth } = screen.UNSAFE_getAllByType(SnapCarousel)[row].props;
  const size = { width: 300, height: 10 };
  fireEvent(screen.UNSAFE_getAllByType(TrivonaScrollView)[row], 'momentumScrollEnd', {
    nativeEvent: {
      contentOffset: { x: index * itemWidth, y: 0 },
      contentSize: size,
      layoutMeasurement: size,
    },
  });
}

test('the lower row follows the upper one, both from the last item on; the dots follow both', () => {
  render(<CarouselHack data={['a', 'b', 'c']} carouselItem={item} carouselItem2={item} />);
  const shown = () => screen.UNSAFE_getAllByType(SnapCarousel).map(({ props }) => props.index);
  expect([shown(), active()]).toEqual([[2, 2], '3 of 3']);
  settleAt(0, 0);
  // The upper row's `index` stays at 2, since it is given the fixed start. The lower row is given
  // the active item.
  expect([shown(), active()]).toEqual([[2, 0], '1 of 3']);
  // Wider items: the row stays at the one to which the user has scrolled.
  const resize = (...size: number[]) =>
    fireEvent(screen.UNSAFE_getAllByType(TrivonaScrollView)[0], 'contentSizeChange', ...size);
  const scrollTo = jest.mocked(ScrollView.prototype.scrollTo);
  resize(900, 20);
  // The user has settled at item 0, so the offset is 0 at any width, although the `index` prop
  // still says 2.
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 0, animated: false });
  scrollTo.mockClear();
  // A higher item is no reason to interrupt the user's scrolling.
  resize(900, 30);
  expect(scrollTo).not.toHaveBeenCalled();
  settleAt(1, 1);
  expect([shown(), active()]).toEqual([[2, 1], '2 of 3']);
});

test('there is one row where only one kind of item is drawn, as wide as its user says', () => {
  render(<CarouselHack data={['a', 'b']} carouselItem={item} carouselProps={{ itemWidth: 111 }} />);
  // `carouselProps` are spread after the defaults, so 111 replaces the usual width.
  expect(screen.UNSAFE_getAllByType(SnapCarousel).map(({ props }) => props.itemWidth)).toEqual([111]);
});

test('only the items near the middle are drawn', () => {
  const row = { data: [...'abcdef'], width: 300, itemWidth: 300, index: 0, onSettle: jest.fn() };
  render(<SnapCarousel {...row} renderItem={item} />);
  const drawn = () => screen.getAllByText(/\d/).map(({ props }) => props.children);
  expect(drawn()).toEqual([0, 1]);
  fireEvent.scroll(screen.UNSAFE_getByType(TrivonaScrollView), {
    nativeEvent: {
      contentOffset: { x: 900, y: 0 },
      contentSize: { width: 1800, height: 10 },
      layoutMeasurement: { width: 300, height: 10 },
    },
  });
  // An offset of 900 with items of 300 puts item 3 in the middle, drawn with a neighbour on each
  // side. Item 0 above had a neighbour on one side only.
  expect(drawn()).toEqual([2, 3, 4]);
});
