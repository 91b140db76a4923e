import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import { date } from '../../../platform/dates';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import { SVG } from '../../../ui/assets/SVG';
import type { UserUpdateInfo } from './inputs';
import { Task } from './Task';
import { useToday } from './useToday';

/** New users aren't asked to invite friends before this. */
const HOURS_TO_SETTLE = 2;
const ENOUGH_INVITATIONS = 21;

function isDue(): boolean {
  const { createdAt } = State.getUser();
  if (!createdAt || State.getUserInfo().showInviteTask === false) return false;
  return date().diff(createdAt, 'hour', true) >= HOURS_TO_SETTLE;
}

/** The task to invite friends. It stays until the user closes it for good. */
export function InviteFriend({ userUpdateInfo }: { userUpdateInfo?: UserUpdateInfo }) {
  const navigation = useNavigation();
  const isShown = useToday(isDue);
  const isCompleted = useSelector(() => State.getInviteMylist().length >= ENOUGH_INVITATIONS);
  if (!isShown) return null;
  const gotoInviteFriend = () => {
    services.FacebookManager.event('sendreferral', { type: 'Checklist' });
    navigation.navigate('Invitation');
  };
  return (
    <Task
      type="referfriend"
      title={translate('InviteFriend.text')}
      TitleIconSVG={SVG.GiftSVG}
      ImageSVG={SVG.GiftBoxClosedSVG}
      ImageSVGWidth={65}
      ImageSVGHight={72}
      imageBackground="#ff6d38"
      mainText={translate('TaskList.free.referfriend.text', true)}
      actionText={translate('TaskList.free.referfriend.action', true)}
      isCompleted={isCompleted}
      onPress={gotoInviteFriend}
      action={gotoInviteFriend}
      showClose
      onCloseTask={() => userUpdateInfo?.({ showInviteTask: false })}
    />
  );
}
