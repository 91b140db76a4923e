/*
 * Fills the store with photos of chosen ages, renders the button and presses it by its label. A
 * press that reaches `onPress` proves that the button is enabled.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { date } from '../../../platform/dates';
import { fakeTime } from '../../../store/actions/testing';
import { resetStore } from '../../../store/testing';
import { WeeklyPhotoButton } from './WeeklyPhotoButton';

/**
 * Photos are dated at noon. At 00:01 on 12 March one from seven days ago is only six and a half
 * days old, yet has to count as a week old: calendar days decide, not hours.
 */
const taken = ([daysAgo, postpoint]: [number, string?]) => ({
  code: String(daysAgo),
  date: date().subtract(daysAgo, 'day').hour(12).toISOString(),
  weight: 70,
  postpoint,
});

beforeEach(() => void fakeTime(new Date(2026, 2, 12, 0, 1)));
afterEach(() => jest.useRealTimers());

test.each<[string, [number, string?][], string, boolean]>([
  ['without any photo', [], 'Add a photo', true],
  ['with photos of workouts only', [[1, 'workout']], 'Add your weekly photo', true],
  ['six days after the last one', [[6], [20]], 'Add a photo', false],
  ['from the start of the seventh day on', [[7], [1, 'workout']], 'Add a photo', true],
])('%s', (_when, photos, label, isDue) => {
  resetStore({ appState: { selectedLanguage: 3, progressImages: photos.map(taken) } as never });
  const onPress = jest.fn();
  render(<WeeklyPhotoButton onPress={onPress} />);
  fireEvent.press(screen.getByText(label));
  expect(onPress).toHaveBeenCalledTimes(isDue ? 1 : 0);
});
