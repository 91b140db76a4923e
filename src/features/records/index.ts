import { AddRecordsPopup } from './AddRecordsPopup';
import { AddRecord } from './editors/AddRecord';
import { RecordDigit } from './RecordDigit';
import { Records } from './Records';
import { RecordsReadings } from './RecordsReadings';
import { WorkoutRecords } from './WorkoutRecords';

/** What other features place beside an exercise. */
export const ExerciseRecords = {
  AddRecord,
  AddRecordsPopup,
  RecordDigit,
  Records,
  RecordsReadings,
  WorkoutRecords,
};

export { noteSavedSets } from './noteSavedSets';
export { WEIGHT_RECORD_TYPES } from './recordUnits';
export { ADD_RECORDS_POPUP_TYPES } from './useAddRecordsHooks';
