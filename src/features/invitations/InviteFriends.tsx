import { useNavigation } from '@react-navigation/native';
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { services } from '../../runtime/services';
import { State } from '../../store/state';
import { COLORS, letters, Responsive, TrivonaText, typography } from '../../ui';
import { FadingButton } from '../../ui/wrappers/FadingButton';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  banner: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(12),
    paddingHorizontal: rw(16),
    paddingVertical: rh(12),
    borderRadius: rw(12),
    backgroundColor: COLORS.orange.o50,
  },
  title: { flex: 1, ...letters('Bold', 15, COLORS.text.t900), ...typography().alignStart },
});

const nothing = () => null;

interface InviteFriendsProps {
  title?: string;
  /** Shown before the title, so in English it is on the left. */
  iconRight?: () => ReactNode;
  iconLeft?: () => ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Opens the invitations. Hidden from users who can't invite friends. */
export const InviteFriends = memo((props: InviteFriendsProps) => {
  const { title = '', iconRight = nothing, iconLeft = nothing, containerStyle } = props;
  const navigation = useNavigation();
  const isOffered = useSelector(State.canInviteFriends);
  if (!isOffered) return null;
  const open = () => {
    services.FacebookManager.event('sendreferral', { type: 'Myaccount' });
    navigation.navigate('Invitation');
  };
  return (
    <FadingButton style={[styles.banner, containerStyle]} onPress={open}>
      {iconRight()}
      <TrivonaText style={styles.title}>{title}</TrivonaText>
      {iconLeft()}
    </FadingButton>
  );
});
