/*
 * Tests what a press on a card of the checklist sets off. `heard` collects the recorded events and
 * the callbacks of the card in one list, so an assertion covers their order and their number
 * together. `show` renders a card with working defaults, which each test overrides.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { provide, quietServices } from '../../../runtime/services';
import { resetStore } from '../../../store/testing';
import { TrivonaText } from '../../../ui';
import { Task, type TaskProps } from './Task';

const heard: unknown[] = [];
const event = (...recorded: unknown[]) => void heard.push(recorded);
const tap = ['Clickonchecklist', { type: 'Water' }];

beforeEach(() => {
  resetStore();
  heard.length = 0;
  provide({ FacebookManager: { ...quietServices().FacebookManager, event } });
});

/**
 * The given props are spread last, so an explicit `undefined` also replaces a default, as in the
 * row without a kind.
 */
function show(props: TaskProps) {
  render(
    <Task
      type="Water"
      mainText="1,200"
      actionText="Add"
      onPress={() => heard.push('card')}
      action={() => heard.push('link')}
      onCloseTask={() => heard.push('closed')}
      {...props}
    />,
  );
}

// A press is recorded first and then runs one callback. The link sits inside the card, so a press
// that reached both would add 'card' or a second event to the list. With `isCardClickable` off,
// only the link still answers.
test.each<[string, TaskProps, string, unknown[]]>([
  ['the link', {}, 'Add', [tap, 'link']],
  ['the card', {}, '1,200', [tap, 'card']],
  ['the link of a card that takes no touch', { isCardClickable: false }, 'Add', [tap, 'link']],
  ['a card that takes no touch', { isCardClickable: false }, '1,200', []],
  ['a done card', { isCompleted: true }, 'خلصت', [tap, 'card']],
  ['a card without a kind', { type: undefined }, 'Add', [['Clickonchecklist', { type: '' }], 'link']],
  ['a body of its own', { customUI: () => <TrivonaText>own</TrivonaText> }, 'own', [tap, 'card']],
])('a press on %s counts once', (_what, props, text, expected) => {
  show(props);
  fireEvent.press(screen.getByText(text));
  expect(heard).toEqual(expected);
});

test('closing a card is no press on it', () => {
  show({ showClose: true });
  fireEvent.press(screen.getByLabelText('إغلاق'));
  expect(heard).toEqual(['closed']);
});

test('the goal shows while steps are counted and it is not reached', () => {
  const goal = () => screen.queryByText('Goal: 8000') !== null;
  // Each variant is unmounted before the next, so that the query can't find the goal of an earlier
  // one.
  const seen = [{}, { isStepsPermitted: true }, { isStepsPermitted: true, isCompleted: true }].map(
    (props) => {
      show({ goalText: 'Goal: 8000', ...props });
      const isThere = goal();
      screen.unmount();
      return isThere;
    },
  );
  expect(seen).toEqual([false, true, false]);
});
