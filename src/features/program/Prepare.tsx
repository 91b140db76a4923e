/*
 * Covers the time between the questionnaire and the program. On mounting, the screen either leaves
 * for the tabs at once or creates a preparation, which reports its phase back and finally hands
 * over a program. The phase decides what is drawn: the steps, the steps under a dialog, or a
 * notice with a button that runs the same preparation again. Every way out resets the navigation.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Program } from '../../api/records';
import { translate } from '../../i18n';
import type { RouteArgs, ScreenProps } from '../../runtime/routes';
import { State } from '../../store/state';
import { ActionBtn, letters, ModalContainer, Responsive, TrivonaText, TrivonaView } from '../../ui';
import { PageNotice } from '../../widgets/pages/PageNotice';
import { resetTo } from '../../widgets/screen';
import { PreparationSteps } from './PreparationSteps';
import { createPreparation, type Phase } from './preparation';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: rw(24),
    backgroundColor: '#f7f7f7',
  },
  title: { ...letters('Bold', 22, '#1C1C1C'), textAlign: 'center' },
  text: { ...letters('Regular', 14, '#1C1C1C'), textAlign: 'center' },
  dialog: { gap: rh(16), padding: rw(12) },
  button: { alignSelf: 'stretch', height: 56, borderRadius: 8, marginTop: rh(12) },
});

/** The screen that comes after a program was found, and its parameters. */
export function destinationOf(program: Program, asked?: string | null): RouteArgs {
  // `||` also skips null and an empty text, so an asked flow of null with an empty focus gives
  // `all`.
  const flow = asked || State.getUserInfo().focus || 'all';
  const params = { program, flow };
  // Only an asked `workouts` counts here. A free user whose profile says `workouts`, but who was
  // asked nothing, goes on to the checks below and may end at the tabs without parameters.
  if (State.isPremiumUser() || asked === 'workouts') return ['Tabbed', params];
  // Comes after the check for members, who therefore see the tabs even after a reset.
  if (State.getAppState().fromResetProgram) return ['ProgramDetails', params];
  return flow === 'nutrition' ? ['Tabbed', params] : ['Tabbed'];
}

/** Finds and saves the program, between the questionnaire and the tabs. */
export function Prepare({ navigation, route }: ScreenProps<'Prepare'>) {
  const { result, flow } = route.params ?? {};
  const [phase, setPhase] = useState<Phase>('working');
  // Keeps the running preparation within reach of the retry button without causing a render.
  const preparation = useRef<ReturnType<typeof createPreparation>>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what the screen was opened with
  useEffect(() => {
    // Someone who arrives with a fresh `result` is prepared again, even if an earlier
    // questionnaire was finished.
    if (!result && State.getUserInfo().finish_wizard) {
      resetTo(navigation, 'Tabbed');
      return;
    }
    const current = createPreparation({
      result,
      onPhase: setPhase,
      onReady: (program) => {
        State.addScreenAction('Prepare_Click_Start');
        resetTo(navigation, ...destinationOf(program, flow));
      },
    });
    preparation.current = current;
    current.run();
    // Ends the preparation when the screen goes, so that `onReady` can't navigate later. React
    // calls it without a receiver, so `end` must not depend on `this`.
    return current.end;
  }, []);

  // Serves both the dialog's button and its closing, so the dialog has no way back to the steps.
  function chooseAnotherCoach(): void {
    const { gender, target, pref } = State.getUserInfo();
    resetTo(navigation, 'Trainers', { answers: { gender, target, pref } });
  }

  // Takes the place of the whole screen, which unmounts `PreparationSteps`; a retry that returns
  // to the working phase mounts it anew.
  if (phase === 'failed')
    return (
      <PageNotice
        title={translate('Prepare.failed.title')}
        text={translate('Prepare.failed.text', true)}
        button={translate('navigation.tryAgain', true)}
        onPress={() => preparation.current?.run()}
      />
    );
  return (
    <TrivonaView style={styles.screen}>
      <PreparationSteps focus={State.getUserInfo().focus} />
      <ModalContainer
        active={phase === 'notFound'}
        title={translate('Prepare.Program.Not.Found.Title')}
        onClose={chooseAnotherCoach}
        content={
          <TrivonaView style={styles.dialog}>
            <TrivonaText accessibilityRole="header" style={styles.title}>
              {translate('Prepare.Program.Not.Found.Title')}
            </TrivonaText>
            <TrivonaText style={styles.text}>
              {translate('Prepare.Program.Not.Found.Message', true)}
            </TrivonaText>
            <ActionBtn
              text={translate('Prepare.Program.Not.Found.Trainers.List')}
              style={styles.button}
              onPress={chooseAnotherCoach}
            />
          </TrivonaView>
        }
      />
    </TrivonaView>
  );
}
