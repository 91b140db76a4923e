import type { ExerciseElement, ExerciseItem, ScheduleEntry, TrainingMode } from '../../../api/records';
import { provide, quietServices } from '../../../runtime/services';
import { State } from '../../../store/state';
import { resetStore } from '../../../store/testing';
import type { Player } from '../contract';
import { createPlayer } from '../createPlayer';
import type { PlayerParams } from '../routes';
import { onAmRapWorkoutReplaceClicked, onWorkoutReplaceClicked } from './swapExercise';
import { onChangeWorkoutBtnClick } from './toggles';

const row = (): ExerciseElement => ({
  id: 2,
  name: 'Row',
  image: '2.jpg',
  replaces: [
    { id: 3, name: 'Lunge', image: '3.jpg' },
    { id: 4, name: 'Squat', image: '4.jpg', gran: '00:40' },
  ],
});
const group = (mode: TrainingMode, rep: number, ...items: ExerciseItem[]) => ({ mode, rep, items });

/** Two rounds of Row and its rest, then Row once more. */
const createDay = (first = group('circuit', 2, { element: row(), gran: '12 reps', rest: '00:30' })) =>
  ({
    day: 2,
    week: 3,
    sections: [
      { element: { id: 32 }, items: [first, group('single', 1, { element: row(), gran: '20 reps' })] },
    ],
  }) as Partial<ScheduleEntry> as ScheduleEntry;

const events: unknown[] = [];
const IN_PROGRAM = { active_day: 2, active_week: 3 };

function play(payload: ScheduleEntry, params: Partial<PlayerParams> = IN_PROGRAM): Player {
  const sub = { id: 1, program_id: 1, workout: { schedule: [payload] } };
  resetStore({ subsState: { subs: [sub] } });
  events.length = 0;
  const event = (name: string) => void events.push(name);
  provide({ FacebookManager: { ...quietServices().FacebookManager, event } });
  const player = createPlayer({ type: 'flow', payload, playing: true, ...params }, {} as never);
  player.set({ pause: false });
  return player;
}

const namesIn = (day?: Partial<ScheduleEntry> | null) =>
  day?.sections?.[0].items?.flatMap(({ items }) =>
    items?.map(({ element, gran }) => `${(element as ExerciseElement).name} ${gran}`),
  );
const stored = () => namesIn(State.getSchdEntry(State.getDefaultSub(), 2, 3, 'Workout'));

function choose(player: Player, name: string, model = player.getModel()): void {
  onChangeWorkoutBtnClick(player);
  expect(player.getState()).toMatchObject({ pause: true, toggleChangeWorkoutPopupPaidUser: true });
  const alternative = model.element?.replaces?.find((one) => one.name === name);
  onWorkoutReplaceClicked(player, alternative!);
  expect(player.getState()).toMatchObject({ pause: false, toggleChangeWorkoutPopupPaidUser: false });
}

it('shows the alternative in all rounds; the program has it wherever the exercise stood', () => {
  const player = play(createDay());
  choose(player, 'Squat');
  expect(player.getState()).toMatchObject({ startOver: true, isTimer: true });
  expect([0, 2, 4].map((index) => player.getModel(index).element?.name)).toEqual(['Squat', 'Squat', 'Row']);
  expect(stored()).toEqual(['Squat 00:40', 'Squat 20 reps']);
  expect(events).toEqual(['workoutchanged', 'changeworkout']);

  choose(player, 'Row');
  expect(namesIn(player.getState().payload)).toEqual(['Row 12 reps', 'Row 20 reps']);
  expect(stored()).toEqual(['Row 12 reps', 'Row 20 reps']);
});

it('swaps the exercise after a rest, which goes on', () => {
  const player = play(createDay(group('single', 1, { element: row(), gran: '12 reps', rest: '00:30' })));
  player.next();
  choose(player, 'Lunge', player.getModel().nextModel as never);
  expect(player.getState()).toMatchObject({ startOver: false, inRestMode: true });
  expect(namesIn(player.getState().payload)).toEqual(['Row 12 reps', 'Lunge 20 reps']);
});

it.each([{ isDemoDay: true }, { isFastWorkout: true }])('changes only the day itself with %j', (kind) => {
  const day = createDay();
  const player = play(createDay(), { ...IN_PROGRAM, ...kind, payload: day });
  choose(player, 'Lunge');
  expect(player.getModel().element?.name).toBe('Lunge');
  expect(namesIn(day)).toEqual(['Lunge 12 reps', 'Row 20 reps']);
  expect(stored()).toEqual(['Row 12 reps', 'Row 20 reps']);
});

it('swaps inside an open-ended round for this workout only, and lets it run on', () => {
  const round = group('amrap', 1, { element: row(), gran: '12 reps' }, { element: row(), gran: '8 reps' });
  const keepRoundSwap = jest.fn();
  const player = play(createDay(round), { ...IN_PROGRAM, keepRoundSwap });
  player.set({ amrapPlaying: 'running' });
  for (const [index, name] of ['Squat', 'Lunge'].entries()) {
    player.set({ currentAmRapIndex: index, currentAmrapModel: player.getModel(index) });
    onChangeWorkoutBtnClick(player);
    expect(player.getState().amrapPlaying).toBe('paused');
    onAmRapWorkoutReplaceClicked(player, row().replaces!.find((one) => one.name === name)!);
  }
  expect(player.getState().amrapPlaying).toBe('running');
  expect(namesIn(player.getState().payload)).toEqual(['Squat 00:40', 'Lunge 8 reps', 'Row 20 reps']);
  expect(stored()).toEqual(['Row 12 reps', 'Row 8 reps', 'Row 20 reps']);
  expect(keepRoundSwap).toHaveBeenCalledTimes(2);
  expect(events).toEqual([]);

  player.next();
  choose(player, 'Lunge');
  expect(namesIn(player.getState().payload)).toEqual(['Squat 00:40', 'Lunge 8 reps', 'Lunge 20 reps']);
  expect(stored()).toEqual(['Lunge 12 reps', 'Lunge 8 reps', 'Lunge 20 reps']);
});
