/*
 * Shows the results of other users in a carousel with dots below it, under an optional heading.
 * The list is chosen for the user by `resultsForUser`, put in order by `inOrder`, and then kept
 * for as long as the component is mounted. The position is the only thing that changes: the
 * carousel reports the slide on which it settles, and that index goes back to the carousel and on
 * to the dots.
 */
import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { settings } from '../../../api/settings';
import { translate } from '../../../i18n';
import { State } from '../../../store';
import {
  AppColors,
  generateShadow,
  ImageWithCaching,
  letters,
  PageDots,
  Responsive,
  SnapCarousel,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { inOrder } from './inOrder';
import { resultsForUser } from './stories';

const { rh, rw, scwidth } = Responsive;

/**
 * The card takes its height from its width: 320 wide gives 210 high, unless the minimum is
 * greater. `overflow` clips the picture to the rounded corners. `shadowOpacity` must follow the
 * spread of `generateShadow`, or a value from there could replace it.
 */
const styles = StyleSheet.create({
  root: { alignItems: 'center', gap: rh(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(8) },
  title: { ...letters('Bold', 18, '#1C1C1C'), textAlign: 'center' },
  happy: { width: rw(26), height: rw(26) },
  slide: { alignItems: 'center', gap: rh(6) },
  badge: { width: rw(36), height: rw(16) },
  name: letters('Bold', 16, '#1C1C1C'),
  target: { ...letters('SemiBold', 14, AppColors.pumpkinOrange), textAlign: 'center' },
  card: {
    alignSelf: 'stretch',
    // The ratio of the pictures, which have text at their lower edge.
    aspectRatio: 640 / 420,
    minHeight: rh(204),
    marginVertical: rh(4),
    borderRadius: rw(12),
    overflow: 'hidden',
    backgroundColor: 'white',
    ...generateShadow(2),
    shadowOpacity: 0.1,
  },
  picture: { width: '100%', height: '100%' },
  quote: { ...letters('Regular', 14, '#666666'), textAlign: 'center' },
});

/**
 * Only a missing title falls back to the translated one; an empty string is kept and leaves the
 * heading without words. With `showTitle` false the smiling picture goes too, as it shares the row
 * with the title.
 */
interface AfterBeforeUsersProps {
  title?: string;
  showTitle?: boolean;
}

/** Results of other users, one at a time. */
export const AfterBeforeUsers = memo(({ title, showTitle = true }: AfterBeforeUsersProps) => {
  // The initializer runs once per mount, so the slides can't change under the current index. It
  // also means that a new gender or language takes effect only after a remount. The language
  // matters for the pictures, as their paths contain it: the first man in English is
  // `en/male-7.png`.
  const [results] = useState(() => inOrder(resultsForUser()));
  // Shared by the carousel and the dots, and set only when a slide settles, so the dots don't
  // follow the finger during a swipe.
  const [current, setCurrent] = useState(0);
  return (
    <TrivonaView style={styles.root}>
      {showTitle && (
        <TrivonaView style={styles.row}>
          <TrivonaText accessibilityRole="header" style={styles.title}>
            {title ?? translate('AfterAndBefore.title')}
          </TrivonaText>
          <TrivonaImage source={IMAGES.happy} style={styles.happy} />
        </TrivonaView>
      )}
      <SnapCarousel
        data={results}
        width={scwidth}
        itemWidth={scwidth - 48}
        index={current}
        onSettle={setCurrent}
        renderItem={({ item: { userName, target, userQuote, image } }) => (
          <TrivonaView style={styles.slide}>
            <TrivonaView style={styles.row}>
              {!State.isDCPUser() && (
                <TrivonaImage source={IMAGES.plusGolden} resizeMode="contain" style={styles.badge} />
              )}
              <TrivonaText style={styles.name}>{translate(userName)}</TrivonaText>
            </TrivonaView>
            <TrivonaText style={styles.target}>{translate(target)}</TrivonaText>
            <TrivonaView style={styles.card}>
              <ImageWithCaching
                source={`${settings.content}assets/beforeandafter/${image}`}
                resizeMode="cover"
                style={styles.picture}
              />
            </TrivonaView>
            <TrivonaText style={styles.quote}>{translate(userQuote)}</TrivonaText>
          </TrivonaView>
        )}
      />
      <PageDots count={results.length} active={current} />
    </TrivonaView>
  );
});
