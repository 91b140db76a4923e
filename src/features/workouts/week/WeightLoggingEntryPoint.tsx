/*
 * Shows the button that leads to the logged weights, with a dot and an explaining bubble until the
 * user has dismissed the bubble. The hook reads the flag from the store and supplies the handlers;
 * the component decides what to draw. Dismissing sets the flag, the selector renders the component
 * again, and the bubble and the dot go together.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { setIsWeightLoggingEntryPointHidden } from '../../../store/globalActions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { AppColors, COLORS, Responsive, TrivonaPressable, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { OnBoardingTooltip } from '../../../widgets/tooltips';

const { rh, rw, scwidth } = Responsive;

const styles = StyleSheet.create({
  button: {
    width: rw(33),
    height: rw(33),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rw(17),
    backgroundColor: COLORS.gray.g100,
  },
  dot: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    width: rw(8),
    height: rw(8),
    borderRadius: rw(4),
    backgroundColor: AppColors.pumpkinOrange,
  },
  bubble: { height: rh(42), minHeight: 0 },
  arrow: { start: scwidth - rw(75) },
});

/**
 * Only the hidden flag is subscribed to. Whether there are records is read at render, so a change
 * there shows at the next render.
 */
export function useWeightLoggingEntryPointHook() {
  const navigation = useNavigation();
  const isWeightLoggingEntryPointHidden = useSelector(
    ({ globalState }: RootState) => globalState.isWeightLoggingEntryPointHidden,
  );
  // The strict comparison makes a missing value count as no records.
  return {
    isWeightLoggingEntryPointHidden,
    isUserHasRecords: State.getUserInfo().isHasWeightLoggingRecords === true,
    onDismissTooltip: () => void root.dispatch(setIsWeightLoggingEntryPointHidden(true)),
    // Opening the page doesn't touch the hidden flag. The dot goes only through
    // `onDismissTooltip`.
    onPress: () => {
      navigation.navigate('WeightLoggingPerformance');
      services.FacebookManager.event('Viewworkoutstatistics');
    },
  };
}

/**
 * Leads members who have logged sets to their results. The bubble waits while others are shown, and any touch closes
 * it.
 */
export function WeightLoggingEntryPoint({ isBubbleDue = true }: { isBubbleDue?: boolean }) {
  // The hook must stay above the early return, since React needs the same hooks in the same order
  // at each render.
  const { isWeightLoggingEntryPointHidden, isUserHasRecords, onDismissTooltip, onPress } =
    useWeightLoggingEntryPointHook();
  if (!State.isPremiumUser() || !isUserHasRecords) return null;
  // The bubble needs both its turn and an unset flag, while the dot looks at the flag alone. So
  // the dot is already there while the bubble waits for another overlay. Both ways of closing use
  // the same handler, so neither leaves the flag unset.
  return (
    <OnBoardingTooltip
      isVisible={isBubbleDue && !isWeightLoggingEntryPointHidden}
      placement="bottom"
      text={translate('weightLoggingEntryPoint.tooltip.text', true)}
      contentContainerStyle={styles.bubble}
      arrowStyle={styles.arrow}
      closeOnContentInteraction
      closeOnBackgroundInteraction
      onCloseBtnPress={onDismissTooltip}
      onClose={onDismissTooltip}
    >
      <TrivonaPressable
        accessibilityRole="button"
        accessibilityLabel={translate('workout.week.performance')}
        hitSlop={8}
        style={styles.button}
        onPress={onPress}
      >
        <SVG.WeightLoggingIcon width={rw(18)} height={rw(18)} fill={COLORS.text.t700} />
        {!isWeightLoggingEntryPointHidden && <TrivonaView style={styles.dot} />}
      </TrivonaPressable>
    </OnBoardingTooltip>
  );
}
