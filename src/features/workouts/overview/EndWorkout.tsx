import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { sendChallengeDay } from '../../../services/challengeDay';
import { COLORS, Responsive } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import type { StopWatchHandle } from '../../../widgets/clocks';
import { BackButton, type ScreenNavigation } from '../../../widgets/screen';
import type { OverviewParams } from '../routes';

const { rw } = Responsive;

const styles = StyleSheet.create({
  inHeader: { position: 'relative', top: 0, zIndex: 0 },
  target: { paddingHorizontal: rw(8), marginEnd: -rw(8) },
});

interface EndWorkoutProps {
  navigation: ScreenNavigation;
  params: OverviewParams;
  stopWatch: RefObject<StopWatchHandle | null>;
  /** The user has paused the workout: then the exit neither stops nor restarts the stopwatch. */
  isPaused: boolean;
}

/** Leaves a workout, for now or because it is done. */
export function EndWorkout({ navigation, params, stopWatch, isPaused }: EndWorkoutProps) {
  const { isFastWorkout, fastWorkoutType, type } = params;
  const hold = (flag: boolean) => {
    if (!isPaused) stopWatch.current?.setPause(flag);
  };
  const ofKind = isFastWorkout
    ? {
        prompt: type !== 'single',
        isFastWorkout,
        fastWorkoutType,
        fastWorkoutCategory: params.category,
        fwsCard: params.card,
        challengeId: params.challengeId,
        onFollowPress: fastWorkoutType === 'intro' ? undefined : () => sendChallengeDay(params),
      }
    : {
        prompt: true,
        backButtonInsideVerticalView: true,
        isDemoDay: params.isDemoDay,
        onEndWorkouts: params.onFollowBtnPress,
      };
  return (
    <BackButton
      {...ofKind}
      navigation={navigation}
      text={translate('player.close')}
      fireEvent="Exitworkout"
      currentEntry={params.entry}
      subId={params.sub_id ?? undefined}
      programId={params.program_id}
      onTouch={() => hold(true)}
      onClose={() => hold(false)}
      containerStyle={styles.inHeader}
      btnStyle={styles.target}
      customUI={<SVG.CloseIconSVG width={rw(24)} height={rw(24)} fill={COLORS.text.t900} />}
    />
  );
}
