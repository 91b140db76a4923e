import { saveUserLoggingSets } from '../../api/metricsClient';
import { services } from '../../runtime/services';
import type { SaveRecords } from './useAddRecordsHooks';

/** What a screen does with each save of the popup: the sets go to the service at once. */
export const uploadSavedSets =
  (from: 'Workoutoverview' | 'Showworkoutvideo'): SaveRecords =>
  (workoutID, sets) => {
    services.FacebookManager.event('Initiateworkoutlogging', { from });
    void saveUserLoggingSets({ [workoutID]: sets });
  };
