/*
 * Renders a notice that can be closed, or nothing, on one of two screens. The screen name picks an
 * entry of one table, which pairs the flag in the global state that hides the banner with the
 * action that sets it. The close button dispatches that action with true, and the banner goes once
 * the selector reads the flag as true.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '../../../../i18n';
import {
  setIsChangeNutritionPlanBannerHiddenFromNutritionScreen,
  setIsChangeNutritionPlanBannerHiddenFromSettingsScreen,
} from '../../../../store/globalActions';
import { root } from '../../../../store/root';
import { State } from '../../../../store/state';
import type { RootState } from '../../../../store/types';
import { CloseButton, COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../../ui';
import { SVG } from '../../../../ui/assets/SVG';

const { rf, rh, rw } = Responsive;

/**
 * The padding of 8 and the margin of -8 on the close button cancel out in the layout, so its box
 * grows without pushing the text aside.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(8),
    paddingHorizontal: rw(12),
    paddingVertical: rh(8),
    borderRadius: rw(8),
    backgroundColor: COLORS.yellow.y300,
  },
  icon: { transform: [{ rotate: '180deg' }] },
  text: {
    ...letters('SemiBold', 15, COLORS.gray.g800),
    flex: 1,
    lineHeight: rf(23),
    textAlign: 'left',
  },
  close: { padding: 8, margin: -8 },
});

/** The screens that show the banner. It is closed on each of them separately. */
const PLACES = {
  Nutrition: {
    flag: 'isChangeNutritionPlanBannerHiddenFromNutritionScreen',
    hide: setIsChangeNutritionPlanBannerHiddenFromNutritionScreen,
  },
  NutritionSettings: {
    flag: 'isChangeNutritionPlanBannerHiddenFromSettingsScreen',
    hide: setIsChangeNutritionPlanBannerHiddenFromSettingsScreen,
  },
} as const;

interface ChangeNutritionPlanBannerProps {
  screenName: keyof typeof PLACES;
  style?: StyleProp<ViewStyle>;
}

/** In Ramadan, tells users with a fixed plan that only a diverse one fits the fast. */
export function ChangeNutritionPlanBanner({ screenName, style }: ChangeNutritionPlanBannerProps) {
  const { flag, hide } = PLACES[screenName];
  // This is the component's one subscription. The State checks below are read anew on each render
  // but don't cause one. A flag that was never set counts as not hidden.
  const isHidden = useSelector(({ globalState }: RootState) => Boolean(globalState[flag]));
  if (isHidden || State.isMealProgramNotFixed() || !State.isRamadan()) return null;
  return (
    <TrivonaView style={[styles.banner, style]}>
      <SVG.ChallengeInfoSVG width={rw(20)} height={rw(20)} fill={COLORS.gray.g800} style={styles.icon} />
      <TrivonaText style={styles.text}>{translate('change.nutrition.plan.banner', true)}</TrivonaText>
      <CloseButton size={rw(14)} style={styles.close} onPress={() => root.dispatch(hide(true))} />
    </TrivonaView>
  );
}
