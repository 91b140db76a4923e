import { staticRestSounds } from '../../helpers/voicePrompts';
import { Dict } from '../../i18n';
import { State } from '../../store/state';
import { cacheManager } from '../../ui/CacheManager';

/** Downloads what the audio coach says during rests, so that it is there for the first workout. */
export const fetchRestSounds = (): void =>
  void cacheManager.cachingMultipleFiles(staticRestSounds(State.getUserInfo().gender, Dict.getLocale()));
