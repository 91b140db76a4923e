/*
 * Keeps its own tick, which starts from the stored state and moves from open to finished but never
 * back. A press needs a connection; the first one that has it sets the tick and then tells the
 * caller.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { MealSection } from '../../../../api/records';
import { translate } from '../../../../i18n';
import { services } from '../../../../runtime/services';
import { State } from '../../../../store/state';
import { AppColors, ConfirmButton } from '../../../../ui';

const styles = StyleSheet.create({ checked: { backgroundColor: AppColors.pumpkinOrange } });

interface MealCheckerButtonProps {
  id?: MealSection['element']['id'];
  /** The recipe's name. */
  title?: string;
  onClickCheck?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The older button to finish a meal, a round check mark. Only used if the configuration turns `FloatingControls` off.
 */
export function MealCheckerButton({ id, title, onClickCheck, style }: MealCheckerButtonProps) {
  // Read once, when the button mounts, so later changes in `State` don't reach it. Without a title
  // it starts unticked.
  const [check, setCheck] = useState(() => Boolean(title) && State.isMealEaten(id));
  const toggleCheckStatus = () => {
    // Offline, the press ends here: no event, no tick and no call.
    if (!State.checkForNetwork()) return;
    services.FacebookManager.event('finishmeal', { type: 'mealview' });
    if (check) return;
    setCheck(true);
    onClickCheck?.();
  };
  return (
    <ConfirmButton
      check={check}
      label={translate(check ? 'Nutrition.MealDetails.mealIsFinished' : 'Nutrition.MealDetails.finishMeal')}
      style={[style, check && styles.checked]}
      onPress={toggleCheckStatus}
    />
  );
}
