/*
 * Draws a trainer as one large button: a picture at the back, an overlay image across it, and the
 * name, description and tags at the bottom edge. It holds no state and loads no data itself;
 * everything comes from the profile passed in, and a tap is handed to the parent through
 * `onPress`.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import type { TrainerProfile } from '../../../api/records';
import { Dict } from '../../../i18n';
import {
  COLORS,
  ImageWithCaching,
  letters,
  Responsive,
  ThemeContext,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';
import { Chip } from '../../../widgets/basics';

const { rw } = Responsive;

/**
 * The height follows from the width: on a screen 400 wide the card is 360 wide and 360 / 1.25 =
 * 288 high. `overflow: 'hidden'` cuts the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    width: '90%',
    aspectRatio: 1.25,
    alignSelf: 'center',
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: COLORS.gray.g800,
  },
  pressed: { transform: [{ scale: 0.98 }] },
  layer: { position: 'absolute', width: '100%', height: '100%' },
  content: { flex: 1, justifyContent: 'flex-end', padding: rw(16), gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(12) },
  logo: { width: 48, height: 48 },
  words: { flex: 1 },
  name: { ...letters('Bold', 20, COLORS.primary.white), textAlign: 'left' },
  text: { ...letters('Regular', 15, COLORS.gray.g200), textAlign: 'left' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 },
  chip: { paddingVertical: 2, backgroundColor: 'rgba(255, 255, 255, 0.2)' },
  chipText: letters('SemiBold', 14, COLORS.primary.white),
});

interface TrainerCardProps {
  trainer: TrainerProfile;
  onPress: () => void;
}

/**
 * The default for `info` covers only a missing value, not null. It lets a profile without details
 * still render as a card.
 */
export function TrainerCard({ trainer: { info = {}, tags }, onPress }: TrainerCardProps) {
  const { common } = use(ThemeContext);
  // With `||`, an empty `listing_image` also gives way to `head_image`.
  const picture = info.listing_image || info.head_image;
  // The order of the children is the order of drawing: both images are positioned absolutely, so
  // the content has to come after them to stay readable. The tags are split at commas and trimmed
  // for display, so "Strength, Cardio" becomes the two chips "Strength" and "Cardio".
  return (
    <TrivonaPressable
      accessibilityRole="button"
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      onPress={onPress}
    >
      {picture && (
        <ImageWithCaching withoutDefault source={{ uri: Dict.Image(picture) }} style={styles.layer} />
      )}
      <TrivonaImage source={IMAGES.overlay} resizeMode="stretch" style={styles.layer} />
      <TrivonaView style={styles.content}>
        <TrivonaView style={styles.row}>
          <TrivonaImage source={IMAGES.logoTrainer} style={styles.logo} />
          <TrivonaView style={styles.words}>
            <TrivonaText style={styles.name}>{info.name}</TrivonaText>
            <TrivonaText style={styles.text}>{info.listing_desc}</TrivonaText>
          </TrivonaView>
          <SVG.ChevronRightSVG
            width={24}
            height={24}
            fill={COLORS.primary.white}
            style={common.switchReverse}
          />
        </TrivonaView>
        {Boolean(tags) && (
          <TrivonaView style={styles.chips}>
            {tags?.split(',').map((tag) => (
              <Chip key={tag} title={tag.trim()} containerStyle={styles.chip} titleStyle={styles.chipText} />
            ))}
          </TrivonaView>
        )}
      </TrivonaView>
    </TrivonaPressable>
  );
}
