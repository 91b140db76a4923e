import { counted, fillIn, translate } from '../../../i18n';

export type Message = Record<'name' | 'email' | 'mobile' | 'message', string>;

/** Finds an e-mail address anywhere in the text. Checks only the character before "@", and a domain with a dot. */
const ADDRESS = /[a-z0-9!#$%&'*+/=?^_`{|}~-]@(?:[a-z0-9](?:[a-z0-9-]*[a-z0-9])?\.)+[a-z0-9]/;

const isBetween = ({ length }: string, least: number, most: number) => length >= least && length <= most;

function messageError({ length }: string): string {
  if (!length) return translate('Profile.ContactSupport.errors.messageErrors.error1');
  if (length < 4) return translate('Profile.ContactSupport.errors.messageErrors.error2');
  if (length <= 1024) return '';
  const text = translate('Profile.ContactSupport.errors.messageErrors.error3');
  return fillIn(text, '###', counted(length, 'character'));
}

/** One text for each error; empty if the message can be sent. */
export const checkMessage = ({ name, email, mobile, message }: Message): string[] =>
  [
    isBetween(name, 3, 255) ? '' : translate('Profile.ContactSupport.errors.nameError'),
    ADDRESS.test(email) ? '' : translate('Profile.ContactSupport.errors.emailError'),
    isBetween(mobile, 4, 20) ? '' : translate('Profile.ContactSupport.errors.mobileError'),
    messageError(message),
  ].filter(Boolean);
