/*
 * Draws a header bell that leads to the list of notices. Two selectors decide its look: one
 * removes the bell altogether, the other adds a dot.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '../../i18n';
import { State } from '../../store/state';
import type { HeaderButtonProps } from '../../widgets/featureParts';
import { HeaderIcon } from '../../widgets/screen/HeaderIcon';

interface NotificationCenterBtnProps extends HeaderButtonProps {
  notificationRedDotStyle?: StyleProp<ViewStyle>;
}

/**
 * All three conditions must hold: a premium user keeps the bell even while the boarding list is
 * shown.
 */
const isHidden = (): boolean => State.showBoardingList() && !State.isPremiumUser() && !State.isPalmoraUser();

/**
 * Gives a boolean, so `useSelector` asks for a new render only when the answer flips, not on each
 * change of the list.
 */
const hasNews = (): boolean => State.getNotificationsList().some(({ appeared }) => !appeared);

/** The bell that opens the notification centre. */
export function NotificationCenterBtn(props: NotificationCenterBtnProps) {
  const isAway = useSelector(isHidden);
  const hasDot = useSelector(hasNews);
  if (isAway) return null;
  return (
    <HeaderIcon
      icon="NewNotificationsSVG"
      label={translate('NotificationCenter.title')}
      hasDot={hasDot}
      style={props.style}
      dotStyle={props.notificationRedDotStyle}
      onPress={() => props.navigation?.navigate('NotificationsCenter')}
    />
  );
}
