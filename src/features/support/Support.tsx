import { useSelector } from 'react-redux';
import { translate } from '../../i18n';
import { services } from '../../runtime/services';
import { intercomMessages, updateUserInfo } from '../../store/actions';
import { root } from '../../store/root';
import { State } from '../../store/state';
import type { HeaderButtonProps } from '../../widgets/featureParts';
import { HeaderIcon } from '../../widgets/screen/HeaderIcon';

interface SupportProps extends HeaderButtonProps {
  /** True on the program's screen. Only for the analytics. */
  fromProgramDetails?: boolean;
}

/**
 * The button has a dot until its first press, and later when members have unread messages. None during the first tour.
 */
function needsAttention(): boolean {
  const { isWorkoutTooltipsFinished, isWorkoutTooltipsDismissed } = State.getGlobalState();
  if (!isWorkoutTooltipsFinished && !isWorkoutTooltipsDismissed) return false;
  return (
    !State.getUserInfo().chatPressed || (State.isPremiumUser() && State.intercomUnreadMessageCount() > 0)
  );
}

function open(fromProgramDetails?: boolean): void {
  if (!State.getUserInfo().chatPressed) void root.dispatch(updateUserInfo({ chatPressed: true }));
  const type = fromProgramDetails ? 'workoutprogram' : 'header';
  services.FacebookManager.event('CheckTrivonaAssistant', { type });
  root.dispatch(intercomMessages(0));
  services.IntercomManager.displayMessenger();
}

/** Opens the messenger with the coach assistant. */
export function Support({ style, fromProgramDetails }: SupportProps) {
  const isOffered = useSelector(State.supportIsEnabled);
  const hasDot = useSelector(needsAttention);
  if (!isOffered) return null;
  return (
    <HeaderIcon
      icon="MessagesNewSVG"
      label={translate('support.button')}
      hasDot={hasDot}
      style={style}
      onPress={() => open(fromProgramDetails)}
    />
  );
}
