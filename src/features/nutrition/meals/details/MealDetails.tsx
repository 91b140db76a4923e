/*
 * Puts together the screen of one meal: picture, recipe sheet, top bar, buttons and the popup with
 * alternatives. State and actions come from `useMealDetails`, and this component just decides
 * which parts appear and connects them to it. The order of the children matters, as later ones are
 * drawn over earlier ones: the sheet covers part of the picture, and the buttons lie over the
 * sheet.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Dict, translate } from '../../../../i18n';
import type { ScreenProps } from '../../../../runtime/routes';
import {
  ActionBtnOverflow,
  COLORS,
  FAQBubble,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
} from '../../../../ui';
import { IMAGES } from '../../../../ui/assets';
import { Pressing } from '../../../../ui/components/Pressing';
import { goBack } from '../../../../widgets/screen';
import { MealAlternatives } from '../MealAlternatives';
import { BottomContent } from './BottomContent';
import { CONTROLS_HEIGHT, FloatingControls } from './FloatingControls';
import { MealCheckerButton } from './MealCheckerButton';
import { TopBar } from './TopBar';
import { TopContent } from './TopContent';
import { useMealDetails } from './useMealDetails';

const { rh, rw } = Responsive;

/**
 * The pill's radius of 18 is half of its minimum height of 36, which makes its ends round; change
 * both together.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(6),
    minHeight: 36,
    paddingHorizontal: rw(12),
    borderRadius: 18,
    backgroundColor: 'white',
  },
  pillIcon: { width: rw(18), height: rw(18) },
  pillText: letters('SemiBold', 13, COLORS.text.t900),
  check: { position: 'absolute', end: rw(16), bottom: rh(24) },
  replace: { backgroundColor: '#00c853' },
});

export function MealDetails(props: ScreenProps<'MealDetails'>) {
  // Picking, replacing and finishing all go through this one object, so both sets of buttons act
  // on the same state.
  const meal = useMealDetails(props);
  const { bottom } = useSafeAreaInsets();
  // `hasFloatingButtons` chooses between two layouts. With it, changing and finishing sit in the
  // strip below; without it, changing moves to a pill in the top bar and finishing to the round
  // button. The round button gets `finish` instead of `recordAndFinish`, as it sends an event of
  // its own before calling it.
  const { recipe, alternatives, hasFloatingButtons, isFinishable } = meal;
  // Without alternatives neither layout offers a change. The popup stays mounted even so, and its
  // `show` alone decides whether it is seen.
  const canChange = alternatives.length > 0;
  return (
    <TrivonaView style={styles.screen}>
      <TopContent image={recipe.image && Dict.Image(recipe.image)} />
      {/* The key has another dish begin at its top. */}
      <BottomContent key={recipe.id} recipe={recipe} />
      <TopBar title={meal.title} onBack={() => goBack(props.navigation)}>
        {!hasFloatingButtons && canChange && (
          <Pressing style={styles.pill} onPress={meal.openAlternatives}>
            <TrivonaImage source={IMAGES.changeIcon} resizeMode="contain" style={styles.pillIcon} />
            <TrivonaText style={styles.pillText}>
              {translate('Nutrition.MealDetails.change', true)}
            </TrivonaText>
          </Pressing>
        )}
      </TopBar>
      {hasFloatingButtons ? (
        <FloatingControls
          canChange={canChange}
          isFinishable={isFinishable}
          isFinished={meal.isFinished}
          onChange={meal.openAlternatives}
          onFinish={meal.recordAndFinish}
        />
      ) : (
        isFinishable && (
          <MealCheckerButton
            id={meal.id}
            title={recipe.name}
            onClickCheck={meal.finish}
            style={styles.check}
          />
        )
      )}
      {meal.isReplacing && (
        <ActionBtnOverflow
          text={translate('Nutrition.MealDetails.replaceMeal', true)}
          style={styles.replace}
          onPress={meal.replace}
        />
      )}
      <FAQBubble touchPoint="InsideMeal" bottom={CONTROLS_HEIGHT + bottom} />
      <MealAlternatives
        show={meal.isChanging}
        alternatives={alternatives}
        onClose={meal.stopChanging}
        onPick={meal.pick}
      />
    </TrivonaView>
  );
}
