import { getConfigValue } from '../../store/ExperimentFlags';

/** Whether the rows have explanations and the tips are shown. */
export const explainsSettings = (): boolean =>
  getConfigValue('app_config', 'workout_config', 'newsettings', true);
