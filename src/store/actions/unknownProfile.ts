import type { User } from '../../api/records';
import { languages } from '../../i18n/languages';
import type { Dispatch } from '../types';
import { setMark } from './marks';

/**
 * Replaces a profile that the app could only guess (see `stateOfSession`) by the service's, and the language with it.
 */
export function replaceAssumed(user: User, dispatch: Dispatch): User {
  const language = languages.find(({ alias }) => alias === user.info?.lang);
  if (language) {
    dispatch({ type: 'SWITCH_LANG', data: language.alias });
    dispatch({ type: 'CHANGE_LANGUAGE', selectedLanguage: language.id });
  }
  setMark(dispatch, 'isProfileDue', false);
  return { ...user, info: { gender: undefined, finish_wizard: undefined, ...user.info } };
}
