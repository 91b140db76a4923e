/*
 * Draws one workout of the week, as a compact row or, for the workout that is due, as a large card
 * with the picture on top. Both forms share one component tree: `isNext` switches the styles and
 * the place of the picture. An onboarding tooltip wraps the card, and its button does the same as
 * pressing the card. `Badge` ends the row with a check mark or an arrow.
 */
import { type Ref, use } from 'react';
import { StyleSheet, type View } from 'react-native';
import { counted, translate } from '../../../i18n';
import {
  AppColors,
  COLORS,
  letters,
  type PictureSource,
  Responsive,
  ThemeContext,
  type TrivonaImageProps,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { IMAGES, SVG } from '../../../ui/assets';
import { featureParts, TOOLTIPS_KEYS } from '../../../widgets/featureParts';
import { CoverPicture } from '../CoverPicture';

const { rh, rw } = Responsive;

/**
 * Sizes before scaling: the styles and icons pass them through `rw`, so they mustn't be scaled
 * here as well.
 */
const PICTURE = 67;
const BADGE = 24;
const DEMO_SECONDS = 40;

/**
 * Half of `BADGE` as radius makes the done badge a circle. The large picture takes its height from
 * its width, so 320 wide gives 200 high, and the card's hidden overflow cuts the picture to the
 * rounded corners.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(14) },
  pressed: { opacity: 0.7 },
  picture: { width: rw(PICTURE), height: rw(PICTURE), borderRadius: 8 },
  texts: { flex: 1, alignItems: 'flex-start', gap: rh(2) },
  chip: {
    ...letters('SemiBold', 12, COLORS.text.t700),
    paddingHorizontal: 8,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: COLORS.gray.g100,
  },
  name: { ...letters('Bold', 16, COLORS.text.t900), textAlign: 'left' },
  duration: { ...letters('Regular', 13, COLORS.text.t500), textAlign: 'left' },
  badge: { width: rw(BADGE), height: rw(BADGE), alignItems: 'center', justifyContent: 'center' },
  done: { borderRadius: rw(BADGE / 2), backgroundColor: '#5AC561' },

  card: {
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: COLORS.primary.white,
    boxShadow: '0 6px 20px rgba(16, 24, 40, 0.12)',
  },
  largePicture: { width: '100%', aspectRatio: 8 / 5 },
  below: { padding: rw(16) },
  nextChip: { color: COLORS.orange.o700, backgroundColor: COLORS.orange.o50 },
  largeName: letters('Bold', 20, COLORS.text.t900),
  go: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: AppColors.pumpkinOrange,
  },
});

interface WorkoutProgramDayProps {
  ref?: Ref<View>;
  workoutName?: string;
  workoutDay?: string;
  workoutImage?: PictureSource;
  resizeMode?: TrivonaImageProps['resizeMode'];
  duration?: string;
  /** The day is done. */
  checked?: boolean;
  /**
   * Place in the list, starting at 0. It decides only whether the card carries the first
   * onboarding tooltip. A card without an index counts as the first.
   */
  index?: number;
  isDemoWorkout?: boolean;
  /** The workout that is due: a large card with a large picture. */
  isNext?: boolean;
  onPress?: () => void;
}

/**
 * Done comes before next: a checked card shows the check mark even if it is also marked as next.
 */
function Badge({ checked, isNext }: WorkoutProgramDayProps) {
  const { common } = use(ThemeContext);
  if (checked)
    return (
      <TrivonaView role="img" aria-label={translate('workout.week.done')} style={[styles.badge, styles.done]}>
        <SVG.CheckMarkSVG width={rw(14)} height={rw(14)} />
      </TrivonaView>
    );
  // For the next workout the arrow is white on a filled circle of 48; otherwise it is grey on no
  // background. The icon has the same size in both cases.
  return (
    <TrivonaView style={isNext ? styles.go : styles.badge}>
      {/* The icon points right, which would be backwards in a right-to-left layout. */}
      <TrivonaView style={common.switchReverse}>
        <SVG.BackArrow
          width={rw(BADGE)}
          height={rw(BADGE)}
          fill={isNext ? COLORS.primary.white : COLORS.text.t500}
        />
      </TrivonaView>
    </TrivonaView>
  );
}

export function WorkoutProgramDay(props: WorkoutProgramDayProps) {
  const { workoutName = '', workoutDay = '', checked = false, isDemoWorkout = false, isNext = false } = props;
  const { workoutImage = IMAGES.WorkoutDaySample, index = 0, onPress } = props;
  // Taken from `featureParts` at render and not at import, so the card uses whatever component is
  // set there by then.
  const { WorkoutOnBoardingTooltip } = featureParts;
  // Shared by the tooltip and the card. Without a handler a press does nothing.
  const press = () => onPress?.();
  // A demo ignores the `duration` prop and shows its own fixed length, because the prop carries
  // the user's usual workout time.
  const duration = isDemoWorkout ? counted(DEMO_SECONDS, 'second') : (props.duration ?? '');
  // Built once and placed once below: above the row in the large card, inside the row otherwise.
  const picture = (
    <CoverPicture
      source={workoutImage}
      resizeMode={props.resizeMode}
      style={isNext ? styles.largePicture : styles.picture}
    />
  );
  // Only index 0 carries the key of the workout tooltip, so the list explains itself on one card
  // instead of on each. The chip with the day is left out for a demo, which has no place in the
  // day count.
  return (
    <WorkoutOnBoardingTooltip
      withCloseBtn
      tooltipKey={index === 0 ? TOOLTIPS_KEYS.INIT_WORKOUT : ''}
      placement="top"
      text={translate('workout.stretches.tooltip.text', true)}
      buttonText={translate('next.text')}
      onPress={press}
    >
      <TrivonaPressable
        ref={props.ref}
        accessibilityRole="button"
        style={({ pressed }) => [isNext && styles.card, pressed && styles.pressed]}
        onPress={press}
      >
        {isNext && picture}
        <TrivonaView style={[styles.row, isNext && styles.below]}>
          {!isNext && picture}
          <TrivonaView style={styles.texts}>
            {!isDemoWorkout && (
              <TrivonaText style={[styles.chip, isNext && styles.nextChip]}>
                {isNext ? `${translate('workout.week.next')} · ${workoutDay}` : workoutDay}
              </TrivonaText>
            )}
            <TrivonaText style={[styles.name, isNext && styles.largeName]}>{workoutName}</TrivonaText>
            <TrivonaText style={styles.duration}>{duration}</TrivonaText>
          </TrivonaView>
          <Badge checked={checked} isNext={isNext} />
        </TrivonaView>
      </TrivonaPressable>
    </WorkoutOnBoardingTooltip>
  );
}
