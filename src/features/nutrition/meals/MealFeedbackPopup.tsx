import { StyleSheet } from 'react-native';
import { getIndianNumber, type TextKey, translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import {
  COLORS,
  type PictureSource,
  PopupContainer,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets';
import { GranCapsule, letters } from '../../../ui/components';
import { Pressing } from '../../../ui/components/Pressing';
import { type Feeling, MEAL } from './rateMeal';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: rh(8), paddingVertical: rh(24), paddingHorizontal: rw(16) },
  points: { flexDirection: 'row', alignItems: 'center', gap: rw(8) },
  got: letters('SemiBold', 14, COLORS.text.t500),
  capsule: { backgroundColor: 'rgba(0, 200, 83, 0.1)' },
  capsuleText: letters('Bold', 14, '#00803a'),
  title: { ...letters('Bold', 22, COLORS.text.t900), marginTop: rh(8), textAlign: 'center' },
  subTitle: { ...letters('Regular', 14, COLORS.text.t500), textAlign: 'center' },
  faces: { flexDirection: 'row', justifyContent: 'center', gap: rw(24), marginTop: rh(16) },
  face: {
    width: rw(72),
    height: rw(72),
    borderRadius: rw(36),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#f3f3f3',
  },
  picture: { width: rw(40), height: rw(40) },
});

const FACES: readonly { feeling: Feeling; icon: PictureSource; label: TextKey }[] = [
  { feeling: 'sad', icon: IMAGES.pensive, label: 'Nutrition.MealFeedbackPopup.sad' },
  { feeling: 'good', icon: IMAGES.good, label: 'Nutrition.MealFeedbackPopup.good' },
  { feeling: 'happy', icon: IMAGES.happy, label: 'Nutrition.MealFeedbackPopup.happy' },
];

interface FeedbackFaceProps {
  icon: PictureSource;
  label: string;
  onPress: () => void;
}

const FeedbackFace = ({ icon, label, onPress }: FeedbackFaceProps) => (
  <Pressing accessibilityLabel={label} style={styles.face} onPress={onPress}>
    <TrivonaImage source={icon} resizeMode="contain" style={styles.picture} />
  </Pressing>
);

interface MealFeedbackPopupProps {
  show: boolean;
  /** Who puts the question away has liked the meal. */
  getMealFeedback: (feeling: Feeling) => void;
}

/** Asks how a finished meal was, and tells what it has earned. */
export function MealFeedbackPopup({ show, getMealFeedback }: MealFeedbackPopupProps) {
  if (!show) return null;
  const points = getIndianNumber(services.ActionHandler.getActionPoints(MEAL));
  return (
    <PopupContainer
      show
      withCorner
      label={translate('Nutrition.MealFeedbackPopup.title')}
      togglePopup={() => getMealFeedback('happy')}
    >
      <TrivonaView style={styles.content}>
        <TrivonaView style={styles.points}>
          <TrivonaText style={styles.got}>{translate('meal.feedback.have.got.text')}</TrivonaText>
          <GranCapsule
            text={`+${points} ${translate('points.text')}`}
            containerStyle={styles.capsule}
            textStyle={styles.capsuleText}
          />
        </TrivonaView>
        <TrivonaText accessibilityRole="header" style={styles.title}>
          {translate('Nutrition.MealFeedbackPopup.title')}
        </TrivonaText>
        <TrivonaText style={styles.subTitle}>{translate('Nutrition.mealFeedbackPopup.subTitle')}</TrivonaText>
        <TrivonaView style={styles.faces}>
          {FACES.map(({ feeling, icon, label }) => (
            <FeedbackFace
              key={feeling}
              icon={icon}
              label={translate(label)}
              onPress={() => getMealFeedback(feeling)}
            />
          ))}
        </TrivonaView>
      </TrivonaView>
    </PopupContainer>
  );
}
