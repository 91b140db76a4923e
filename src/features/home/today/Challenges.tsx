import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { getIndianNumber, translate } from '../../../i18n';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { AppColors } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';
import { CHALLENGE_DAYS, openedChallenge, startedChallenges } from './startedChallenges';
import { Task } from './Task';

/** The way into a thirty-day challenge, or back into those that were begun. */
export function Challenges() {
  const navigation = useNavigation();
  useSelector(({ fwsState }: RootState) => fwsState.currentChallenges);
  useSelector(({ fwsState }: RootState) => fwsState.workoutfeed);
  const started = startedChallenges();

  if (!started.length) {
    const choose = () => {
      const item = State.getWorkoutsFeedCategories().find(({ id }) => id === 'challenges');
      navigation.navigate('DetailedFastWorkouts', { item });
    };
    return (
      <Task
        type="Addchallenge"
        title={translate('Challenge.text')}
        TitleIconSVG={SVG.FlashSVG}
        image={IMAGES.challengeTask}
        mainText={translate('Challenge.daily.text')}
        actionText={translate('Challenge.choose.text')}
        onPress={choose}
        action={choose}
      />
    );
  }
  return started.map((challenge) => {
    const { card, daysDone } = challenge;
    const resume = () => navigation.navigate('Singleworkouts', openedChallenge(challenge));
    return (
      <Task
        key={card.key ?? challenge.id}
        type="checkchallenge"
        title={translate('Challenge.text')}
        TitleIconSVG={SVG.FlashSVG}
        image={card.coverImage}
        mainText={card.title}
        underMainText={`${getIndianNumber(`${daysDone} / ${CHALLENGE_DAYS}`)} ${translate('Day.text')}`}
        progress={(daysDone / CHALLENGE_DAYS) * 100}
        progressColor={AppColors.pumpkinOrange}
        actionText={translate('Challenge.resume.text')}
        isCompleted={daysDone === CHALLENGE_DAYS}
        onPress={resume}
        action={resume}
      />
    );
  });
}
