import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { updateUserInfo } from '../../../store/actions';
import { root } from '../../../store/root';
import type { RootState } from '../../../store/types';
import { SVG } from '../../../ui/assets/SVG';
import { doneSteps, recordStep } from './lists';
import { StepsList, TICK } from './StepsList';
import { BOARDING_STEPS, stepsToShow } from './steps';

interface OnBoardingProps {
  /** Plays the coach's welcome video, and records the first step. */
  showVideo: () => void;
  /** Asks for access to the phone's step count, and records the last step. */
  onPressEnableSteps: () => void;
}

const OpenTick = <SVG.UncheckedSVG width={TICK} height={TICK} />;

/** The first steps of a member. */
export function OnBoarding({ showVideo, onPressEnableSteps }: OnBoardingProps) {
  const navigation = useNavigation();
  useSelector(({ appState }: RootState) => appState.user);
  const actions: Record<number, () => void> = {
    1: showVideo,
    2() {
      services.FacebookManager.event('Checkworkoutprogdetails');
      const title = translate('TodayWorkoutCard.paidUserTitle');
      navigation.navigate('NewProgramDetails', { title, active: true });
      recordStep(2);
    },
    // Only recorded: members write to the coach with the button in the header.
    3: () => recordStep(3),
    5: onPressEnableSteps,
  };
  return (
    <StepsList
      hasLine
      kind="paid"
      title="OnBoarding.main.title"
      subTitle="OnBoarding.main.subTitle"
      steps={stepsToShow(BOARDING_STEPS)}
      done={doneSteps('boarding_list')}
      openTick={OpenTick}
      onPress={(id) => actions[id]()}
      onSkip={() => void root.dispatch(updateUserInfo({ boarding_list: 'skipped', seenOnboarding: true }))}
    />
  );
}
