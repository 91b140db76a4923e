import { StyleSheet } from 'react-native';
import { Responsive, TrivonaView } from '../../../../ui';
import { type BubblesProps, ChoicesList } from './ChoicesList';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: rw(8) },
  room: { paddingVertical: rh(8) },
});

/** The foods of a question: to exclude, or with `mealType` to include. */
export const ExcludeFood = (props: BubblesProps) => (
  <TrivonaView style={[styles.grid, styles.room]}>
    <ChoicesList {...props} choices_type="bubbles_exclude" />
  </TrivonaView>
);
