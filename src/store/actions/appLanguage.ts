/*
 * Switches the language in the store and, unless `sync` is false, reports it to the service. An id
 * without a language is logged and changes nothing.
 */
import { type LanguageId, languages } from '../../i18n/languages';
import { services } from '../../runtime/services';
import type { Deferred } from '../types';
import { noteProgramChange } from './programChanges';
import { internalUserUpdateInfo } from './userReport';

/** Also drops the loaded program, which is in the old language. */
export const changeLanguage =
  (id: LanguageId, sync = true): Deferred<void> =>
  (dispatch) => {
    const alias = languages.find((language) => language.id === id)?.alias;
    if (!alias) {
      services.SentryManager.logError(new Error(`There is no language ${id}`));
      return;
    }
    noteProgramChange();
    dispatch({ type: 'SWITCH_LANG', data: alias });
    dispatch({ type: 'RESET_SUB' });
    dispatch({ type: 'CHANGE_LANGUAGE', selectedLanguage: id });
    dispatch({ type: 'CHANGE_LANGUAGE_FROM_SETTINGS', userChangedLang: true });
    // Not awaited: the new language is already in the store and stays there while the report is
    // under way.
    if (sync) void dispatch(internalUserUpdateInfo({ lang: alias }, true));
  };
