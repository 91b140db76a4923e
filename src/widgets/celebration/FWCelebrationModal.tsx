/*
 * Fills the frame of `CelebrationModal` with a greeting, a picture, the points missing for the
 * next level and one or two figures. `useEntrance` gets the stages and returns an animated value
 * for each under the same name, to which the blocks bind their opacity or growth. The frame does
 * the closing, continuing and sharing. It gets no `shareEvent` from here, so it records none when
 * the user shares.
 */
import { Animated, StyleSheet } from 'react-native';
import { counted, fillIn, translate } from '../../i18n';
import { services } from '../../runtime/services';
import { State } from '../../store/state';
import {
  AppColors,
  COLORS,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
  WindowTitle,
} from '../../ui';
import { GIF, IMAGES } from '../../ui/assets';
import { wellDone } from '../wellDone';
import { CelebrationModal, type CelebrationModalProps } from './CelebrationModal';
import { grow, useEntrance } from './useEntrance';

const { rh, rw } = Responsive;

const CIRCLE = rw(170);
/**
 * Larger than the circle, and also than the block's height of `rw(220)`. As `stars` is positioned
 * absolutely, the image reaches beyond the block at the top and bottom without pushing the texts
 * away.
 */
const STARS = rw(290);

const styles = StyleSheet.create({
  root: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: rh(16), paddingBottom: rh(24) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: rw(8) },
  biceps: { width: rw(32), height: rw(32) },
  title: { ...letters('Bold', 24, COLORS.text.t900), flexShrink: 1, textAlign: 'center' },
  block: { alignItems: 'center', justifyContent: 'center', width: STARS, height: rw(220) },
  stars: { position: 'absolute', width: STARS, height: STARS },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
    backgroundColor: AppColors.pumpkinOrange,
  },
  clap: { width: CIRCLE * 0.6, height: CIRCLE * 0.6 },
  left: { ...letters('Regular', 14, COLORS.text.t500), textAlign: 'center' },
  titles: { alignItems: 'center', gap: rh(8) },
  headline: { ...letters('Bold', 20, COLORS.text.t900), textAlign: 'center' },
  subtitle: { ...letters('Regular', 15, COLORS.text.t500), textAlign: 'center' },
  figures: { flexDirection: 'row-reverse', alignItems: 'center', gap: rw(28), marginTop: rh(12) },
  figure: { alignItems: 'center', minWidth: rw(90) },
  divider: { width: 1, height: rh(40), backgroundColor: COLORS.gray.g200 },
  label: letters('Regular', 13, COLORS.text.t500),
  value: letters('Bold', 20, COLORS.text.t900),
});

/**
 * The names must match those read from `values`. The last two delays are about 633 and 967, so the
 * missing points appear last, although they stand above the titles.
 */
const STAGES = {
  title: { delay: 100 },
  picture: { delay: 300 },
  titles: { delay: 1900 / 3 },
  left: { delay: 2900 / 3 },
} as const;

interface FWCelebrationModalProps
  extends Pick<CelebrationModalProps, 'onCloseCelebrationPopup' | 'continue'> {
  /**
   * Also the window's name for screen readers.
   */
  fwTitle: string;
  fwSubtitle?: string;
  rightGranName: string;
  rightValue: string;
  /**
   * Without this name the left figure and the divider are left out, even if `leftValue` is given.
   */
  leftGranName?: string;
  leftValue?: string;
}

/**
 * If the value is missing, the label stands alone.
 */
const Figure = ({ label, value }: { label: string; value?: string }) => (
  <TrivonaView style={styles.figure}>
    <TrivonaText style={styles.label}>{label}</TrivonaText>
    <TrivonaText style={styles.value}>{value}</TrivonaText>
  </TrivonaView>
);

function Content(props: FWCelebrationModalProps) {
  const { values, hasStars } = useEntrance(STAGES);
  // At 0 or less the line about missing points is left out; the other blocks don't depend on it.
  const missing = services.ActionHandler.getNewLevelPoints();
  // Lets the titles sink into place: halfway through their stage they are still 5 above it.
  const drop = values.titles.interpolate({ inputRange: [0, 1], outputRange: [-10, 0] });
  // The greeting uses the first word of the user's name, or the whole name if it has no space. In
  // a left-to-right layout `row-reverse` puts the first child on the right, which is why the right
  // figure comes first in the code. `Boolean(...)` doesn't narrow the type, so `leftGranName`
  // still needs its `?? ''`, though that text is never shown.
  return (
    <TrivonaView style={styles.root}>
      <Animated.View style={[styles.row, grow(values.title)]}>
        <TrivonaImage source={IMAGES.biceps} resizeMode="contain" style={styles.biceps} />
        <WindowTitle style={styles.title}>
          {wellDone('Workouts.CelebrationModal.title', State.getUserName().split(' ')[0])}
        </WindowTitle>
      </Animated.View>
      <Animated.View style={[styles.block, { opacity: values.picture }]}>
        {hasStars && <TrivonaImage source={GIF.stars} resizeMode="contain" style={styles.stars} />}
        <TrivonaView style={styles.circle}>
          <TrivonaImage source={IMAGES.largeClap} resizeMode="contain" style={styles.clap} />
        </TrivonaView>
      </Animated.View>
      {missing > 0 && (
        <Animated.View style={{ opacity: values.left }}>
          <TrivonaText style={styles.left}>
            {fillIn(translate('Workouts.CelebrationModal.missing'), '###', counted(missing, 'point'))}
          </TrivonaText>
        </Animated.View>
      )}
      <Animated.View style={[styles.titles, { opacity: values.titles, transform: [{ translateY: drop }] }]}>
        <TrivonaText style={styles.headline}>{props.fwTitle}</TrivonaText>
        {Boolean(props.fwSubtitle) && <TrivonaText style={styles.subtitle}>{props.fwSubtitle}</TrivonaText>}
        <TrivonaView style={styles.figures}>
          <Figure label={props.rightGranName} value={props.rightValue} />
          {Boolean(props.leftGranName) && (
            <>
              <TrivonaView style={styles.divider} />
              <Figure label={props.leftGranName ?? ''} value={props.leftValue} />
            </>
          )}
        </TrivonaView>
      </Animated.View>
    </TrivonaView>
  );
}

/** Celebrates the end of the intro week. It is visible while it is mounted. */
export const FWCelebrationModal = (props: FWCelebrationModalProps) => (
  <CelebrationModal
    isUndisturbed
    label={props.fwTitle}
    onCloseCelebrationPopup={props.onCloseCelebrationPopup}
    continue={props.continue}
  >
    <Content {...props} />
  </CelebrationModal>
);
