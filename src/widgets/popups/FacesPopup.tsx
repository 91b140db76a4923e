/*
 * Shows a popup with three faces and reports the one that is pressed, or "happy" if the popup is
 * closed first. Presses and closing meet in `answer`, which lets only the first through for as
 * long as the component is mounted. The popup is always shown while mounted, so the caller ends it
 * by no longer rendering it.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../i18n';
import {
  COLORS,
  letters,
  type PictureSource,
  PopupContainer,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { IMAGES } from '../../ui/assets/IMAGES';
import { Pressing } from '../../ui/components/Pressing';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: rh(8), paddingVertical: rh(24), paddingHorizontal: rw(16) },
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

export type Feeling = 'happy' | 'good' | 'sad';

/**
 * The order here is the order on the screen. Labels are kept as keys and translated during
 * rendering, so they aren't fixed when the module loads.
 */
const FACES: readonly { feeling: Feeling; icon: PictureSource; label: TextKey }[] = [
  { feeling: 'sad', icon: IMAGES.pensive, label: 'Nutrition.MealFeedbackPopup.sad' },
  { feeling: 'good', icon: IMAGES.good, label: 'Nutrition.MealFeedbackPopup.good' },
  { feeling: 'happy', icon: IMAGES.happy, label: 'Nutrition.MealFeedbackPopup.happy' },
];

interface FeedbackFaceProps {
  icon: PictureSource;
  /**
   * The face has no visible text, so this is what a screen reader announces.
   */
  label: string;
  onPress: () => void;
}

const FeedbackFace = ({ icon, label, onPress }: FeedbackFaceProps) => (
  <Pressing accessibilityLabel={label} style={styles.face} onPress={onPress}>
    <TrivonaImage source={icon} resizeMode="contain" style={styles.picture} />
  </Pressing>
);

interface FacesPopupProps {
  title: string;
  subTitle: string;
  /** Called once. Closing the popup without an answer counts as "happy". */
  onAnswer: (feeling: Feeling) => void;
  /** Shown above the title. */
  children?: ReactNode;
}

/** Asks how something was, with three faces to choose from. The caller has to close it. */
export function FacesPopup({ title, subTitle, onAnswer, children }: FacesPopupProps) {
  // A ref, not state: it changes at once, so a second press before the next render already sees
  // it.
  const isAnswered = useRef(false);
  const answer = (feeling: Feeling) => {
    if (isAnswered.current) return;
    // Set before the call, because `onAnswer` may close the popup. If that led to `togglePopup`, a
    // "happy" would otherwise follow a "sad".
    isAnswered.current = true;
    onAnswer(feeling);
  };
  // The container gets no way to close without an answer: its `togglePopup` goes through `answer`
  // as well.
  return (
    <PopupContainer show withCorner label={title} togglePopup={() => answer('happy')}>
      <TrivonaView style={styles.content}>
        {children}
        <TrivonaText accessibilityRole="header" style={styles.title}>
          {title}
        </TrivonaText>
        <TrivonaText style={styles.subTitle}>{subTitle}</TrivonaText>
        <TrivonaView style={styles.faces}>
          {FACES.map(({ feeling, icon, label }) => (
            <FeedbackFace
              key={feeling}
              icon={icon}
              label={translate(label)}
              onPress={() => answer(feeling)}
            />
          ))}
        </TrivonaView>
      </TrivonaView>
    </PopupContainer>
  );
}
