import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../../i18n';
import { COLORS, letters, Responsive, TrivonaText } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { Card } from './Card';
import { type PictureChoice, PictureChoices } from './PictureChoices';

const { rh } = Responsive;

const styles = StyleSheet.create({
  description: {
    ...letters('Regular', 13, COLORS.text.t500),
    // Reserves the room, so that nothing moves when the text appears.
    minHeight: rh(24),
    marginTop: rh(10),
    textAlign: 'center',
  },
});

interface Option extends PictureChoice<number> {
  description: TextKey;
}

/** From easy to hard, in reading order. */
const OPTIONS: Option[] = [
  {
    value: 1,
    picture: IMAGES.SmirkingCartoon,
    label: 'workout.feedBack.easy',
    description: 'Workouts.feedbackPopup.slider.notChallenging',
  },
  {
    value: 2,
    picture: IMAGES.BicepsCartoon,
    label: 'workout.feedBack.normal',
    description: 'Workouts.feedbackPopup.slider.challenging',
  },
  {
    value: 3,
    picture: IMAGES.FireCartoon,
    label: 'workout.feedBack.hard',
    description: 'Workouts.feedbackPopup.slider.hardDone',
  },
  {
    value: 4,
    picture: IMAGES.DowncastCartoon,
    label: 'workout.feedBack.veryHard',
    description: 'Workouts.feedbackPopup.slider.hardNotDone',
  },
];

interface FeedbackMenuProps {
  /** 0 while nothing is chosen. */
  selectedFeedback: number;
  setSelectedFeedback: (value: number) => void;
}

/** Asks how hard the workout was. */
export function FeedbackMenu({ selectedFeedback, setSelectedFeedback }: FeedbackMenuProps) {
  const chosen = OPTIONS.find(({ value }) => value === selectedFeedback);
  return (
    <Card>
      <PictureChoices options={OPTIONS} chosen={selectedFeedback} onChoose={setSelectedFeedback} />
      <TrivonaText style={styles.description}>{chosen ? translate(chosen.description) : ''}</TrivonaText>
    </Card>
  );
}
