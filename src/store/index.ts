import { followUser } from './changeOfUser';
import { forgetGuestChat } from './chatProgress';
import { createAppStore } from './createStore';
import { persist } from './persistence';
import { restoreSetNumbers } from './setNumbers';
import { showUnsentSets } from './unsentSets';

export { State } from './state';

export const store = createAppStore(forgetGuestChat, followUser);

export const persistor = persist(store);

/** Resolves once the state of the last run is restored. */
export const storeRestored = persistor.restored;

storeRestored.then(showUnsentSets);
void restoreSetNumbers();
