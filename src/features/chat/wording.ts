import { translate } from '../../i18n';
import { State } from '../../store/state';

/** The name only where the script asks for it, once. A function, since a name may hold what `replace` reads. */
export const replaceTokens = (text: string): string => text.replace('$name$', () => State.getUserName());

/** A line of the trainer, as this user is spoken to. Of a step without words it is empty. */
export function wordLine(message?: string | null): string {
  const text = message ?? '';
  const line =
    State.getUserGender() === 'female'
      ? text.replace(translate('Chat.Choose.Male'), () => translate('Chat.Choose.Female'))
      : text;
  return replaceTokens(line);
}
