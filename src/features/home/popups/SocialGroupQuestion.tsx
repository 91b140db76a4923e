import { services } from '../../../runtime/services';
import { facebookBannerStatus, updateUserInfo } from '../../../store/actions';
import { root } from '../../../store/root';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { CenteredQuestion } from './CenteredQuestion';

/**
 * Asks users who have opened the members' group whether they have joined it. The question comes back each time the home
 * tab is mounted, until the answer is yes.
 */
export function SocialGroupQuestion({ onClose }: { onClose: () => void }) {
  const confirm = () => {
    onClose();
    root.dispatch(facebookBannerStatus('confirmed'));
    void root.dispatch(updateUserInfo({ joinedFB: true }));
    services.FacebookManager.event('joinedfbgrp');
  };
  const refuse = () => {
    onClose();
    services.FacebookManager.event('notjoinedfbgrp');
  };
  return (
    <CenteredQuestion
      emoji={IMAGES.thinking}
      title="Landing.facebookGroupJoiningPopup.title"
      subtitle="Landing.facebookGroupJoiningPopup.paragraph"
      positiveText="Landing.facebookGroupJoiningPopup.buttons.yes"
      negativeText="Landing.facebookGroupJoiningPopup.buttons.no"
      onPositive={confirm}
      onNegative={refuse}
      onBackKey={onClose}
    />
  );
}
