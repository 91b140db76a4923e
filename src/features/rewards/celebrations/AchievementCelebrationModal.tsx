/*
 * Fills the shared celebration frame for a new badge: a tally of badges, the badge itself, its
 * text and a preview of badges to come. The texts and the preview come from the info that is
 * passed in, while the tally is counted from the shared state during rendering. The parts appear
 * one after another, each driven by the animated value that carries its stage name.
 */
import { Animated, StyleSheet } from 'react-native';
import type { BadgeDetails } from '../../../api/records';
import { badgePicture, badgeTitle, cutTitle } from '../../../helpers/badges';
import { counted, fillIn, getIndianNumber, shownNumber, translate } from '../../../i18n';
import { State } from '../../../store/state';
import { letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { grow, useEntrance } from '../../../widgets/celebration/useEntrance';
import type { CelebrationProps } from '../../../widgets/featureParts';
import { RegularImage } from '../../../widgets/notices/RegularImage';
import { Achievement } from '../../../widgets/rewards';
import { Celebration, Details, Line, Picture } from './Celebration';

const { rh, rw } = Responsive;

const BADGE = rw(150);
/**
 * Passed as the limit when titles in the preview are cut, since these tiles are narrow.
 */
const LONGEST_CAPTION = 50;

/**
 * The names become the keys of the values that the entrance hook returns, so renaming one means
 * changing its use below. The delays follow the order on screen from top to bottom, with the
 * details last at about 633.
 */
const STAGES = {
  title: { delay: 100 },
  tally: { delay: 200 },
  picture: { delay: 300 },
  texts: { delay: 500 },
  details: { delay: 1900 / 3 },
};

const styles = StyleSheet.create({
  badge: { width: BADGE, height: BADGE },
  plain: { alignItems: 'center', gap: rh(8) },
  plainBadge: { alignItems: 'center', justifyContent: 'center' },
  // The badge's round field is a little above its middle.
  count: {
    ...letters('Bold', 32, '#8a5a00'),
    position: 'absolute',
    transform: [{ translateY: -BADGE * 0.07 }],
  },
  texts: { alignItems: 'center', gap: rh(8) },
  next: { flexDirection: 'row', justifyContent: 'center', gap: rw(8) },
  nextBadge: { flex: 1, maxWidth: rw(90) },
  nextPicture: { width: rw(56), height: rw(56) },
});

function tally(): string {
  // Counts at least one, because the badge being celebrated may not be in the state yet. With 45
  // badges in the table and none recorded, the text says 1 earned and 44 missing.
  const earned = Math.max(State.getUserBadges().length, 1);
  // The lower bound matters when the table holds fewer badges than the user has: an empty table
  // gives 0 and not -1.
  const missing = Math.max(State.getBadges().length - earned, 0);
  // The longer mark has to be filled in first. It contains the shorter one, so the other order
  // could put the earned count into the wrong place and leave a stray # behind.
  const text = fillIn(translate('NewBadgePopup.tally', true), '####', shownNumber(missing));
  return fillIn(text, '###', counted(earned, 'badge'));
}

/** For badges without a picture: shows how often the action was done. */
const PlainBadge = ({ count, title }: { count?: number; title?: string }) => (
  <TrivonaView style={styles.plain}>
    <TrivonaView style={styles.plainBadge}>
      <SVG.AchievementCelebrationSVG width={BADGE} height={BADGE} />
      <TrivonaText style={styles.count}>{getIndianNumber(count)}</TrivonaText>
    </TrivonaView>
    <Line isHeadline text={title} />
  </TrivonaView>
);

/** Celebrates a new badge. It shows while it is mounted. */
export function AchievementCelebrationModal({ info, onCloseCelebrationPopup }: CelebrationProps) {
  const { values, hasStars } = useEntrance(STAGES);
  // The cast checks nothing at run time. Without details each field is undefined, so the line
  // about the next badge is dropped and the preview has no tiles, though its heading stays.
  const { title, nextBadgeTitle, items } = (info.details ?? {}) as BadgeDetails;
  return (
    <Celebration
      type="Badge"
      title={translate('NewBadgePopup.newbadge')}
      titleEntrance={values.title}
      onClose={onCloseCelebrationPopup}
    >
      <Animated.View style={grow(values.tally)}>
        <Line text={tally()} />
      </Animated.View>
      <Picture entrance={values.picture} hasStars={hasStars && Boolean(info.icon)}>
        {info.icon ? (
          <RegularImage source={info.icon} imgContainer={styles.badge} />
        ) : (
          <PlainBadge count={info.count} title={title} />
        )}
      </Picture>
      <Animated.View style={[styles.texts, { opacity: values.texts }]}>
        <Line isHeadline text={info.subTitle} />
        {Boolean(nextBadgeTitle) && (
          <Line text={`${translate('NewBadgePopup.nextbadge')} ${nextBadgeTitle}`} />
        )}
      </Animated.View>
      <Details entrance={values.details}>
        <Line isHeadline text={translate('NewBadgePopup.more')} />
        <TrivonaView style={styles.next}>
          {(items ?? []).map((badge) => (
            <Achievement
              key={badge.id}
              achievement={{
                text: cutTitle(badgeTitle(badge), LONGEST_CAPTION),
                icon: badgePicture(badge, false),
              }}
              imgStyle={styles.nextPicture}
              containerStyle={styles.nextBadge}
            />
          ))}
        </TrivonaView>
      </Details>
    </Celebration>
  );
}
