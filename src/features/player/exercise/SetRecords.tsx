import type { StepModel } from '../../../helpers/plan/models';

interface SetRecordsProps {
  model: StepModel;
}

/** Logs the sets of the exercise. */
export const SetRecords = (_props: SetRecordsProps) => null;
