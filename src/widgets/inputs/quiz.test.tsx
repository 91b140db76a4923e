/*
 * Checks the quiz questions about goal, training place and training days as a user sees them, with
 * English texts. `show` fills the store and renders a widget, `press` taps a text, and `marked`
 * tells which of some names are checked. For the days, `open` gathers the calls of three callbacks
 * in one list, so that their order is tested as well.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps, ReactElement } from 'react';
import type { UserInfo } from '../../api/records';
import { resetStore } from '../../store/testing';
import { ThemeProvider } from '../../ui';
import { QuizTrainingPlace } from './QuizTrainingPlace';
import { QuizUserTarget } from './QuizUserTarget';
import { QuizWeekDays } from './QuizWeekDays';

/**
 * The store is filled before rendering, so that the first render already finds the user's data.
 * The returned function draws another widget inside the same `ThemeProvider`.
 */
function show(widget: ReactElement, info: UserInfo = {}) {
  resetStore({ appState: { selectedLanguage: 3, user: { info } } });
  const { rerender } = render(widget, { wrapper: ThemeProvider });
  return rerender;
}

const press = (text: string) => fireEvent.press(screen.getByText(text));

/** Which of the given choices are marked. */
const marked = (...names: string[]) =>
  names.filter((name) =>
    screen.queryByRole(/radio|checkbox/, { name: new RegExp(`^${name}`), checked: true }),
  );

describe('QuizUserTarget and QuizTrainingPlace', () => {
  // An empty `userGender` leaves the decision to the gender in the store. Both rows expect the
  // same goal, 'Build Muscle', under a different name.
  it.each<[string, UserInfo, string, string, string]>([
    ['male', {}, 'Muscle building', 'My goal is', 'Body shaping'],
    ['', { gender: 'female' }, 'Body shaping', 'My goal is', 'Muscle building'],
  ])('gender "%s" of %o', (userGender, info, name, text, other) => {
    const onPressContinue = jest.fn();
    show(<QuizUserTarget userGender={userGender} onPressContinue={onPressContinue} />, info);
    expect(screen.getByText(new RegExp(`^${text}`))).toBeVisible();
    expect(screen.queryByText(other)).toBeNull();
    expect(marked(name)).toEqual([]);
    press(name);
    expect(marked(name)).toEqual([name]);
    // From the outside in: the calls, the arguments of the one call, and the list of goals.
    expect(onPressContinue.mock.calls).toEqual([[['Build Muscle']]]);
  });

  it('follow the value that they are given', () => {
    const goals = ['Weight and fat loss', 'Muscle building'];
    const redraw = show(<QuizUserTarget userTargets={['Performance']} />);
    expect(marked(...goals)).toEqual(['Weight and fat loss']);
    redraw(<QuizUserTarget userTargets={['Build Muscle']} />);
    expect(marked(...goals)).toEqual(['Muscle building']);
    const places = ['Workout at home', 'Workout at the gym'];
    redraw(<QuizTrainingPlace userPlace="gym" />);
    // An empty value does not clear the choice, so the gym stays marked.
    redraw(<QuizTrainingPlace userPlace="" />);
    expect(marked(...places)).toEqual(['Workout at the gym']);
  });
});

describe('QuizWeekDays', () => {
  // In the order of the day numbers, from 1 for Sat to 7 for Fri. `marked` keeps this order, so
  // the days 7 and 3 are expected as Mon, Fri.
  const DAYS = ['Sat', 'Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri'];
  // A Monday. The reported weeks start with today, so here with Monday.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 0, 4, 12) }));
  afterEach(() => jest.useRealTimers());

  type Props = ComponentProps<typeof QuizWeekDays>;

  function open(props: Props) {
    const reports: unknown[] = [];
    const report = (name: string) => (value: unknown) => void reports.push([name, value]);
    show(
      <QuizWeekDays
        setUserTrainingDaysPerWeek={report('count')}
        setUserTrainingDays={report('week')}
        setUserTrainingDaysNumbers={report('days')}
        {...props}
      />,
    );
    return reports;
  }

  // `weekDaysNumbers` goes before `userTrainingDays`, even when it is empty. Without a count 5 is
  // marked, while a count of 2 or null becomes 3 and is reported right away, together with an
  // empty week.
  it.each<[Props, string, string[], unknown[]]>([
    [{}, '5', [], []],
    [{ userTrainingDaysPerWeek: 4, weekDaysNumbers: [7, 3] }, '4', ['Mon', 'Fri'], []],
    [{ userTrainingDays: [1, 1, 0, 0, 0, 0, 0] }, '5', ['Sat', 'Sun'], []],
    [{ userTrainingDays: [1, 2, 3] }, '5', ['Sat', 'Sun', 'Mon'], []],
    [{ userTrainingDays: [1, 2, 3], weekDaysNumbers: [] }, '5', [], []],
    // Fewer days than there are programs for.
    [
      { userTrainingDaysPerWeek: 2 },
      '3',
      [],
      [
        ['count', 3],
        ['week', []],
      ],
    ],
    [
      { userTrainingDaysPerWeek: null, userTrainingDays: null },
      '3',
      [],
      [
        ['count', 3],
        ['week', []],
      ],
    ],
  ])('%j starts with %s', (props, count, days, reported) => {
    const reports = open(props);
    expect(marked('3', '4', '5', '6', ...DAYS)).toEqual([count, ...days]);
    expect(reports).toEqual(reported);
  });

  // The days come in the order of picking, the week as seven flags from Monday on: 7 and 3 are Fri
  // and Mon, which sets places 4 and 0. Without any day the week is an empty list, not seven
  // zeros. With a count of 3, the fourth day is not taken.
  it.each<[string[], number[], number[]]>([
    [
      ['Fri', 'Mon'],
      [7, 3],
      [1, 0, 0, 0, 1, 0, 0],
    ],
    [['Sat'], [1], [0, 0, 0, 0, 0, 1, 0]],
    [['Fri', 'Fri'], [], []],
    [
      ['Fri', 'Mon', 'Sat', 'Sun'],
      [7, 3, 1],
      [1, 0, 0, 0, 1, 1, 0],
    ],
  ])('taps on %j', (taps, days, week) => {
    const reports = open({ userTrainingDaysPerWeek: 3 });
    taps.forEach(press);
    expect(reports.slice(-2)).toEqual([
      ['week', week],
      ['days', days],
    ]);
    expect(reports).toHaveLength(2 * taps.length);
  });

  // Tapping the marked 4 must clear all four days. The callbacks are compared in their exact
  // order, with the emptied week before and after the count.
  it('another count, or the same one again, starts the days anew', () => {
    const reports = open({ userTrainingDaysPerWeek: 4, weekDaysNumbers: [1, 2, 3, 4] });
    press('4');
    expect(marked(...DAYS)).toEqual([]);
    expect(reports).toEqual([
      ['week', []],
      ['days', []],
      ['count', 4],
      ['week', []],
    ]);
  });
});
