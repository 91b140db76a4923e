/*
 * Shows the strip below the body, which has three states: nothing when hidden, a note while no
 * muscle is selected, and otherwise a button with the muscle's name. A tooltip points at the
 * button until the store says that it was dismissed. Closing the tooltip and pressing the button
 * both set that flag, so the hint goes away for every picker that reads the same store.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '../../i18n';
import { setIsMusclePickerButtonToolTipHidden } from '../../store/globalActions';
import { root } from '../../store/root';
import type { RootState } from '../../store/types';
import {
  COLORS,
  letters,
  NewResponsive,
  ThemeContext,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { OnBoardingTooltip } from '../tooltips';
import { muscleText } from './muscles';
import type { BodyMapPath } from './types';

const { rh, rw } = NewResponsive;
const WHITE = COLORS.primary.white;

const styles = StyleSheet.create({
  // The same height with the note as with the button, so that the body doesn't move.
  footer: { minHeight: rh(64), alignItems: 'center', justifyContent: 'center', paddingHorizontal: rw(16) },
  note: { ...letters('Bold', 14, COLORS.gray.g800), textAlign: 'center' },
  button: { minHeight: 44, borderRadius: rw(22), backgroundColor: COLORS.primary.jetBlack },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rw(8),
    minHeight: 44,
    paddingHorizontal: rw(20),
  },
  name: letters('Bold', 16, WHITE),
  bubble: { minHeight: 0, height: rh(42), paddingVertical: 0, justifyContent: 'center' },
  hint: { textAlign: 'center' },
});

/**
 * Dispatches on `root` directly, so it needs no hook and can stay one constant function. `void`
 * drops the result, as the handlers expect none.
 */
const hideHint = () => void root.dispatch(setIsMusclePickerButtonToolTipHidden(true));

export interface MusclePickerFooterProps {
  /**
   * Wins over a selection: neither the note nor the button is shown.
   */
  hideFooter?: boolean;
  selectedMuscles?: BodyMapPath;
  /**
   * Without it the button still appears, but a press does no more than dismiss the hint.
   */
  goToMuscleDetails?: (shape: BodyMapPath) => void;
}

/** Asks the user to pick a muscle, then offers its details. */
export function MusclePickerFooter({
  hideFooter,
  selectedMuscles,
  goToMuscleDetails,
}: MusclePickerFooterProps) {
  // Read before the early returns, because a hook must not be skipped on some renders.
  const isHintHidden = useSelector(
    ({ globalState }: RootState) => globalState.isMusclePickerButtonToolTipHidden,
  );
  const { common } = use(ThemeContext);
  if (hideFooter) return null;
  // Past this check the selection is known to exist, which `open` and the button's name rely on.
  if (!selectedMuscles) {
    return (
      <TrivonaView style={styles.footer}>
        <TrivonaText style={styles.note}>{translate('muscle.picker.note', true)}</TrivonaText>
      </TrivonaView>
    );
  }
  const open = () => {
    // Using the button counts as having understood the hint. The check saves a dispatch on later
    // presses, when the flag is already set.
    if (!isHintHidden) hideHint();
    goToMuscleDetails?.(selectedMuscles);
  };
  return (
    <TrivonaView style={styles.footer}>
      <OnBoardingTooltip
        isVisible={!isHintHidden}
        placement="top"
        text={translate('weightLogging.musclePicker.footerTooltip', true)}
        withCloseBtn={false}
        allowChildInteraction
        closeOnContentInteraction
        closeOnBackgroundInteraction
        contentContainerStyle={styles.bubble}
        textStyle={styles.hint}
        onClose={hideHint}
      >
        <TrivonaPressable accessibilityRole="button" style={styles.button} onPress={open}>
          <TrivonaView style={styles.content}>
            <TrivonaText style={styles.name}>{muscleText(selectedMuscles.id)}</TrivonaText>
            <TrivonaView style={common.switchReverse}>
              <SVG.BackArrowSlim width={rw(20)} height={rw(20)} fill={WHITE} />
            </TrivonaView>
          </TrivonaView>
        </TrivonaPressable>
      </OnBoardingTooltip>
    </TrivonaView>
  );
}
