/*
 * Checks that buttons in a mirrored row on iOS can be pressed although the position measured for
 * them is wrong sideways. `touch` plays a whole press through the responder events, with a move in
 * between that makes the button compare the finger with its own place.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { direction } from '../../platform/direction';
import { FadingButton } from '../wrappers/FadingButton';
import { TrivonaPressable } from '../wrappers/plain';
import { TrivonaScrollView } from '../wrappers/TrivonaScrollView';

/** The phone reports a position for the button that is far away from the finger. */
const currentTarget = {
  // The last two numbers are the place on the page: the button seems to span 900 to 1000 sideways
  // and 200 to 250 downwards. The finger at 150, 220 is thus 750 to its left, but at the right
  // height.
  measure: (tell: (...place: number[]) => void) => tell(0, 0, 100, 50, 900, 200),
};

function touch(name: string, pageY = 220) {
  const button = screen.getByRole('button', { name });
  const event = (y: number) => {
    const finger = { pageX: 150, pageY: y, identifier: 1, timestamp: 1 };
    return {
      currentTarget,
      dispatchConfig: {},
      persist: () => undefined,
      nativeEvent: { ...finger, touches: [finger], changedTouches: [finger] },
    };
  };
  fireEvent(button, 'responderGrant', event(220));
  fireEvent(button, 'responderMove', event(pageY));
  fireEvent(button, 'responderRelease', event(pageY));
}

test('a finger that trembles still presses in a row that scrolls from right to left', () => {
  jest.useFakeTimers();
  // Together with the horizontal scroll view on iOS, this makes `Scroller` announce a mirrored row
  // to the buttons.
  jest.spyOn(direction, 'isRightToLeft').mockReturnValue(true);
  const press = jest.fn();
  render(
    <TrivonaScrollView horizontal>
      <TrivonaPressable role="button" aria-label="card" onPress={() => press('card')} />
      <FadingButton aria-label="more" onPress={() => press('more')} />
    </TrivonaScrollView>,
  );
  touch('card');
  touch('more');
  expect(press.mock.calls).toEqual([['card'], ['more']]);
  // A finger that moves far up or down still cancels the press.
  touch('card', 400);
  // Still the two presses from before: at 400 the finger is 150 below the button's lower edge.
  expect(press).toHaveBeenCalledTimes(2);
});
