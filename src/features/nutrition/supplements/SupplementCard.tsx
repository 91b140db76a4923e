/*
 * Draws the tinted card that stands for the supplements on the day's page: a picture, a title with
 * a chevron, and a description. It holds no state and reports a press through `onPress`. Its title
 * uses the same text key as the heading of the `Supplement` page, so a change of that text shows
 * in both places.
 */
import { memo, use } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import {
  AppColors,
  letters,
  Responsive,
  ThemeContext,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';

const { rh, rw, scwidth } = Responsive;
const text = typography();

/**
 * The card is the screen's width less 32 and centred, which leaves 16 on either side whatever the
 * padding of its parent.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: scwidth - 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(12),
    paddingVertical: rh(12),
    paddingHorizontal: rw(16),
    borderRadius: rw(12),
    backgroundColor: '#fff7ed',
  },
  picture: { width: rw(64), height: rw(64) },
  words: { flex: 1 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: rw(8) },
  title: { ...letters('Bold', 16, '#383838'), ...text.alignStart },
  description: { ...letters('Regular', 13, '#666666'), ...text.alignStart },
});

/**
 * `memo` compares `onPress` by identity: a parent that passes a new arrow function on each render
 * has the card drawn again each time.
 */
export const SupplementCard = memo(({ onPress }: { onPress: () => void }) => {
  const { common } = use(ThemeContext);
  return (
    <FadingButton style={styles.card} onPress={onPress}>
      <TrivonaImage source={IMAGES.supplement} resizeMode="contain" style={styles.picture} />
      <TrivonaView style={styles.words}>
        <TrivonaView style={styles.titleRow}>
          <TrivonaText style={styles.title}>{translate('supplement.card.title')}</TrivonaText>
          <TrivonaView style={common.reverse}>
            <SVG.ChevronLeftSVG width={rw(14)} height={rw(14)} fill={AppColors.pumpkinOrange} />
          </TrivonaView>
        </TrivonaView>
        <TrivonaText style={styles.description}>{translate('supplement.card.description')}</TrivonaText>
      </TrivonaView>
    </FadingButton>
  );
});
