import { restoreUnsentSets } from '../api/setLogSync';
import { restoreSetNumbers } from '../api/setNumbers';
import { followUser } from './changeOfUser';
import { forgetGuestChat } from './chatProgress';
import { createAppStore } from './createStore';
import { persist } from './persistence';

export { State } from './state';

export const store = createAppStore(forgetGuestChat, followUser);

export const persistor = persist(store);

/** For whatever has to wait until the state of the last run is back. */
export const storeRestored = persistor.restored;

storeRestored.then(() => restoreUnsentSets());
void restoreSetNumbers();
