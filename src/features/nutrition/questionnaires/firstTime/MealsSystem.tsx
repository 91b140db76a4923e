/*
 * Lets the user choose the kind of meal plan and leads on to the matching questions. A choice is
 * marked on the page, stored in the user's info and followed by navigation at once, without a
 * separate button to confirm. Leaving without a choice goes through `close`, whether by the button
 * or the back key.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../../i18n';
import type { ScreenProps } from '../../../../runtime/routes';
import { setInfo } from '../../../../store/actions';
import { root } from '../../../../store/root';
import { State } from '../../../../store/state';
import {
  CloseButton,
  COLORS,
  letters,
  Responsive,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
  useBackKey,
} from '../../../../ui';
import { type MealProgram, MealsOptions } from '../../../../widgets/inputs';
import { goBack } from '../../../../widgets/screen';

const { rh, rw } = Responsive;

/**
 * `flexGrow` lets the content fill the page and sit in its middle when it is short, and still
 * scroll when it is taller than the screen.
 */
const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: COLORS.primary.white },
  close: { alignSelf: 'flex-start', padding: rw(16) },
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: rw(16), paddingVertical: rh(16) },
  before: { ...letters('SemiBold', 16, COLORS.text.t500), textAlign: 'center' },
  question: {
    ...letters('Bold', 24, COLORS.text.t900),
    textAlign: 'center',
    marginTop: rh(4),
    marginBottom: rh(32),
  },
  later: { ...letters('Regular', 13, COLORS.text.t500), textAlign: 'center', margin: rw(16) },
});

/** The choice between the two kinds of meal plans; each has questions of its own. */
export function MealsSystem({ navigation, route }: ScreenProps<'MealsSystem'>) {
  // The stored program is read only on mounting. From then on the local state decides which option
  // is marked, so a press shows at once.
  const [selected, setSelected] = useState(
    () => State.getUserInfo().meal_program_type as MealProgram | undefined,
  );

  // With the `goBack` parameter two screens are left, this one and the one below it; without it
  // the way out is the landing page.
  function close(): void {
    // The screen below would lead here again.
    if (route.params?.goBack) goBack(navigation, 2);
    else navigation.navigate('Landing');
  }
  // The back key would otherwise leave only this screen. Returning true marks the press as
  // handled, as usual for React Native's back handlers.
  useBackKey(() => {
    close();
    return true;
  });

  // The program is dispatched before navigating, and the result isn't awaited. Only 'fixed' is
  // passed on as a parameter; for the other kind the questions page opens without any, so it has
  // to treat a missing `mealProgram` as that kind.
  function select(program: MealProgram): void {
    setSelected(program);
    root.dispatch(setInfo({ meal_program_type: program }));
    navigation.navigate('QuestionSystem', program === 'fixed' ? { mealProgram: program } : undefined);
  }
  return (
    <TrivonaView style={styles.root}>
      <CloseButton size={rw(24)} style={styles.close} onPress={close} />
      <TrivonaScrollView contentContainerStyle={styles.content}>
        <TrivonaText style={styles.before}>{translate('meals.system.before.we.start.text')}</TrivonaText>
        <TrivonaText accessibilityRole="header" style={styles.question}>
          {translate('meals.system.what.do.you.prefer.text', true)}
        </TrivonaText>
        <MealsOptions withBtn={false} selectedProgram={selected} onSelectMealProgram={select} />
      </TrivonaScrollView>
      <TrivonaText style={styles.later}>{translate('meals.system.change.settings.later.text')}</TrivonaText>
    </TrivonaView>
  );
}
