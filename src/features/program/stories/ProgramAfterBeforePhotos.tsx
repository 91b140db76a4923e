/*
 * Shows pairs of photos of users, before and after their program, with name, target and quote
 * below them. `StoriesRow` chooses the stories, keeps the position and does the swiping; this
 * component supplies the title, the width and a function that draws one story. Both photos are
 * loaded from the CDN by the file names in the story. The golden badge beside the name is left out
 * for DCP users.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { State } from '../../../store';
import {
  COLORS,
  ImageWithCaching,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { parts } from '../page/parts';
import { StoriesRow } from './StoriesRow';

/**
 * The slide width handed to `StoriesRow` is `rw(260)` plus 8. The 8 is the margin that the row
 * puts after each slide, so the two numbers have to change together.
 */
const { rh, rw } = Responsive;
const text = typography();

/**
 * Padding of both labels. Sharing it keeps the two halves equally high, so that they join into one
 * pill.
 */
const half = { paddingVertical: rh(2), paddingHorizontal: rw(14) };

/**
 * The labels hang `rh(10)` below the photos, and the larger bottom margin of `rh(14)` keeps them
 * off the name. Both photos have `flex: 1` and the same ratio, so they come out equally large: 114
 * wide gives 148 high. The pill is rounded by start and end corners, so its outer ends stay
 * rounded when the layout runs from right to left and the halves change sides.
 */
const styles = StyleSheet.create({
  slide: {
    flex: 1,
    gap: rh(4),
    padding: rw(10),
    borderWidth: 2,
    borderRadius: rw(12),
    borderColor: COLORS.gray.g100,
  },
  photos: { flexDirection: 'row', gap: 2, marginBottom: rh(14), borderRadius: rw(8) },
  photo: { flex: 1, aspectRatio: 114 / 148, borderRadius: rw(6) },
  labels: {
    position: 'absolute',
    bottom: -rh(10),
    start: 0,
    end: 0,
    flexDirection: 'row',
    justifyContent: 'center',
  },
  before: {
    ...half,
    borderTopStartRadius: rw(14),
    borderBottomStartRadius: rw(14),
    backgroundColor: COLORS.primary.orange,
  },
  after: {
    ...half,
    borderTopEndRadius: rw(14),
    borderBottomEndRadius: rw(14),
    backgroundColor: COLORS.primary.jetBlack,
  },
  label: letters('Bold', 12, 'white'),
  person: { flexDirection: 'row', alignItems: 'center', gap: rw(6) },
  name: { ...letters('Bold', 15, '#1C1C1C'), ...text.alignStart },
  badge: { width: rw(28), height: rw(10) },
  target: { ...letters('Bold', 14, COLORS.orange.o500), ...text.alignStart },
});

interface StoriesProps {
  title?: string;
  /**
   * Passed on even when it is undefined, in which case the default of `StoriesRow` applies and the
   * title is shown.
   */
  showTitle?: boolean;
}

/** Photos of users before and after their program. */
export const ProgramAfterBeforePhotos = memo(({ title, showTitle }: StoriesProps) => (
  <StoriesRow
    title={title ?? translate('program.details.afterAndBefore.title')}
    showTitle={showTitle}
    slideWidth={rw(260) + 8}
  >
    {({ userName, target, userQuote, beforeImage, afterImage }) => (
      <TrivonaView style={styles.slide}>
        <TrivonaView style={styles.photos}>
          {[beforeImage, afterImage].map((photo) => (
            <ImageWithCaching
              key={photo}
              source={`${State.getCDNUrl()}usersfeedback/${photo}`}
              resizeMode="cover"
              style={styles.photo}
            />
          ))}
          <TrivonaView style={styles.labels}>
            <TrivonaView style={styles.before}>
              <TrivonaText style={styles.label}>{translate('before.text')}</TrivonaText>
            </TrivonaView>
            <TrivonaView style={styles.after}>
              <TrivonaText style={styles.label}>{translate('after.text')}</TrivonaText>
            </TrivonaView>
          </TrivonaView>
        </TrivonaView>
        <TrivonaView style={styles.person}>
          <TrivonaText style={styles.name}>{translate(userName)}</TrivonaText>
          {!State.isDCPUser() && (
            <TrivonaImage source={IMAGES.plusGolden} resizeMode="contain" style={styles.badge} />
          )}
        </TrivonaView>
        <TrivonaText style={styles.target}>{translate(target)}</TrivonaText>
        <TrivonaText style={parts.description}>{translate(userQuote)}</TrivonaText>
      </TrivonaView>
    )}
  </StoriesRow>
));
