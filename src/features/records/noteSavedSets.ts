import { services } from '../../runtime/services';

/** Returns a handler for saved sets, which reports to the analytics on which screen they were logged. */
export const noteSavedSets = (from: 'Workoutoverview' | 'Showworkoutvideo') => () =>
  services.FacebookManager.event('Initiateworkoutlogging', { from });
