import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { getIndianNumber, nounAfter, translate } from '../../../i18n';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { AppColors } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';
import { openedChallenge, startedChallenges } from './startedChallenges';
import { Task } from './Task';

/** Offers a thirty-day challenge, or leads back to those that the user has begun. */
export function Challenges() {
  const navigation = useNavigation();
  useSelector(({ fwsState }: RootState) => fwsState);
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
  return started.map((card) => {
    const { days, daysDone } = State.getChallengeProgress(card.id);
    const resume = () => navigation.navigate('Singleworkouts', openedChallenge(card));
    return (
      <Task
        key={card.key ?? card.id}
        type="checkchallenge"
        title={translate('Challenge.text')}
        TitleIconSVG={SVG.FlashSVG}
        image={card.coverImage}
        mainText={card.title}
        underMainText={`${getIndianNumber(`${daysDone} / ${days}`)} ${nounAfter(days, 'day')}`}
        progress={(daysDone / days) * 100}
        progressColor={AppColors.pumpkinOrange}
        actionText={translate('Challenge.resume.text')}
        isCompleted={daysDone === days}
        onPress={resume}
        action={resume}
      />
    );
  });
}
