import { translate } from '../i18n';
import { services } from '../runtime/services';

/** For users who aren't members and press something for members only: a button that does nothing would seem broken. */
export const tellMembersOnly = (): void => services.alert(translate('membersOnly.text'));
