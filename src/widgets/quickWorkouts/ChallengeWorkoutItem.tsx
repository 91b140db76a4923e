/*
 * Draws one day of a challenge as a row that can be pressed: a picture or video still at the
 * start, then the day, the workout's name and an optional detail with an icon. `dayStatus` sets
 * the colour of the day's title and decides on the check mark, while `MediaBox` works out from the
 * type and path whether there is anything to show beside the texts.
 */
import { memo, use } from 'react';
import { StyleSheet } from 'react-native';
import { Dict, translate } from '../../i18n';
import { AppColors, letters, Responsive, ThemeContext, TrivonaText, TrivonaView, typography } from '../../ui';
import type { IconComponent } from '../../ui/assets';
import { SVG } from '../../ui/assets/SVG';
import { FadingButton } from '../../ui/wrappers/FadingButton';
import { LoadingImage } from '../placeholders/LoadingImage';
import { VideoPanel } from '../workouts/VideoPanel';
import { shortened } from './template/shortened';

const { rh, rw } = Responsive;
/**
 * Read once, when the module loads, and then fixed in the styles below.
 */
const { alignStart } = typography();
const NAME_LENGTH = 22;
const PLAY = rw(40);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(12), minHeight: rh(100) },
  media: { width: rw(122), height: rh(92), borderRadius: rw(6), overflow: 'hidden', backgroundColor: '#eee' },
  fill: { width: '100%', height: '100%' },
  play: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: rh(2) },
  line: { flexDirection: 'row', alignItems: 'center', gap: rw(6) },
  name: { ...letters('SemiBold', 16, '#000'), ...alignStart },
  gran: letters('Regular', 13, '#757575'),
});

/**
 * The match is exact. A status that isn't listed here, such as '' or 'Finished', gets `OTHER_DAY`.
 */
const DAY_COLORS = new Map([
  ['finished', '#00873a'],
  ['current', AppColors.pumpkinOrange],
]);
const OTHER_DAY = '#757575';

interface Media {
  type?: string;
  /** A path on the content host. */
  url?: string;
}

interface ChallengeWorkoutItemProps {
  /** Which day it is. */
  title: string;
  workoutTitle?: string;
  /**
   * Text of blanks only counts as missing, so '  ' leaves out the icon along with the text.
   */
  gran?: string;
  SVGIcon: IconComponent;
  /** "finished" and "current" have colours of their own. */
  dayStatus?: string;
  /**
   * May be left out: spreading undefined gives `MediaBox` no props, and it then draws nothing.
   */
  media?: Media;
  onPress: () => void;
}

/**
 * A video is shown as a paused, muted preview with a play icon laid over it, and an image as a
 * plain picture.
 */
function MediaBox({ type, url }: Media) {
  const { common } = use(ThemeContext);
  // Without a path, or with another type, the whole box is dropped rather than left grey. The
  // texts then take the full width, and the row keeps its minimum height.
  if (!url || (type !== 'video' && type !== 'image')) return null;
  const address = Dict.Image(url, false);
  return (
    <TrivonaView style={styles.media}>
      {type === 'video' ? (
        <>
          <VideoPanel preview paused muted init_state={1} video={address} style={styles.fill} />
          <TrivonaView style={styles.play}>
            <SVG.PlayMedia width={PLAY} height={PLAY} fill="#fff" />
          </TrivonaView>
        </>
      ) : (
        <LoadingImage roundedCorners source={address} imageStyle={[styles.fill, common.reverse]} />
      )}
    </TrivonaView>
  );
}

/** One day of a challenge. Whether it may be opened is up to the caller. */
export const ChallengeWorkoutItem = memo((props: ChallengeWorkoutItemProps) => {
  // The empty default gives the lookup a string when no status is passed, and such a day is drawn
  // grey without a check mark.
  const { dayStatus = '', SVGIcon } = props;
  const color = DAY_COLORS.get(dayStatus) ?? OTHER_DAY;
  return (
    <FadingButton style={styles.row} onPress={props.onPress}>
      <MediaBox {...props.media} />
      <TrivonaView style={styles.texts}>
        <TrivonaView style={styles.line}>
          <TrivonaText style={letters('SemiBold', 14, color)}>{props.title}</TrivonaText>
          {dayStatus === 'finished' && (
            <TrivonaView role="img" aria-label={translate('workout.week.done')}>
              <SVG.GreenCheckCircle width={rw(16)} height={rw(16)} />
            </TrivonaView>
          )}
        </TrivonaView>
        <TrivonaText style={styles.name}>
          {shortened(props.workoutTitle ?? '', NAME_LENGTH, '...')}
        </TrivonaText>
        {Boolean(props.gran?.trim()) && (
          <TrivonaView style={styles.line}>
            <SVGIcon width={rw(16)} height={rw(16)} fill="#959595" />
            <TrivonaText style={styles.gran}>{props.gran}</TrivonaText>
          </TrivonaView>
        )}
      </TrivonaView>
    </FadingButton>
  );
});
