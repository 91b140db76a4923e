import { useNavigation } from '@react-navigation/native';
import { FOLLOW_BUTTON_TYPES, featureParts } from '../../../widgets/featureParts';
import { usePlayer, usePlayerObject } from '../PlayerContext';

interface DayDoneControlProps {
  /**
   * Where in a program day the button is. Ignored for quick workouts, which end in their own way and aren't program
   * days.
   */
  type: keyof typeof FOLLOW_BUTTON_TYPES;
}

/** The button that marks the day as done. */
export function DayDoneControl({ type }: DayDoneControlProps) {
  const { params, onFollowBtnPress, onFWFollowBtnPress } = usePlayerObject();
  const { id: sub_id, program_id } = usePlayer((state) => state.sub);
  const { day, week } = usePlayer((state) => state.payload);
  const { fastWorkoutType, challengeId, card, category, onExitWorkout } = params;
  const { FollowButton } = featureParts;
  const isQuick = params.isFastWorkout;
  return (
    <FollowButton
      follow_button_type={isQuick ? FOLLOW_BUTTON_TYPES.OVER_ALL_END_OF_FASTWORKOUTS : type}
      navigation={useNavigation()}
      currentWorkoutMetaData={isQuick ? { sub_id, program_id } : { sub_id, program_id, day, week }}
      fromLoadingVideos={params.fromLoadingVideos}
      isDemoDay={params.isDemoDay}
      onPress={isQuick && fastWorkoutType !== 'intro' ? onFWFollowBtnPress : onFollowBtnPress}
      typeProps={
        isQuick
          ? {
              card,
              challengeId,
              fastWorkoutType,
              fastWorkoutCategory: category,
              onEarlyExitFW: onExitWorkout,
            }
          : undefined
      }
    />
  );
}
