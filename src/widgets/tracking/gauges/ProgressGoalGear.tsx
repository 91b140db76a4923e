/*
 * Draws a pressable ring with an icon and a reading in its middle and a title below. The component
 * works out how full the ring is, while `Reading` decides on its own, from the same props, what
 * stands inside: an invitation to activate, a rest day text or the number. The whole gear reacts
 * to a press, also when it is off.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { roundIfNeeded } from '../../../helpers/numbers';
import { shownNumber, translate } from '../../../i18n';
import { AppColors, letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets';
import { Arc } from '../../../ui/components/Arc';

const { rf, rh, rw } = Responsive;

const TRACK = '#f6f6f6';
/**
 * Spread into `Arc` and also used for the styles: the box has the size of the ring, and `middle`
 * is inset by its thickness, so that the content stays within the track.
 */
const RING = { size: rw(96), thickness: rw(8), unfilledColor: TRACK };
const ICON = rw(24);

/**
 * The keys make up the type of `counterId`, so a new metric starts with an entry here.
 */
const ICONS = {
  workouts: SVG.FlameSVG,
  calories: SVG.OverViewNutrationSVG,
  steps: SVG.OverViewStepsSVG,
};

const styles = StyleSheet.create({
  gear: { alignItems: 'center', gap: rh(6) },
  pressed: { opacity: 0.7 },
  ring: { width: RING.size, height: RING.size },
  middle: {
    position: 'absolute',
    inset: RING.thickness,
    alignItems: 'center',
    justifyContent: 'center',
  },
  figure: { ...letters('Bold', 20, AppColors.primaryJetBlack), textAlign: 'center' },
  restDay: letters('Bold', 13, AppColors.primaryJetBlack),
  pill: {
    marginTop: rh(4),
    paddingHorizontal: rw(8),
    borderRadius: rw(12),
    backgroundColor: AppColors.pumpkinOrange,
  },
  activate: letters('Bold', 12, '#fff'),
  title: { ...letters('Bold', 14, AppColors.primaryJetBlack), textAlign: 'center' },
});

/** Long numbers have to stay inside the ring. */
const sizeOf = ({ length }: string) => rf(length > 7 ? 12 : length > 5 ? 16 : 20);

export interface ProgressGoalGearProps {
  title: string;
  counterId: keyof typeof ICONS;
  themeColor: string;
  /**
   * Off unless set: the ring stays empty and the pill takes the place of the number.
   */
  isEnabled?: boolean;
  value?: number;
  /** The value at which the ring is full. */
  goal?: number;
  isRestDay?: boolean;
  onPress?: () => void;
}

/**
 * Being off comes first, so a metric that is off shows the pill even on a rest day.
 */
function Reading({ isEnabled, isRestDay, value }: ProgressGoalGearProps) {
  if (!isEnabled)
    return (
      <TrivonaView style={styles.pill}>
        <TrivonaText style={styles.activate}>{translate('GoalTracking.common.activate', true)}</TrivonaText>
      </TrivonaView>
    );
  if (isRestDay)
    return (
      <TrivonaText style={[styles.figure, styles.restDay]}>
        {` ${translate('GoalTracking.common.restDay')} `}
      </TrivonaText>
    );
  // The size follows the formatted text, separators included: 5 characters get 20, 6 or 7 get 16,
  // and 8 get 12.
  const figure = shownNumber(roundIfNeeded(value));
  return <TrivonaText style={[styles.figure, { fontSize: sizeOf(figure) }]}>{` ${figure} `}</TrivonaText>;
}

/** The ring of one metric of the day. */
export const ProgressGoalGear = memo((props: ProgressGoalGearProps) => {
  // `memo` compares props shallowly, so a parent that passes a new `onPress` at each render would
  // redraw the ring each time.
  const { title, counterId, themeColor, isEnabled = false, value = 0, goal = 0, onPress } = props;
  const Icon = ICONS[counterId];
  // Goal and value must both be above 0, which rules out a division by zero and a negative share.
  // There is no upper limit: 12000 of 5000 gives 2.4. A rest day changes the reading but not the
  // share.
  const share = isEnabled && goal > 0 && value > 0 ? value / goal : 0;
  return (
    <TrivonaPressable
      accessibilityRole="button"
      style={({ pressed }) => [styles.gear, pressed && styles.pressed]}
      onPress={onPress}
    >
      <TrivonaView style={styles.ring}>
        <Arc {...RING} share={share} color={themeColor} />
        <TrivonaView style={styles.middle}>
          <Icon width={ICON} height={ICON} fill={themeColor} />
          <Reading {...props} />
        </TrivonaView>
      </TrivonaView>
      <TrivonaText style={styles.title}>{title}</TrivonaText>
    </TrivonaPressable>
  );
});
