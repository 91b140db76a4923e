/*
 * Plays workouts through the rendered player under fake time and checks what the user sees, hears
 * and has announced. A test opens a small plan, lets the clock run or presses something by its
 * Arabic label, and reads the remaining time from the screen in Arabic digits. Sound and voice are
 * spies that record calls without playing anything. Their calls and the workout time are shared
 * between tests, so both are cleared before each one, while a test that mocks the text direction
 * or the screen reader restores it itself.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import type { ExerciseGroup, ExerciseItem, ScheduleEntry } from '../../../api/records';
import { direction } from '../../../platform/direction';
import { screenReader } from '../../../platform/screenReader';
import { runtime } from '../../../runtime/values';
import { fakeTime } from '../../../store/actions/testing';
import { State } from '../../../store/state';
import { SoundManager } from '../../../ui';
import { events, openOnline, press, wait } from '../../../widgets/screen/testing';
import type { PlayerParams } from '../routes';
import { VerticalWorkoutView } from '../VerticalWorkoutView';

// The video becomes a plain element name, so the player renders here without native code.
jest.mock('../../../platform/Video', () => ({ Video: 'Video' }));
const sound = jest.spyOn(SoundManager, 'playNotification').mockResolvedValue();
const voice = jest.spyOn(SoundManager, 'playSoundFromURL').mockResolvedValue();

/**
 * The id is the length of the name, so "Squat", "Plank" and "Lunge" all get 5. Tell steps apart by
 * name or time here, not by id.
 */
const exercise = (name: string, gran: string, rest?: string): ExerciseItem => ({
  element: { id: name.length, name, image: 'a.jpg' },
  gran,
  rest,
});

/**
 * `params` is spread last, so a test can replace even the payload. The guide is marked as seen,
 * because a player that still has to show it begins paused and no countdown would run. The section
 * carries the name by which the coach recognises the main part.
 */
const open = (groups: ExerciseGroup[], params: Partial<PlayerParams> = {}, appState = {}) => {
  const sections = [{ element: { id: 32, name: 'التمرين الرئيسي' }, items: groups }];
  const payload = { id: 5, day: 1, week: 1, sections } as ScheduleEntry;
  return openOnline(VerticalWorkoutView, {
    params: { type: 'flow', payload, playing: true, ...params },
    state: { appState: { verticalWorkoutGuideStatus: true, ...appState } },
  });
};
const single = (...items: ExerciseItem[]): ExerciseGroup => ({ mode: 'single', rep: 1, items });

/**
 * A text may show more than once, so one match is enough. `getAllByText` throws by itself when
 * there is none.
 */
const sees = (...texts: string[]) => {
  for (const text of texts)
    expect(screen.getAllByText(text, { includeHiddenElements: true }).length).toBeGreaterThan(0);
};
/** Milliseconds from opening the player until the first exercise shows. */
const FIRST = 1000;
const MORE = '٢٠ ثانية';

beforeEach(() => {
  fakeTime();
  runtime.workoutTime = 0;
  jest.clearAllMocks();
});

it('plays timed exercises and rests to the second, also the same one twice', async () => {
  await open([{ mode: 'tabata', items: [exercise('Squat', '00:20', '00:10')] }]);
  await wait(FIRST);
  for (let round = 0; round < 3; round++) {
    sees('٠٠:٢٠');
    await wait(17_000);
    sees('٠٠:٠٣');
    // One sound for each countdown: the exercise of this round has had its own at 3 seconds left,
    // and each earlier round added two, one for the exercise and one for the rest. That makes 1, 3
    // and 5.
    expect(sound).toHaveBeenCalledTimes(2 * round + 1);
    await wait(3000);
    sees('٠٠:١٠', 'راحة');
    await wait(9000);
    sees('٠٠:٠١');
    await wait(1000);
  }
});

it('lengthens a rest, and leaves the time of the next exercise alone', async () => {
  await open([single(exercise('Squat', '12', '00:30'), exercise('Plank', '00:40'), exercise('Lunge', '8'))], {
    index: 1,
  });
  await wait(18_000);
  // A rest counts from the moment of opening, without the first second that an exercise waits: 30
  // - 18 = 12.
  sees('٠٠:١٢');
  await press(MORE);
  await press(MORE);
  // The added time shows with the next tick: 12 + 20 + 20 - 1 = 51 a second later.
  sees('٠٠:١٢');
  await wait(1000);
  sees('٠٠:٥١');
  expect(events).toContainEqual(['addresttime']);
  // Touching the time pauses the rest. Neither the added seconds nor a minute of waiting may
  // change what is shown then.
  fireEvent.press(screen.getByText('٠٠:٥١'));
  await press(MORE);
  await wait(60_000);
  sees('٠٠:٥١');
  await press('التمرين اللي بعده');
  // Plank begins at its own 40 seconds, because the seconds added to the rest are reset with the
  // step.
  sees('٠٠:٤٠');
  await wait(1000);
  sees('٠٠:٣٩');
});

it.each([
  ['15 reps', 'عدة'],
  ['00:20', 'ثانية'],
  ['3x12', 'مجموعات'],
])('puts the numbers of %s first for those who read from the right', async (gran, unit) => {
  jest.spyOn(direction, 'isRightToLeft').mockReturnValue(true);
  await open([single(exercise('Squat', gran))]);
  await wait(FIRST);
  // Climbs from the unit to the nearest ancestor with a fixed left-to-right direction. If there is
  // none, `row` ends as null and the style check fails.
  let row = screen.getByText(unit).parent;
  while (row && row.props.dir !== 'ltr') row = row.parent;
  expect(row).toHaveStyle({ flexDirection: 'row-reverse' });
  // Clearing the mocks before each test drops their calls but keeps their return values, so
  // without this the later tests would run from right to left too.
  jest.mocked(direction.isRightToLeft).mockRestore();
});

it('takes over the kept seconds at the same step only', async () => {
  const groups = [single(exercise('Squat', '00:45'), exercise('Plank', '00:30'))];
  // The place is the id of the payload and the index of the step: "5-0" is the first step of
  // payload 5. At index 1 the place is "5-1", so the 12 seconds are ignored and Plank starts at
  // 30.
  const kept = { seconds: 12, secondsPlace: '5-0' };
  await open(groups, {}, kept);
  await wait(FIRST);
  sees('٠٠:١٢');
  screen.unmount();
  await open(groups, { index: 1 }, kept);
  await wait(FIRST);
  sees('٠٠:٣٠');
  await wait(1000);
  // Only one place is stored at a time: once the second step has reported 29, the first one reads
  // 0 again.
  expect([State.getSeconds('5-1'), State.getSeconds('5-0')]).toEqual([29, 0]);
  screen.unmount();
  // Without a place, the seconds come from a countdown outside of the player.
  await open(groups, {}, { seconds: 60 });
  await wait(FIRST);
  sees('٠٠:٤٥');
});

it.each([
  ['its own button', () => press('كمل التمرين')],
  ['a touch on its time', () => press('٠٠:٢٠')],
])('a picture with a time, first of all steps, begins by %s, and goes on after a pause', async (_, begin) => {
  await open([single(exercise('Squat', '00:20'), exercise('Plank', '8'))], { playing: false });
  await wait(10_000);
  sees('٠٠:٢٠');
  await begin();
  await wait(3000);
  sees('٠٠:١٧');
  await press('٠٠:١٧');
  await wait(10_000);
  sees('٠٠:١٧');
  fireEvent.press(screen.getByText('وقفنا شوية'));
  await wait(17_000);
  sees('Plank');
});

it.each([
  ['an exercise', [exercise('Jump', '00:20')], 0],
  ['a rest', [exercise('Jump', '12', '00:20')], 1],
])('a countdown is silent once %s was skipped at the end of its part', async (_, items, index) => {
  // Two sections with the same items, so that the step at `index` is the last one before a border.
  // Skipping it opens the window at the end of the section while the index stays, and the minute
  // that follows is longer than the 20 seconds of the countdown.
  const sections = [31, 32].map((id) => ({ element: { id }, items: [single(...items)] }));
  await open([], { payload: { id: 5, day: 1, week: 1, sections } as ScheduleEntry, index });
  await wait(FIRST);
  await press('التمرين اللي بعده');
  await wait(60_000);
  sees('دوس على الشاشة علشان تبدأ');
  expect(sound).not.toHaveBeenCalled();
});

it('gives each exercise of an EMOM its minute', async () => {
  await open([{ mode: 'emom', duration: '02:00', items: [exercise('Squat', '10'), exercise('Plank', '8')] }]);
  await wait(FIRST);
  sees('Squat', '٠١:٠٠');
  await wait(60_000);
  // The zero stays for a second of its own here, so the step changes 61 seconds after 01:00 was
  // first seen.
  sees('Squat', '٠٠:٠٠');
  await wait(1000);
  sees('Plank', '٠١:٠٠');
});

describe('an AMRAP', () => {
  const START = /علشان تبدأ/;
  const PAUSE = /علشان توقف/;
  const GO_ON = /علشان تكمل/;
  const touch = async (name: RegExp) => {
    fireEvent.press(screen.getByText(name));
    await wait();
  };
  const amrap = [
    {
      mode: 'amrap' as const,
      duration: '02:30',
      items: [exercise('Squat', '3x12'), exercise('Plank', 'MAX')],
    },
    single(exercise('Lunge', '8')),
  ];

  it('counts its minutes once it was started, and goes on to the next step', async () => {
    await open(amrap);
    sees('٣ x ١٢', 'MAX');
    await press('Squat', 7000);
    await touch(START);
    // Of "02:30" the two minutes are counted. The 7 seconds spent on Squat before the start take
    // nothing off.
    sees('٠٢:٠٠');
    await wait(10_000);
    sees('٠١:٥٠');
    // Pauses neither lengthen nor shorten it.
    for (let pause = 0; pause < 10; pause++) {
      await wait(500);
      await touch(PAUSE);
      await wait(6000);
      await touch(GO_ON);
    }
    // Only the time between pauses counts: ten times half a second takes 5 seconds off 01:50, and
    // the ten pauses of 6 seconds take nothing.
    sees('٠١:٤٥');
    await wait(104_000);
    sees('٠٠:٠١');
    await wait(1000);
    sees('Lunge');
  });

  it('waits while the user looks at an exercise, and then goes on by itself', async () => {
    await open(amrap);
    await touch(START);
    await wait(10_000);
    await press('Plank');
    sees('دوس علشان تكمل');
    // The two waits enclose the moment of resuming: after 5.9 seconds it is still held, a tenth of
    // a second later it runs.
    await wait(5900);
    sees('دوس علشان تكمل');
    await wait(100);
    sees('دوس علشان توقف');
  });

  it('has what was swapped in the rest before it, also by ear, and the rest what was swapped in it', async () => {
    const say = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
    jest.spyOn(screenReader, 'isOn').mockReturnValue(true);
    const swappable = exercise('Squat', '12');
    Object.assign(swappable.element as object, {
      replaces: [
        { id: 8, name: 'Lunge' },
        { id: 9, name: 'Crunch' },
      ],
    });
    const swap = async (name: string) => {
      fireEvent.press(screen.getAllByLabelText('بدّل التمرين')[0]);
      await wait(500);
      fireEvent.press(screen.getByText(name));
      await wait(2000);
    };
    // Index 1 is the rest between Row and the AMRAP. The first swap is made there, the second in
    // the AMRAP itself, and each must still show after moving to the other step.
    await open(
      [
        single(exercise('Row', '8', '01:00')),
        { mode: 'amrap', duration: 2, items: [swappable, exercise('Plank', 'MAX')] },
      ],
      { index: 1 },
    );
    await wait(FIRST);
    await swap('Lunge');
    await press('التمرين اللي بعده', 2000);
    sees('Lunge', 'Plank');
    // The announcement names the exercises on lines of their own, in the order of the plan and
    // with the swapped one in place of Squat.
    expect(say.mock.lastCall?.[0]).toMatch(/\nLunge.*\nPlank/);
    await swap('Crunch');
    await press('التمرين اللي قبله', 2000);
    sees('Crunch');
    jest.mocked(screenReader.isOn).mockRestore();
  });
});

it('lets the coach speak from the moment he is wanted', async () => {
  const audioCoachSounds = {
    warmup1: '',
    main1: 'main1',
    main4: '',
    mainLast: '',
    cool1: '',
    rest: () => 'rest',
  };
  await open([single(exercise('Squat', '12', '00:30'), exercise('Plank', '8'))], { audioCoachSounds });
  expect(voice).not.toHaveBeenCalled();
  await press('صوت الكوتش مقفول', 500);
  act(() => void fireEvent(screen.getByLabelText('أسمع الكوتش'), 'valueChange', true));
  await press('حفظ', 500);
  expect(events).toContainEqual(['audiocoachon']);
  await press('التمرين اللي بعده');
  // "main1" belongs to Squat, which was already showing when the coach was switched on, so he
  // doesn't wait for the next step to begin. "rest" follows with the one step taken since.
  expect(voice.mock.calls).toEqual([['main1'], ['rest']]);
  const skip = jest.spyOn(SoundManager, 'skipLoadingLines');
  await press('التمرين اللي بعده');
  // Moving on leaves lines that are still loading alone. They are dropped when the player closes.
  expect(skip).not.toHaveBeenCalled();
  screen.unmount();
  expect(skip).toHaveBeenCalled();
});

it('calls out each step to users of a screen reader, and only then lets the coach speak', async () => {
  const say = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  jest.spyOn(screenReader, 'isOn').mockReturnValue(true);
  const audioCoachSounds = {
    warmup1: '',
    main1: 'main1',
    main4: '',
    mainLast: '',
    cool1: '',
    rest: () => 'rest',
  };
  const groups = [
    single(exercise('Squat', '3x12', '00:30'), exercise('Plank', '01:20'), exercise('Lunge', '8')),
  ];
  await open(groups, { audioCoachSounds }, { isAudioCoachEnabled: true });
  await wait(2000);
  // The prompt is held back while the step is being announced: silent after 2 seconds, spoken by
  // the fifth.
  expect(voice).not.toHaveBeenCalled();
  await wait(3000);
  expect(voice.mock.calls).toEqual([['main1']]);
  await press('التمرين اللي بعده');
  screen.getByLabelText('زيادة');
  // The time of the rest ends by itself.
  await wait(31_000);
  // To the next exercise and back: that one isn't said.
  await press('التمرين اللي بعده', 300);
  await press('التمرين اللي قبله', 300);
  await wait(2000);
  // Plank is there twice, once when the rest ran out and once on the way back. Lunge is missing
  // because it was left after 300 milliseconds, before it was announced.
  expect(say.mock.calls.map(([text]) => text)).toEqual([
    'Squat, ٣ مجموعات, ١٢ عدة',
    'راحة, ٣٠ ثانية\nالتمرين الجاي\nPlank, دقيقة واحدة, ٢٠ ثانية',
    'Plank, دقيقة واحدة, ٢٠ ثانية',
    'Plank, دقيقة واحدة, ٢٠ ثانية',
  ]);
  jest.mocked(screenReader.isOn).mockRestore();
});
