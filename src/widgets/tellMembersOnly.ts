import { translate } from '../i18n';
import { services } from '../runtime/services';

/** The answer to whoever isn't a member and presses what is for members: a button that does nothing seems broken. */
export const tellMembersOnly = (): void => services.alert(translate('membersOnly.text'));
