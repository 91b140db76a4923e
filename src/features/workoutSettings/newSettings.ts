import { getConfigValue } from '../../store/ExperimentFlags';

/** Whether the rows explain themselves and the tips show. */
export const explainsSettings = (): boolean =>
  getConfigValue('app_config', 'workout_config', 'newsettings', true);
