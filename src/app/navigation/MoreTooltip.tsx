import { StyleSheet } from 'react-native';
import { getFontByDirection, translate } from '../../i18n';
import { windowSize } from '../../platform/window';
import { store } from '../../store';
import { UserUpdateInfo } from '../../store/actions';
import { setIsWorkoutOnBoardingDismissedTooltipHidden } from '../../store/globalActions';
import {
  COLORS,
  NewResponsive,
  TrivonaModal,
  TrivonaPressable,
  TrivonaText,
  TrivonaTouchableOpacity,
  TrivonaView,
} from '../../ui';
import { useTooltipsSelector } from '../../widgets/useTooltipsSelector';

const { rf, rh, rw } = NewResponsive;
const ARROW = rw(14);
const PANEL = 'rgba(30, 30, 30, 0.95)';

const styles = StyleSheet.create({
  overlay: { justifyContent: 'flex-end', backgroundColor: 'transparent' },
  background: { flex: 1, justifyContent: 'flex-end', paddingHorizontal: rw(16) },
  panel: { padding: rw(16), borderRadius: rw(12), gap: rh(8), backgroundColor: PANEL },
  text: {
    fontFamily: getFontByDirection('Bold', 'Bold'),
    fontSize: rf(16),
    color: COLORS.primary.white,
  },
  button: { alignSelf: 'flex-end', paddingVertical: rh(6), paddingHorizontal: rw(12) },
  arrow: {
    // Over the last tab; the padding is not part of the way.
    marginStart: windowSize().width - rw(48) - ARROW - rw(16),
    borderTopWidth: ARROW * 0.8,
    borderTopColor: PANEL,
    width: 0,
    borderStartWidth: ARROW / 1.4,
    borderEndWidth: ARROW / 1.4,
    borderStartColor: 'transparent',
    borderEndColor: 'transparent',
  },
});

/** Tells who has left the workout tour where to find it again: on the home tab, once. */
export function useMoreTooltip(shownTab: string): { isVisible: boolean; close: () => void } {
  const tours = useTooltipsSelector();
  const isVisible =
    !tours.isNutritionTooltipHidden &&
    tours.isWorkoutTooltipsDismissed &&
    !tours.isWorkoutOnBoardingDismissedTooltipHidden &&
    shownTab === 'Landing';
  const close = () => {
    void store.dispatch(UserUpdateInfo({ isWorkoutOnBoardingDismissedTooltipHidden: true }));
    store.dispatch(setIsWorkoutOnBoardingDismissedTooltipHidden(true));
  };
  return { isVisible, close };
}

/** Any touch closes it. `above` is the height of the tab bar, which stays in sight. */
export const MoreTooltip = ({ above, onClose }: { above: number; onClose: () => void }) => (
  <TrivonaModal isVisible style={styles.overlay}>
    <TrivonaPressable style={[styles.background, { paddingBottom: above }]} onPress={onClose}>
      <TrivonaView style={styles.panel}>
        <TrivonaText style={styles.text}>{translate('tabs.more.tooltip.text', true)}</TrivonaText>
        <TrivonaTouchableOpacity
          buttonType="primary"
          buttonEffect="default"
          buttonText={translate('got.it.text')}
          style={styles.button}
          onPress={onClose}
        />
      </TrivonaView>
      <TrivonaView style={styles.arrow} />
    </TrivonaPressable>
  </TrivonaModal>
);
