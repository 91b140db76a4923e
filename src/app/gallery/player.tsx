/*
 * Opens the player on a day built here, at the exercise that belongs to the pressed button. The
 * small builders make exercises and sections, createDay puts them together, and STARTS ties the
 * button names to exercise ids. PlayerPart then flattens the day into steps, finds the first step
 * with that id and navigates with the day and the step's index, which have to belong together.
 */
import { useNavigation } from '@react-navigation/native';
import type { ExerciseGroup, ExerciseItem, PlanSection, ScheduleEntry } from '../../api/records';
import { SECTION_IDS } from '../../api/records';
import type { PlayerParams } from '../../features/player/routes';
import { sampleWorkoutDay } from '../../features/quickWorkouts/sampleWorkoutDay';
import { flat } from '../../helpers/plan/steps';
import { randomCoachingSounds } from '../../helpers/voicePrompts';
import { exerciseOf } from '../../store/state/entries';
import { Row, Section, Show } from './Section';
import { sample } from './sample';

/**
 * Exercises pick a name by id % 5: 72 gives index 2, the forward lunge. Ids 74 and 79 get index 4,
 * the very long name.
 */
const NAMES = [
  sample('سكوات', 'Squat'),
  sample('ضغط', 'Push-up'),
  sample('طعن للأمام', 'Forward lunge'),
  sample('بلانك', 'Plank'),
  sample(
    'تمرين الضغط على الأرض مع رفع الأرجل بالتبادل وإيقاف الحركة في الأسفل لأطول وقت',
    'Push-ups on the floor with alternating leg raises and a long pause at the bottom of each',
  ),
];

/**
 * The replacement gets the id plus 20 and the next name, so 72 can be replaced by 92, a plank. The
 * offset keeps replacement ids, which start at 92, clear of the day's own ids, which end at 86.
 */
const exercise = (id: number, gran: string, rest = ''): ExerciseItem => ({
  element: {
    id,
    name: NAMES[id % NAMES.length],
    note: sample('##قف مستقيمًا\n..ظهرك مفرود', '##Stand tall\n..Keep your back straight'),
    image: `e/${id}.jpg`,
    video: `e/${id}.mp4`,
    log_type: 'reps',
    replaces: [{ id: id + 20, name: NAMES[(id + 1) % NAMES.length], image: `e/${id + 20}.jpg` }],
  },
  gran,
  rest,
});

const section = (id: number, name: string, items: ExerciseGroup[]): PlanSection => ({
  element: { id, name },
  items,
});

/** The exercises at which each kind of step begins. */
const [WARM_UP, SINGLE, SUPERSET, CIRCUIT, EMOM, TABATA, AMRAP, COOL_DOWN] = [72, 73, 74, 76, 77, 78, 79, 81];

/**
 * Ids must be unique within the day, because the search for a start takes the first match. The
 * second items of the superset and the amrap use 75 and 80, and that of the circuit uses 86, which
 * is why the start ids skip 75 and 80.
 */
const createDay = (): ScheduleEntry => ({
  id: 1,
  day: 1,
  week: 1,
  title: sample('الجسم كله', 'Full body'),
  sections: [
    section(SECTION_IDS.warmUp, 'تسخين', [{ mode: 'single', rep: 1, items: [exercise(WARM_UP, '00:20')] }]),
    section(SECTION_IDS.main, 'التمرين الرئيسي', [
      { mode: 'single', rep: 2, items: [exercise(SINGLE, '3x12', '00:30')] },
      {
        mode: 'superset',
        sets: 3,
        rep: 3,
        items: [exercise(SUPERSET, '12 reps'), exercise(SUPERSET + 1, '15 reps', '00:30')],
      },
      { mode: 'circuit', rep: 12, items: [exercise(CIRCUIT, '00:45'), exercise(CIRCUIT + 10, '20 reps')] },
      { mode: 'emom', duration: '06:00', items: [exercise(EMOM, '10 reps')] },
      { mode: 'tabata', items: [exercise(TABATA, '00:20', '00:10')] },
      { mode: 'amrap', duration: '06:00', items: [exercise(AMRAP, '10 reps'), exercise(AMRAP + 1, '400m')] },
    ]),
    section(SECTION_IDS.coolDown, 'بعد التمرين', [
      { mode: 'single', rep: 1, items: [exercise(COOL_DOWN, '01:00')] },
    ]),
  ],
});

/**
 * 'whole day' points at the warm-up, the day's first exercise, so nothing is skipped.
 */
const STARTS = {
  'whole day': WARM_UP,
  single: SINGLE,
  superset: SUPERSET,
  circuit: CIRCUIT,
  emom: EMOM,
  tabata: TABATA,
  amrap: AMRAP,
  'cool-down': COOL_DOWN,
};

/** Opens the player with a day that has every kind of step, starting at one of them. */
export function PlayerPart() {
  const navigation = useNavigation();
  // The default payload is evaluated at each call, so each opening gets a day object of its own.
  const open = (exerciseId: number, more: Partial<PlayerParams> = {}, payload = createDay()) => {
    // The index counts steps and not exercises, and a step may have no item, hence the check on
    // actualItem. An id that isn't in the payload gives -1, so callers must pass one that is.
    const index = flat(payload).findIndex(
      ({ actualItem }) => actualItem && exerciseOf(actualItem)?.id === exerciseId,
    );
    const audioCoachSounds = randomCoachingSounds('female', 'eg');
    // The extra params are spread last, so they win over the fields above them.
    navigation.navigate('Element', {
      type: 'flow',
      payload,
      index,
      playing: true,
      audioCoachSounds,
      ...more,
    });
  };
  // The id 102 is looked up in sampleWorkoutDay, which is passed along with it; createDay has no
  // exercise with that id.
  return (
    <Section title="Player">
      <Row>
        {Object.entries(STARTS).map(([name, id]) => (
          <Show key={name} name={name} onPress={() => open(id)} />
        ))}
        <Show name="no equipment" onPress={() => open(102, {}, sampleWorkoutDay)} />
        <Show name="at home" onPress={() => open(WARM_UP, { initialStartWorkout_homePlace: true })} />
      </Row>
    </Section>
  );
}
