import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { SetLogs } from '../../api/records';
import { ADD_RECORDS_POPUP_TYPES, ExerciseRecords } from '../../features/records';
import { formatSets, type SetValue } from '../../features/records/setEntries';
import { withoutMark } from '../../store/setLists';
import { State } from '../../store/state';
import { storeLogs } from '../../store/unsentSets';
import { COLORS, letters, NewResponsive, TrivonaText, TrivonaView } from '../../ui';
import { Section } from './Section';
import { sample } from './sample';

const { rw } = NewResponsive;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: rw(12),
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray.g200,
  },
  name: letters('Bold', 16, COLORS.gray.g800),
});

const [FRESH, LOGGED, UNSENT, TIMED, LONG, REPS] = [80, 76, 77, 81, 78, 75];

const EXERCISES = [
  { id: FRESH, type: 'weight', name: sample('سكوات الكأس', 'Goblet squat') },
  { id: LOGGED, type: 'weight', name: sample('ضغط الأكتاف', 'Shoulder press') },
  { id: UNSENT, type: 'weight', name: sample('سحب الدمبل', 'Bent-over row') },
  { id: TIMED, type: 'time', name: sample('بلانك', 'Plank') },
  { id: LONG, type: 'weight', name: sample('ثني الباي', 'Biceps curl') },
];
const DESCRIPTION = sample('الظهر مفرود والنفس منتظم', 'Keep your back straight and breathe evenly');

const placeOf = (workoutID: number) => ({ workoutID, sectionID: 32, week: 3, day: 1 });

/** The sets that are stored for these exercises when the gallery first opens. */
function sampleLogs(): SetLogs {
  const logOf = (id: number, type: string, values: SetValue[]) =>
    formatSets(
      values.map((value) => ({ id: '', value })),
      type,
      placeOf(id),
    );
  const lift = (sets: string, weightValue: string): SetValue => ({ sets, weightValue });
  const logged = logOf(LOGGED, 'weight', [lift('12', '10'), lift('10', '12.5'), lift('8', '102.5')]);
  return {
    [LOGGED]: logged.map(withoutMark),
    [UNSENT]: logOf(UNSENT, 'weight', [lift('12', '20'), lift('10', '22.5')]),
    [LONG]: logOf(
      LONG,
      'weight',
      Array.from({ length: 12 }, () => lift('15', '7.5')),
    ),
  };
}

function putSamples(): void {
  const stored = State.getWorkoutsRecordsState().logs ?? {};
  storeLogs({ ...sampleLogs(), ...stored });
}

/** How sets are logged: a fresh exercise, one with uploaded sets, one with unsent ones, a timed one, a long list. */
export function RecordsPart() {
  useState(putSamples);
  const [isPaused, setPaused] = useState(false);
  return (
    <>
      <Section title="AddRecordsPopup">
        {EXERCISES.map(({ id, type, name }) => (
          <TrivonaView key={id} testID={`exercise${id}`} style={styles.row}>
            <TrivonaText style={styles.name}>{name}</TrivonaText>
            <ExerciseRecords.AddRecordsPopup
              type={ADD_RECORDS_POPUP_TYPES.icon}
              setType={type}
              workoutData={placeOf(id)}
              name={name}
              des={DESCRIPTION}
              from="overview"
            />
          </TrivonaView>
        ))}
      </Section>
      <Section title="WorkoutRecords">
        <TrivonaView testID={`exercise${REPS}`} style={styles.row}>
          <TrivonaText style={styles.name}>{isPaused ? '❚❚' : '▶'}</TrivonaText>
          <ExerciseRecords.WorkoutRecords
            {...placeOf(REPS)}
            setType="reps"
            name={sample('تمرين الضغط', 'Push-up')}
            from="Showworkoutvideo"
            onOpen={() => setPaused(true)}
            onClose={() => setPaused(false)}
          />
        </TrivonaView>
      </Section>
    </>
  );
}
