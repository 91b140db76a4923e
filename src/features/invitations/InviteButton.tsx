import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { ActionBtn, COLORS, letters, Responsive, TrivonaText } from '../../ui';
import { type IconKey, SVG } from '../../ui/assets/SVG';

const { rw } = Responsive;

const styles = StyleSheet.create({
  button: { minHeight: 48 },
  text: letters('Bold', 18, COLORS.primary.white),
});

export function InviteButton({ icon, onPress }: { icon: IconKey; onPress: () => void }) {
  const Icon = SVG[icon];
  return (
    <ActionBtn style={styles.button} onPress={onPress}>
      <TrivonaText style={styles.text}>{translate('Profile.Invitation.buttons.invite')}</TrivonaText>
      <Icon width={rw(20)} height={rw(20)} stroke={COLORS.primary.white} />
    </ActionBtn>
  );
}
