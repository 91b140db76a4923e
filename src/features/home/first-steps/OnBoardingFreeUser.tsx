/*
 * Shows the free list of steps, runs the action of the step that is pressed, and hides the tab bar
 * while it is mounted. Progress is kept in the user's free_boarding_list, so a change of the user
 * in the store draws the list again.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { updateUserInfo } from '../../../store/actions';
import { root } from '../../../store/root';
import type { RootState } from '../../../store/types';
import { SVG } from '../../../ui/assets/SVG';
import type { HomeNavigation } from '../contentRouter';
import { doneSteps, updateBoardingList, withStep } from './lists';
import { StepsList, TICK } from './StepsList';
import { FREE_BOARDING_STEPS, stepsToShow } from './steps';

interface OnBoardingFreeUserProps {
  showVideo: () => void;
  onPressEnableSteps: () => void;
  onSkip: () => void;
  /** Called when the last step is done. */
  onFinishOnBoarding: () => void;
}

const OpenTick = <SVG.CheckedSVG width={TICK} height={TICK} fill="#DFDFDF" />;

/** The first steps of users without a membership. The tab bar is hidden until they are done or skipped. */
export function OnBoardingFreeUser(props: OnBoardingFreeUserProps) {
  const navigation = useNavigation<HomeNavigation>();
  // The value isn't used: the subscription renders the list again when the user changes, and
  // doneSteps is then asked anew.
  useSelector(({ appState }: RootState) => appState.user);
  useEffect(() => {
    navigation.setOptions({ tabBarStyle: { display: 'none' } } as object);
    // Without this the tab bar would stay hidden after the list has gone.
    return () => navigation.setOptions({ tabBarStyle: undefined } as object);
  }, [navigation]);

  // Given to the program's screen, so step 2 is recorded when that screen calls it. In the
  // members' list the press itself records the step.
  const finishProgram = () =>
    updateBoardingList(
      () => void root.dispatch(updateUserInfo({ free_boarding_list: withStep('free_boarding_list', 2) })),
      props.onFinishOnBoarding,
    );
  // The keys are the ids of the steps. A step without an entry here would throw when pressed.
  const actions: Record<number, () => void> = {
    1: props.showVideo,
    2() {
      services.FacebookManager.event('Checkworkoutprogdetails');
      navigation.navigate('NewFreeProgramDetails', {
        title: translate('TodayWorkoutCard.paidUserTitle'),
        active: true,
        onFinishOnBoarding: finishProgram,
      });
    },
    3: props.onPressEnableSteps,
  };
  // Also blocks repeated presses: with step 1 done, pressing it does nothing, while pressing step
  // 2 still opens the program.
  const done = doneSteps('free_boarding_list');
  return (
    <StepsList
      kind="free"
      title="OnBoardingFreeUser.main.title"
      subTitle="OnBoardingFreeUser.main.subTitle"
      steps={stepsToShow(FREE_BOARDING_STEPS)}
      done={done}
      openTick={OpenTick}
      onPress={(id) => done.includes(id) || actions[id]()}
      onSkip={() => {
        // Replaces the recorded steps with one word, and only then tells the home tab, which
        // starts its walkthrough flag.
        void root.dispatch(updateUserInfo({ free_boarding_list: 'skipped' }));
        props.onSkip();
      }}
    />
  );
}
