/*
 * Gathers the four values that place an exercise in the plan into one `workoutData` object and
 * passes the remaining props on to the popup.
 */
import { StyleSheet } from 'react-native';
import type { WorkoutData } from '../../store/setSignature';
import { TrivonaView } from '../../ui';
import { AddRecordsPopup, type AddRecordsPopupProps } from './AddRecordsPopup';

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });

/**
 * Callers give those four values singly; `workoutData` is left out because it is built here.
 */
type WorkoutRecordsProps = WorkoutData & Omit<AddRecordsPopupProps, 'type' | 'workoutData'>;

/** The round button that opens the log of one exercise. */
export const WorkoutRecords = ({
  workoutID,
  sectionID,
  week,
  day,
  name = '',
  des = '',
  ...others
}: WorkoutRecordsProps) => (
  <TrivonaView style={styles.row}>
    <AddRecordsPopup {...others} name={name} des={des} workoutData={{ workoutID, sectionID, week, day }} />
  </TrivonaView>
);
