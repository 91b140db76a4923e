import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../i18n';
import { Responsive, TrivonaView } from '../../ui';
import { Pill } from './Pill';

const { rh, rw } = Responsive;

/** Day 1 is a Saturday. */
const DAYS: readonly TextKey[] = [
  'Nutrition.weekDays.0',
  'Nutrition.weekDays.1',
  'Nutrition.weekDays.2',
  'Nutrition.weekDays.3',
  'Nutrition.weekDays.4',
  'Nutrition.weekDays.5',
  'Nutrition.weekDays.6',
];

const styles = StyleSheet.create({
  days: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: '2%', rowGap: rh(10) },
  day: { width: '23%', paddingHorizontal: rw(4) },
});

interface WeekDayPickerProps {
  /** The numbers of the picked days, in the order of picking. */
  days: readonly number[];
  /** How many can be picked. */
  limit: number;
  onChange: (days: number[]) => void;
}

/** Asks on which days of the week the user trains. */
export const WeekDayPicker = ({ days, limit, onChange }: WeekDayPickerProps) => (
  <TrivonaView style={styles.days}>
    {DAYS.map((name, place) => {
      const day = place + 1;
      const isChosen = days.includes(day);
      return (
        <Pill
          key={day}
          isOneOfMany
          text={translate(name)}
          isChosen={isChosen}
          disabled={!isChosen && days.length >= limit}
          style={styles.day}
          onPress={() => onChange(isChosen ? days.filter((picked) => picked !== day) : [...days, day])}
        />
      );
    })}
  </TrivonaView>
);
