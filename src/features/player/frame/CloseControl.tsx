import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { TrivonaView, useBackKey } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { BackButton } from '../../../widgets/screen';
import { usePlayer, usePlayerObject } from '../PlayerContext';
import type { PlayerParams } from '../routes';
import { RoundButton } from './RoundButton';

const styles = StyleSheet.create({
  inBar: { position: 'relative', top: 0, zIndex: 0 },
  target: { paddingHorizontal: 0 },
  icon: { alignItems: 'center', justifyContent: 'center' },
});

interface CloseControlProps {
  size: number;
}

/** Leaves the player, from the top bar or with the back key. */
export const CloseControl = memo(({ size }: CloseControlProps) => {
  const { fromOverView } = usePlayerObject().params;
  const isGettingReady = usePlayer((state) => state.showGetReady);
  if (isGettingReady) return <TrivonaView style={{ width: size, height: size }} />;
  return fromOverView ? <ToOverview size={size} /> : <OutOfWorkout size={size} />;
});

function ToOverview({ size }: CloseControlProps) {
  const { backButtonAction } = usePlayerObject();
  const goBack = () => void backButtonAction();
  useBackKey(() => {
    goBack();
    return true;
  });
  return (
    <RoundButton
      isDark
      isMirrored
      size={size}
      icon={SVG.BackArrowSlim}
      label={translate('screen.back')}
      onPress={goBack}
    />
  );
}

const quickWorkout = ({ fastWorkoutType, category, card, challengeId, onExitWorkout }: PlayerParams) => ({
  isFastWorkout: true,
  fastWorkoutType,
  fastWorkoutCategory: category,
  fwsCard: card,
  challengeId,
  onExitWorkout,
});

/** Asks whether the workout is done or will be continued later. */
function OutOfWorkout({ size }: CloseControlProps) {
  const { params, stopWatch, onFollowBtnPress, onFWFollowBtnPress } = usePlayerObject();
  const payload = usePlayer((state) => state.payload);
  const sub = usePlayer((state) => state.sub);
  const { isFastWorkout, fastWorkoutType, isDemoDay, fromLoadingVideos } = params;
  const ofKind = isFastWorkout
    ? {
        ...quickWorkout(params),
        onFollowPress: fastWorkoutType === 'intro' ? onFollowBtnPress : onFWFollowBtnPress,
      }
    : {
        backButtonInsideVerticalView: true,
        isDemoDay,
        onEndWorkouts: () => onFollowBtnPress(),
      };
  return (
    <BackButton
      prompt
      text={translate('player.close')}
      {...ofKind}
      navigation={useNavigation()}
      currentEntry={payload}
      subId={sub.id}
      programId={sub.program_id}
      fromLoadingVideos={fromLoadingVideos}
      containerStyle={styles.inBar}
      btnStyle={styles.target}
      onTouch={() => stopWatch.current?.setPause(true)}
      onClose={() => stopWatch.current?.setPause(false)}
      customUI={
        <TrivonaView style={[styles.icon, { width: size, height: size }]}>
          <SVG.CloseWhiteIconSVG width={size * 0.75} height={size * 0.75} />
        </TrivonaView>
      }
    />
  );
}
