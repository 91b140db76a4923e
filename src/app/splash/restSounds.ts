import { staticRestSounds } from '../../helpers/voicePrompts';
import { Dict } from '../../i18n';
import { State } from '../../store/state';
import { cacheManager } from '../../ui/CacheManager';

/** Has what the audio coach says at rests on the phone before the first workout. */
export const fetchRestSounds = (): void =>
  void cacheManager.cachingMultipleFiles(staticRestSounds(State.getUserInfo().gender, Dict.getLocale()));
