/*
 * Draws a card with a title, a description and a badge for the active program. It keeps no state:
 * a press calls onSelectionPress, and the look changes once the parent passes a new selected. The
 * badge and the selection are independent, so the active program keeps its badge while another
 * card is selected.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { AppColors, letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../ui';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  card: {
    gap: rh(4),
    marginTop: rh(17),
    marginHorizontal: rw(16),
    padding: rw(16),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: '#EEEEEE',
  },
  selected: { borderColor: '#FF6904' },
  pressed: { opacity: 0.7 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: rw(12) },
  title: { ...letters('Bold', 16, '#2F2F2F'), flexShrink: 1, textAlign: 'left' },
  selectedTitle: { color: '#FF6904' },
  description: { ...letters('Regular', 14, AppColors.dimGray), textAlign: 'left' },
  selectedDescription: { color: '#000000' },
  badge: {
    ...letters('SemiBold', 12, '#15803D'),
    paddingHorizontal: 10,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: '#DCFCE7',
  },
});

interface SelectionCardProps {
  title?: string;
  description?: string;
  /**
   * Colours the border, the title and the description, and is announced as the checked state.
   */
  selected?: boolean;
  /** Marks the active program. */
  userProgram?: boolean;
  /** Doesn't change how the card looks. */
  disabled?: boolean;
  /**
   * Can be left out; the card still fades while it is pressed.
   */
  onSelectionPress?: () => void;
}

/**
 * This is a single radio; a group around several cards is up to the parent.
 */
export function SelectionCard(props: SelectionCardProps) {
  // Missing texts become empty strings, so both text elements are rendered even without words.
  const { title = '', description = '', selected = false, userProgram, disabled, onSelectionPress } = props;
  return (
    <TrivonaPressable
      role="radio"
      aria-checked={selected}
      disabled={disabled}
      style={({ pressed }) => [styles.card, selected && styles.selected, pressed && styles.pressed]}
      onPress={() => onSelectionPress?.()}
    >
      <TrivonaView style={styles.row}>
        <TrivonaText style={[styles.title, selected && styles.selectedTitle]}>{title}</TrivonaText>
        {userProgram && (
          <TrivonaText style={styles.badge}>
            {translate('advanced.workout.settings.active.program.text')}
          </TrivonaText>
        )}
      </TrivonaView>
      <TrivonaText style={[styles.description, selected && styles.selectedDescription]}>
        {description}
      </TrivonaText>
    </TrivonaPressable>
  );
}
