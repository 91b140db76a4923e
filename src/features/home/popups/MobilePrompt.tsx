/*
 * Offers to add a mobile number and passes acceptance on to the home, which opens the form.
 * `AnnouncementModal` calls `setDisplay` after the button as well as after a dismissal, so
 * `settle` marks the prompt as seen either way.
 */
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { updateUserInfo } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { SVG } from '../../../ui/assets/SVG';
import { AnnouncementModal } from './AnnouncementModal';

export const isMobileWanted = (): boolean =>
  State.enableMobile() && State.getOldUsersMobile() && !State.getUserInfo().seenMobileNumberPop;

/**
 * Sets the field that `isMobileWanted` checks, which ends the prompt.
 */
const settle = () => void root.dispatch(updateUserInfo({ seenMobileNumberPop: true }));

/** Asks users with older accounts, once, to add a mobile number. */
export function MobilePrompt({ onAccept }: { onAccept: () => void }) {
  // Runs before `settle`, so the form is already requested when the prompt goes away.
  const accept = () => {
    services.FacebookManager.event('mobilebutton', { from: 'homepage' });
    onAccept();
  };
  return (
    <AnnouncementModal
      display
      shape
      title={translate('announcement.title', true)}
      subTitle={translate('announcement.login', true)}
      buttonTitle={translate('announcement.action')}
      SVGIcon={SVG.PhoneSVG}
      buttonAction={accept}
      setDisplay={settle}
    />
  );
}
