/*
 * Shows a list of actions in a popup, one row each with an icon and a text. The caller owns the
 * open state and supplies the rows, so this code decides nothing about which actions a user may
 * take. A press closes the popup through `close` and then runs the row's own action.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import {
  AppColors,
  COLORS,
  letters,
  PopupContainer,
  Responsive,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { type IconKey, SVG } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;

/**
 * A row is at least 48 high, even where the scaled 56 would be less, so that it stays easy to hit
 * on short screens.
 */
const styles = StyleSheet.create({
  sheet: { minHeight: 0 },
  rows: { paddingVertical: rh(16) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(12),
    minHeight: Math.max(rh(56), 48),
    paddingHorizontal: rw(24),
  },
  pressed: { backgroundColor: COLORS.gray.g100 },
  text: { ...letters('SemiBold', 16, COLORS.text.t900), flex: 1, textAlign: 'left' },
  leaving: { color: AppColors.red500 },
});

interface OptionRow {
  icon: IconKey;
  /**
   * An already translated text. It is also the React key of the row, so two rows of one sheet must
   * not have the same text.
   */
  text: string;
  onPress: () => void;
  /** Shown in red, because it leaves the challenge. */
  isLeaving?: boolean;
}

interface OptionsSheetProps {
  isOpen: boolean;
  /**
   * Called for a pressed row as well as by the popup itself, so it should do no more than close
   * the sheet.
   */
  close: () => void;
  rows: OptionRow[];
}

/** A menu for a challenge. Pressing a row closes the sheet first. */
export const OptionsSheet = ({ isOpen, close, rows }: OptionsSheetProps) => (
  <PopupContainer
    show={isOpen}
    togglePopup={close}
    withCorner
    maxHeight="40%"
    label={translate('challenge.options.text')}
    style={styles.sheet}
  >
    <TrivonaView style={styles.rows}>
      {rows.map(({ icon, text, onPress, isLeaving }) => {
        // The capital letter is needed: JSX takes a lower-case name for a built-in element.
        const Icon = SVG[icon];
        return (
          <TrivonaPressable
            key={text}
            accessibilityRole="button"
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            onPress={() => {
              // Both calls belong to the same press. The action doesn't wait until the sheet has
              // disappeared from the screen.
              close();
              onPress();
            }}
          >
            <Icon width={rw(24)} height={rw(24)} fill={isLeaving ? AppColors.red500 : COLORS.text.t700} />
            <TrivonaText style={[styles.text, isLeaving && styles.leaving]}>{text}</TrivonaText>
          </TrivonaPressable>
        );
      })}
    </TrivonaView>
  </PopupContainer>
);
