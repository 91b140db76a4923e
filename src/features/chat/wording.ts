import { translate } from '../../i18n';
import { State } from '../../store/state';

/** Replaces only the first `$name$`. With a function, because `replace` would interpret a "$" in the name. */
export const replaceTokens = (text: string): string => text.replace('$name$', () => State.getUserName());

/** A line of the trainer, in the form for the user's gender and with their name. Empty for a step without a text. */
export function wordLine(message?: string | null): string {
  const text = message ?? '';
  const line =
    State.getUserGender() === 'female'
      ? text.replace(translate('Chat.Choose.Male'), () => translate('Chat.Choose.Female'))
      : text;
  return replaceTokens(line);
}
