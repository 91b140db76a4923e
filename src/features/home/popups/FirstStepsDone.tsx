/*
 * Shows the celebration and, when it closes, records the finished steps and hands over to the next
 * part of the home. The handover is a pair of home flags: one removes this popup, the other starts
 * the tour.
 */
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { updateUserInfo } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { ModalWithProgressCircle } from '../../../widgets/gauges';
import { useHome } from '../home';

/** Celebrates a free user's first steps; the tour of the check list follows. */
export function FirstStepsDone() {
  const home = useHome();
  const finish = () => {
    // Step 2 is left out for the focus 'nutrition', which gives [1, 3]. Any other focus, or none,
    // gives [1, 2, 3].
    const free_boarding_list = State.getUserInfo().focus === 'nutrition' ? [1, 3] : [1, 2, 3];
    void root.dispatch(updateUserInfo({ free_boarding_list }));
    home.setFlag('openFinalWelcomeMessage_freeUser', false);
    home.setFlag('startListWalkthrough', true);
    services.FacebookManager.event('finishedonboarding', { type: 'free' });
  };
  return (
    <ModalWithProgressCircle
      image={IMAGES.smartMessages[84]}
      mainTitle={translate('Celebration.mainTitle', true)}
      subTitle={translate('Celebration.mainSubTitle', true)}
      onClose={finish}
    />
  );
}
