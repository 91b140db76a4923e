/*
 * Draws the green banner for a finished phase, with a title, a fitting description and a close
 * button. The component keeps no state: the parent decides when it is shown and must remove it in
 * `onClose`.
 */
import { StyleSheet } from 'react-native';
import { fillIn, translate } from '../../../i18n';
import { State } from '../../../store/state';
import { CloseButton, COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';

const { rh, rw } = Responsive;

/**
 * The close button is positioned absolutely, so it doesn't push the centred title aside. The wide
 * side padding of the root keeps the text clear of it.
 */
const styles = StyleSheet.create({
  root: {
    alignItems: 'center',
    gap: rh(4),
    paddingVertical: rh(16),
    paddingHorizontal: rw(36),
    borderRadius: 12,
    backgroundColor: '#ecfdf3',
  },
  close: { position: 'absolute', top: rh(8), end: rw(8), padding: 4 },
  title: { ...letters('Bold', 16, '#027a48'), textAlign: 'center' },
  description: { ...letters('Regular', 14, COLORS.text.t700), textAlign: 'center' },
});

interface SuccessCelebrationProps {
  onClose: () => void;
  currentPhase?: string;
  upComingPhase?: string;
  isOrientationPhase?: boolean;
}

/**
 * The order of the checks matters. Orientation comes first, whatever the user has paid for. A free
 * user gets the free text only if no phase follows; with a coming phase they get the same text as
 * premium users.
 */
function description({ currentPhase = '', upComingPhase = '', isOrientationPhase }: SuccessCelebrationProps) {
  if (isOrientationPhase) return translate('orientation.completed.success.banner.text', true);
  if (!State.isPremiumUser() && !upComingPhase)
    return translate('workout.progress.celebration.success.free.description', true);
  // '###' stands for the finished phase and '***' for the coming one, so translations must keep
  // both marks. "### done, now ***" with A and B becomes "A done, now B".
  const text = translate('workout.progress.celebration.success.premium.description', true);
  return fillIn(fillIn(text, '###', currentPhase), '***', upComingPhase);
}

/** Congratulates on a finished phase of the program. */
export function SuccessCelebration(props: SuccessCelebrationProps) {
  return (
    <TrivonaView style={styles.root}>
      <TrivonaText style={styles.title}>
        {translate('workout.progress.celebration.success', true)}
      </TrivonaText>
      <TrivonaText style={styles.description}>{description(props)}</TrivonaText>
      <CloseButton
        size={rw(20)}
        color={COLORS.text.t500}
        hitSlop={12}
        style={styles.close}
        onPress={props.onClose}
      />
    </TrivonaView>
  );
}
