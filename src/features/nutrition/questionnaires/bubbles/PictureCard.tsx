/*
 * Draws an answer as a square picture with its title below. Being chosen shows in two ways, by
 * full opacity and by a check mark on the picture, and is also told to screen readers as a radio
 * button's state. The card holds no state: a press only calls `onPress`.
 */
import { StyleSheet } from 'react-native';
import type { NutritionChoice } from '../../../../api/records';
import { letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../../../ui';
import { SVG } from '../../../../ui/assets/SVG';
import { ImageCombo } from '../../../../widgets/placeholders';

const { rh, rw, scwidth } = Responsive;

/** Two cards and the margins fill the width. */
const SIDE = (scwidth - 78) / 2;
/**
 * Used for both the icon and its white backing, whose radius is half of it, 11, so that the
 * backing is a circle.
 */
const MARK = 22;

const styles = StyleSheet.create({
  card: { width: SIDE, gap: rh(8), opacity: 0.8 },
  chosen: { opacity: 1 },
  picture: { width: SIDE, height: SIDE },
  mark: { alignSelf: 'flex-start', margin: rw(8), borderRadius: MARK / 2, backgroundColor: 'white' },
  title: { ...letters('SemiBold', 16, '#666666'), textAlign: 'center' },
});

/**
 * Shared with `TextCard`, so that `Choice` can render either card with the same props. A change
 * here affects both.
 */
export interface CardProps {
  choice: NutritionChoice;
  isChosen: boolean;
  onPress: () => void;
}

export const PictureCard = ({ choice, isChosen, onPress }: CardProps) => (
  <TrivonaPressable
    role="radio"
    aria-checked={isChosen}
    style={[styles.card, isChosen && styles.chosen]}
    onPress={onPress}
  >
    <ImageCombo src={choice.image} style={styles.picture}>
      {isChosen && (
        <TrivonaView style={styles.mark}>
          <SVG.CheckCircleSolidSVG width={MARK} height={MARK} fill="#FF7E00" />
        </TrivonaView>
      )}
    </ImageCombo>
    <TrivonaText style={styles.title}>{choice.title?.trim()}</TrivonaText>
  </TrivonaPressable>
);
