import { translate } from '../../i18n';
import { State } from '../../store/state';

/** The name only where the script asks for it, once. A function, since a name may hold what `replace` reads. */
export const replaceTokens = (text: string): string => text.replace('$name$', () => State.getUserName());

/** A line of the trainer, as this user is spoken to. */
export function wordLine(message = ''): string {
  const line =
    State.getUserGender() === 'female'
      ? message.replace(translate('Chat.Choose.Male'), () => translate('Chat.Choose.Female'))
      : message;
  return replaceTokens(line);
}
