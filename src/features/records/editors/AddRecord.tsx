import { isDuration, WEIGHT_RECORD_TYPES } from '../recordUnits';
import { AddRecordRep } from './AddRecordRep';
import { AddRecordTime } from './AddRecordTime';
import { AddWeightRecordWeight } from './AddWeightRecordWeight';
import type { EditorProps } from './EditorRow';

/** The row for one set, with the fields of the exercise's type. */
export function AddRecord({ type, ...props }: EditorProps & { type?: string }) {
  if (isDuration(type)) return <AddRecordTime {...props} />;
  return type === WEIGHT_RECORD_TYPES.weight ? (
    <AddWeightRecordWeight {...props} />
  ) : (
    <AddRecordRep {...props} />
  );
}
