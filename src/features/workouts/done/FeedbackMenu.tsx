import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../../i18n';
import {
  COLORS,
  letters,
  type PictureSource,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { Card } from './Card';

const { rh, rw } = Responsive;
const SIZE = rw(50);
const FRAME = SIZE + 2 * rw(5);

const styles = StyleSheet.create({
  options: { flexDirection: 'row', justifyContent: 'space-between' },
  option: { flex: 1, alignItems: 'center', gap: rh(6) },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: FRAME,
    height: FRAME,
    borderRadius: FRAME / 2,
    borderWidth: 2,
    borderColor: 'transparent',
    backgroundColor: COLORS.gray.g50,
  },
  chosenFrame: { borderColor: COLORS.primary.orange, backgroundColor: COLORS.orange.o100 },
  picture: { width: SIZE, height: SIZE },
  label: { ...letters('SemiBold', 12, COLORS.text.t700), textAlign: 'center' },
  chosenLabel: { color: COLORS.orange.o600 },
  description: {
    ...letters('Regular', 13, COLORS.text.t500),
    // Nothing moves when it comes.
    minHeight: rh(24),
    marginTop: rh(10),
    textAlign: 'center',
  },
});

interface Option {
  value: number;
  picture: PictureSource;
  label: TextKey;
  description: TextKey;
}

/** From easy to hard, as they are read. */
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

/** How hard the workout was. */
export function FeedbackMenu({ selectedFeedback, setSelectedFeedback }: FeedbackMenuProps) {
  const chosen = OPTIONS.find(({ value }) => value === selectedFeedback);
  return (
    <Card>
      <TrivonaView accessibilityRole="radiogroup" style={styles.options}>
        {OPTIONS.map((option) => {
          const isChosen = option === chosen;
          return (
            <TrivonaPressable
              key={option.value}
              accessibilityRole="radio"
              accessibilityLabel={translate(option.label)}
              aria-checked={isChosen}
              style={styles.option}
              onPress={() => setSelectedFeedback(option.value)}
            >
              <TrivonaView style={[styles.frame, isChosen && styles.chosenFrame]}>
                <TrivonaImage source={option.picture} resizeMode="contain" style={styles.picture} />
              </TrivonaView>
              <TrivonaText style={[styles.label, isChosen && styles.chosenLabel]}>
                {translate(option.label)}
              </TrivonaText>
            </TrivonaPressable>
          );
        })}
      </TrivonaView>
      <TrivonaText style={styles.description}>{chosen ? translate(chosen.description) : ''}</TrivonaText>
    </Card>
  );
}
