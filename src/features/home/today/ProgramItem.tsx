/*
 * Draws a card with the program's banner, its name and one button. For a program of type `Free`,
 * the button asks for a new match and then restarts the home; for others it opens `Workouts`. Both
 * the label and the handler follow from that type.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { Dict } from '../../../i18n/Dict';
import { services } from '../../../runtime/services';
import { rematch } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import {
  COLORS,
  letters,
  Responsive,
  Shade,
  TrivonaImage,
  TrivonaText,
  TrivonaTouchableOpacity,
  TrivonaView,
  typography,
} from '../../../ui';
import { resetTo } from '../../../widgets/screen/resetTo';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  card: {
    height: rh(160),
    margin: rw(16),
    borderRadius: rw(16),
    overflow: 'hidden',
    justifyContent: 'flex-end',
    gap: rh(12),
    padding: rw(16),
    backgroundColor: COLORS.gray.g700,
  },
  under: { position: 'absolute', inset: 0 },
  name: { ...letters('Bold', 18, COLORS.primary.white), ...typography().alignStart },
  button: { alignSelf: 'flex-start' },
});

/** Shows the program itself on days for which it has nothing. */
export function ProgramItem() {
  const navigation = useNavigation();
  const { program, type } = State.getDefaultSub();
  // If this isn't a string, no picture is drawn and the gray of the card shows through the shade.
  const banner = program?.info?.banner;

  const startAgain = async () => {
    // Waits for the outcome, since the next step depends on it. The user's info is passed as a
    // shallow copy.
    const isMatched = await root.dispatch(rematch({ ...State.getUserInfo() }));
    // The reset has to reach the navigator above this one, and `getParent` gives undefined if
    // there is none. In that case nothing is reset.
    const stack = navigation.getParent();
    // Only after a success: restarting the home would remove the error message.
    if (isMatched && stack) resetTo(stack, 'Tabbed');
  };
  // Records the event before leaving the screen.
  const open = () => {
    services.FacebookManager.event('startworkout', { type: 'feed' });
    navigation.navigate('Workouts');
  };
  const isFree = type === 'Free';
  return (
    <TrivonaView style={styles.card}>
      {typeof banner === 'string' && (
        <TrivonaImage source={{ uri: Dict.Image(banner) }} style={styles.under} />
      )}
      <Shade colors={['rgba(0, 0, 0, 0.1)', 'rgba(0, 0, 0, 0.7)']} style={styles.under} />
      <TrivonaText style={styles.name}>{program?.name ?? ''}</TrivonaText>
      <TrivonaTouchableOpacity
        buttonType="primary"
        buttonEffect="default"
        buttonText={translate(
          isFree ? 'Landing.TodayPanel.buttons.newStart' : 'Landing.TodayPanel.buttons.show',
        )}
        style={styles.button}
        onPress={isFree ? () => void startAgain() : open}
      />
    </TrivonaView>
  );
}
