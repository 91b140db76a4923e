/*
 * Draws the entries of the photo timeline, first as a placeholder and then as the photo itself.
 * `PhotoToCome` starts the loading when it mounts; once the parent has an `image` for the entry,
 * `Photo` takes its place in the same dimensions, so the entries below don't jump. Whether a menu
 * is open is the parent's state, and presses are reported to it through callbacks. Weight and kind
 * are derived from the stored record while rendering.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { dayTaken } from '../../../helpers/progressPhotos';
import { shownDate } from '../../../helpers/shownDate';
import { getIndianNumber, translate } from '../../../i18n';
import {
  AppColors,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaLoading,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { type PhotoAction, PhotoMenu } from './PhotoMenu';
import { photoWeight } from './photoWeight';
import { TimelineRow } from './Timeline';
import type { ComingPhoto, ShownPhoto } from './usePhotos';

const { rh, rw } = Responsive;

/** Photos up to this day have no stored weight and kind. */
const LAST_WITHOUT_TAGS = new Date(2022, 10, 22).getTime();

const BLUR = 12;

/**
 * Shared with `OldProgress`, so that the date of the next photo is written like the dates of the
 * taken ones.
 */
export const PHOTO_DAY = 'DD / MM / YYYY';

/**
 * Not scaled with the window, unlike the picture, so the menu button keeps its full 44 points on
 * small screens.
 */
const HEAD_HEIGHT = 44;
/**
 * The margin above the picture and the row's padding aren't counted in the sum below, which makes
 * it a lower bound and not the exact height.
 */
const PICTURE_HEIGHT = rh(274);
/** A photo of the timeline is at least this high. */
export const LEAST_HEIGHT = HEAD_HEIGHT + PICTURE_HEIGHT;

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: HEAD_HEIGHT,
  },
  weekday: { ...letters('Bold', 16, AppColors.primaryJetBlack), textAlign: 'left' },
  day: { ...letters('Regular', 13, AppColors.dimGray), textAlign: 'left' },
  menuButton: { width: 44, height: HEAD_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  photo: {
    height: PICTURE_HEIGHT,
    marginTop: rh(6),
    overflow: 'hidden',
    borderRadius: rw(12),
    backgroundColor: '#f3f3f3',
  },
  noPicture: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  ground: { position: 'absolute', inset: 0, opacity: 0.5 },
  tags: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: rw(8),
    position: 'absolute',
    bottom: rw(10),
    start: rw(10),
    end: rw(10),
  },
  tag: {
    ...letters('Bold', 13, 'white'),
    overflow: 'hidden',
    paddingVertical: rh(4),
    paddingHorizontal: rw(10),
    borderRadius: rw(12),
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});

/**
 * The optional child lands at the far end of the row. Without one, as in the placeholder,
 * `minHeight` keeps the head as high as with the menu button.
 */
function Head({ day, children }: { day: number; children?: ReactNode }) {
  return (
    <TrivonaView style={styles.head}>
      <TrivonaView>
        <TrivonaText style={styles.weekday}>{shownDate(day, 'dddd')}</TrivonaText>
        <TrivonaText style={styles.day}>{shownDate(day, PHOTO_DAY)}</TrivonaText>
      </TrivonaView>
      {children}
    </TrivonaView>
  );
}

/** Keeps the place of a photo while its picture is loading. */
export function PhotoToCome({ photo, load }: { photo: ComingPhoto; load: (code: string) => Promise<void> }) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => void load(photo.code), []);
  // Has the head and the picture's style in common with `Photo`, which keeps both equally high.
  // The `void` in the effect above matters: React would take a returned promise for a cleanup
  // function.
  return (
    <TimelineRow>
      <Head day={dayTaken(photo)} />
      <TrivonaLoading size="large" color={AppColors.pumpkinOrange} style={styles.photo} />
    </TimelineRow>
  );
}

interface PhotoProps {
  photo: ShownPhoto;
  /** False while a photo is being shared, so that only the picture is shown. */
  hasTags: boolean;
  isMenuOpen: boolean;
  /**
   * The parent toggles on this call, so the same button opens and closes the menu.
   */
  onPressMenu: () => void;
  /** Called for a press outside the menu. */
  onPressElsewhere: () => void;
  onChoose: (action: PhotoAction) => void;
}

export function Photo({ photo, hasTags, isMenuOpen, onPressMenu, onPressElsewhere, onChoose }: PhotoProps) {
  // Everything other than 'workout' counts as a weekly photo, also a record without a `postpoint`.
  const isAfterWorkout = photo.postpoint === 'workout';
  // A stored weight out of range leaves no tag: with a least weight of 30, '8' gives undefined,
  // while '78.5' gives 78.5.
  const weight = isAfterWorkout ? undefined : photoWeight(photo.weight);
  const day = dayTaken(photo);
  const source = { uri: photo.image, cache: 'web' } as const;
  const kind = translate(
    isAfterWorkout ? 'old.progress.post.after.workout.text' : 'old.progress.post.weekly.progress.text',
  );
  // The outer pressable catches presses beside the menu, while the menu's button handles its own.
  // `accessible={false}` keeps it from merging its children into one element, which would hide
  // that button from screen readers. Later siblings lie on top: icon, blurred copy, picture, tags.
  // The tags need a day after local midnight of 22 November 2022, as the months of `Date` count
  // from 0.
  return (
    <TimelineRow>
      <TrivonaPressable accessible={false} focusable={false} onPress={onPressElsewhere}>
        <Head day={day}>
          {/* A photo without a code is still being uploaded. */}
          {photo.code !== '' && (
            <TrivonaPressable
              accessibilityRole="button"
              accessibilityLabel={translate('old.progress.menu.text')}
              aria-expanded={isMenuOpen}
              style={styles.menuButton}
              onPress={onPressMenu}
            >
              <SVG.OptionsSVG width={rw(22)} height={rw(22)} fill={AppColors.dimGray} />
            </TrivonaPressable>
          )}
        </Head>
        <TrivonaView style={styles.photo}>
          {/* Only visible if the picture can't be shown. */}
          <TrivonaView style={styles.noPicture}>
            <SVG.Gallery width={rw(40)} height={rw(40)} fill="#ccc" />
          </TrivonaView>
          {/* Fills the space around the whole picture with a blurred copy. */}
          <TrivonaImage blurRadius={BLUR} source={source} style={styles.ground} />
          <TrivonaImage
            resizeMode="contain"
            source={source}
            accessibilityLabel={`${kind}, ${shownDate(day)}`}
            style={StyleSheet.absoluteFill}
          />
          {hasTags && day > LAST_WITHOUT_TAGS && (
            <TrivonaView style={styles.tags}>
              <TrivonaText style={styles.tag}>{kind}</TrivonaText>
              {weight !== undefined && (
                <TrivonaText style={styles.tag}>
                  {`${getIndianNumber(weight)} ${translate('GoalTracking.performance.weight.granShort')}`}
                </TrivonaText>
              )}
            </TrivonaView>
          )}
        </TrivonaView>
        {isMenuOpen && <PhotoMenu hasEdit={!isAfterWorkout} onChoose={onChoose} />}
      </TrivonaPressable>
    </TimelineRow>
  );
}
