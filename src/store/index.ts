import { markUnansweredSets } from '../api/setLogSync';
import { createAppStore } from './createStore';
import { persist } from './persistence';

export { State } from './state';

export const store = createAppStore();

export const persistor = persist(store);

/** For whatever has to wait until the state of the last run is back. */
export const storeRestored = persistor.restored;

storeRestored.then(markUnansweredSets);
