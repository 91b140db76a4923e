import { services } from '../../runtime/services';

/** Makes what a screen does with each save of the popup: the statistics tell from where sets are logged. */
export const noteSavedSets = (from: 'Workoutoverview' | 'Showworkoutvideo') => () =>
  services.FacebookManager.event('Initiateworkoutlogging', { from });
