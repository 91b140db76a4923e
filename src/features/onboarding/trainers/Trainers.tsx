/*
 * Loads the trainers for the quiz answers in the route and lets the user pick one. The list and
 * the busy flag live in the store: `load` only dispatches the request, and the selectors redraw
 * the screen when the store changes. Picking a trainer writes the choice back to the store before
 * the chat opens.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { TrainerProfile } from '../../../api/records';
import { getParam } from '../../../helpers/routeParams';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { trainers as loadTrainers, setInfo } from '../../../store/actions';
import { root } from '../../../store/root';
import type { RootState } from '../../../store/types';
import {
  COLORS,
  Loading,
  letters,
  Responsive,
  TrivonaScrollView,
  TrivonaText,
  TrivonaTouchableOpacity,
  TrivonaView,
} from '../../../ui';
import { BackButton, resetTo } from '../../../widgets/screen';
import { TrainerCard } from './TrainerCard';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.primary.white },
  list: { flexGrow: 1, gap: 10, paddingBottom: rh(24) },
  title: {
    ...letters('Bold', 20, COLORS.text.t900),
    textAlign: 'center',
    // Space for the back arrow.
    paddingHorizontal: 48,
    paddingVertical: rh(8),
  },
  empty: { flex: 1, justifyContent: 'center', paddingHorizontal: rw(24), gap: 16 },
  emptyText: { ...letters('Regular', 16, COLORS.text.t500), textAlign: 'center' },
});

/** Shown if no program fits: the user chooses a trainer, who asks further questions. */
export function Trainers(props: ScreenProps<'Trainers'>) {
  const { navigation } = props;
  const list = useSelector(({ appState }: RootState) => appState.trainers);
  // While this is true the notice about an empty list is held back, so that it does not appear
  // next to the loading indicator.
  const isBusy = useSelector(({ appState }: RootState) => Boolean(appState.busy));
  // Kept in state so that the object stays the same. A new `{}` on each render would change
  // `load`, run the effect again and request the list over and over.
  const [answers] = useState(() => getParam(props, 'answers', {}));
  const load = useCallback(() => root.dispatch(loadTrainers(answers)), [answers]);
  // `void` drops the result of the dispatch, because an effect may return only a cleanup function
  // or nothing.
  useEffect(() => void load(), [load]);

  // Shortens the stored list to the chosen trainer. With the trainers A and B, tapping B leaves
  // `[B]`, so B is the first one.
  const choose = (profile: TrainerProfile) => {
    root.dispatch(setInfo({ fav_trainer: profile.id }));
    // The first trainer of this list counts as the user's, also after a restart in the middle of the questions.
    root.dispatch({ type: 'Trainers', data: [profile] });
    // Comes last, so that the chat finds the choice already stored. It replaces the stack: there
    // is no way back to a list that now holds one trainer.
    resetTo(navigation, 'Chat', { profile });
  };

  // A missing list and an empty one look the same here. Both offer a button that repeats the
  // request with the same answers.
  return (
    <TrivonaView style={styles.screen}>
      <Loading active={isBusy} />
      <BackButton navigation={navigation} />
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {translate('Trainers.title', true)}
      </TrivonaText>
      <TrivonaScrollView contentContainerStyle={styles.list}>
        {list?.map((trainer) => (
          <TrainerCard key={trainer.id} trainer={trainer} onPress={() => choose(trainer)} />
        ))}
        {!list?.length && !isBusy && (
          <TrivonaView style={styles.empty}>
            <TrivonaText style={styles.emptyText}>{translate('Trainers.empty')}</TrivonaText>
            <TrivonaTouchableOpacity
              buttonType="tertiary"
              buttonEffect="default"
              buttonText={translate('navigation.tryAgain', true)}
              onPress={load}
            />
          </TrivonaView>
        )}
      </TrivonaScrollView>
    </TrivonaView>
  );
}
