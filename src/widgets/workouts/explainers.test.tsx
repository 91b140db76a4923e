/*
 * Renders the explaining popups and the carousel inside the real theme and window host, and checks
 * them by what can be read and touched. The video player is replaced by a bare element, so the
 * tests read its props and call its handlers themselves. The store is reset to the same user
 * before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import type { ExerciseElement } from '../../api/records';
import { resetStore } from '../../store/testing';
import { ThemeProvider, WindowHost } from '../../ui';
import { KnowMorePopup } from './KnowMorePopup';
import { WorkoutInfoCarousel } from './WorkoutInfo';
import { WorkoutReplacesPopup } from './WorkoutReplacesPopup';

jest.mock('../../platform/Video', () => ({ Video: 'Video' }));

async function show(element: ReactElement) {
  render(
    <ThemeProvider>
      <WindowHost>{element}</WindowHost>
    </ThemeProvider>,
  );
  // Lets waiting promises, such as the search for a video's address, update the state inside `act`
  // before the test looks at the screen.
  await act(async () => undefined);
}
const videos = () => screen.UNSAFE_queryAllByType('Video' as never).map(({ props }) => props);

beforeEach(() => void resetStore({ appState: { user: { info: { gender: 'female' } } } }));

test('a touch chooses an alternative, but on a preview it plays', async () => {
  const replaces: ExerciseElement[] = [
    { id: 1, name: 'lunge', video: 'https://media.test/1.mp4' },
    { id: 2, name: 'plank', image_female: 'https://media.test/2.jpg' },
  ];
  const choose = jest.fn();
  await show(
    <WorkoutReplacesPopup
      replaces={replaces}
      onChangeWorkoutBtnClick={() => undefined}
      onWorkoutReplaceClicked={choose}
    />,
  );
  // Only the first exercise has a video, so there is one player, and it waits paused.
  expect(videos()).toMatchObject([{ isPlaying: false }]);
  fireEvent.press(screen.getAllByLabelText('تشغيل الفيديو')[0]);
  expect(videos()[0].isPlaying).toBe(true);
  expect(choose).not.toHaveBeenCalled();
  // The rows are pressed in reverse, once on the badge and once on the name, so the recorded calls
  // must be in reverse too.
  fireEvent.press(screen.getByText('البديل ٢'));
  fireEvent.press(screen.getByText('lunge'));
  expect(choose.mock.calls).toEqual([[replaces[1]], [replaces[0]]]);
});

test('the how-to counts every line, and keeps only an upright video', async () => {
  const element = {
    id: 1,
    name: 'lunge',
    note: '\n##one\n\n..three\n',
    smg: ['Glutes'],
    video: 'https://media.test/1.mp4',
  };
  await show(<KnowMorePopup visible element={element} togglePopup={() => undefined} />);
  const lines = () => screen.queryAllByText(/^([٠-٩]|one|three)$/).map(({ props }) => props.children);
  // The empty line between the two texts still takes number 2 but shows nothing beside it. The
  // marks before the texts are gone, and the outer line breaks add no lines.
  expect(lines()).toEqual(['١', 'one', '٢', '٣', 'three']);
  expect(screen.queryByText('المؤخرة')).toBeNull();
  act(() => videos()[0].onLoad({ naturalSize: { width: 9, height: 16 } }));
  expect(videos()).toHaveLength(1);
  // A square video already fails to count as upright. Its removal must leave the five texts in
  // place.
  act(() => videos()[0].onLoad({ naturalSize: { width: 9, height: 9 } }));
  expect(videos()).toHaveLength(0);
  expect(lines()).toHaveLength(5);
});

test('each mode is explained once, in the same order, whatever else is asked for', async () => {
  await show(<WorkoutInfoCarousel workoutModesKeys={['circuit', 'pyramid', 'emom', 'circuit']} />);
  const titles = screen.getAllByText(/^نظام تمرين/).map(({ props }) => props.children);
  // 'circuit' was asked for first and twice, yet comes last and once; 'pyramid' adds no title.
  expect(titles).toEqual(['نظام تمرين EMOM', 'نظام تمرين CIRCUIT']);
});
