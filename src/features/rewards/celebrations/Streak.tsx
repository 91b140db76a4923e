/*
 * Celebrates a kept streak with a sign, the points it brought and two lines of text. One component
 * does the drawing for both kinds of streak, and two thin wrappers choose the type and the texts
 * and take the points out of the notice. The shared frame supplies the modal and the title, and
 * each part follows its own animated value.
 */
import { Animated, StyleSheet } from 'react-native';
import type { StreakDetails } from '../../../api/records';
import { nounAfter, shownNumber, translate } from '../../../i18n';
import { Responsive } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { grow, useEntrance } from '../../../widgets/celebration/useEntrance';
import type { StreakProps as NoticeProps } from '../../../widgets/featureParts';
import { PointLabel } from '../../../widgets/rewards';
import { Celebration, Line, Picture } from './Celebration';

const { rh, rw } = Responsive;

/**
 * Spread into the sign as its width and height, so both signs get the same square.
 */
const SIGN = { width: rw(180), height: rw(180) };

/**
 * The constant assertion keeps 'spring' as a literal type, where a plain object would widen it to
 * string. The points start shortly after the picture they lie on, at about 467 against 300.
 */
const STAGES = {
  title: { delay: 100 },
  picture: { delay: 300 },
  points: { delay: 1400 / 3, type: 'spring' },
  texts: { delay: 500 },
} as const;

const styles = StyleSheet.create({
  points: { position: 'absolute', bottom: 0 },
  texts: { alignItems: 'center', gap: rh(8) },
});

/**
 * Takes finished texts and a plain points value, so the drawing knows nothing about the shape of a
 * notice.
 */
interface StreakProps {
  /**
   * Selects the sign only. The texts have to be passed to match it.
   */
  type: 'workout' | 'nutrition';
  /** The points earned by the streak. */
  pointText?: number | string;
  /**
   * Shown as the headline, above the second text. An empty string leaves its line out.
   */
  subTitle1: string;
  subTitle2: string;
  onPopupClose: () => void;
}

/** Celebrates a week that was kept up. It shows while it is mounted. */
export function Streak({ type, pointText = '', subTitle1, subTitle2, onPopupClose }: StreakProps) {
  // Only the values are taken: this celebration has no stars.
  const { values } = useEntrance(STAGES);
  // An empty text becomes 0, and 0 hides the label. Missing points therefore show the sign alone,
  // while '50' gives a label that begins with +50.
  const points = Number(pointText);
  const Sign = type === 'nutrition' ? SVG.StreakNutrition : SVG.StreakWorkout;
  return (
    <Celebration
      type="Streak"
      title={translate('NewStreakPopup.title')}
      titleEntrance={values.title}
      onClose={onPopupClose}
    >
      <Picture entrance={values.picture}>
        <Sign {...SIGN} />
        {points !== 0 && (
          <Animated.View style={[styles.points, grow(values.points)]}>
            <PointLabel text={`+${shownNumber(points)} ${nounAfter(points, 'point')}`} />
          </Animated.View>
        )}
      </Picture>
      <Animated.View style={[styles.texts, { opacity: values.texts }]}>
        <Line isHeadline text={subTitle1} />
        <Line text={subTitle2} />
      </Animated.View>
    </Celebration>
  );
}

/**
 * The details may be absent. The result is then undefined, which makes the default of the
 * component apply.
 */
const pointsIn = ({ details }: NoticeProps['info']) => (details as StreakDetails | undefined)?.pointText;

/**
 * The close handler is passed on unchanged, so whoever mounts the notice must also remove it.
 */
export const StreakWorkout = ({ info, onPopupClose }: NoticeProps) => (
  <Streak
    type="workout"
    pointText={pointsIn(info)}
    subTitle1={translate('NewWorkoutStreak.subTitle1', true)}
    subTitle2={translate('NewWorkoutStreak.subTitle2')}
    onPopupClose={onPopupClose}
  />
);

/**
 * Differs from the workout variant only in type and texts, so changes to layout or timing belong
 * in the shared component.
 */
export const StreakNutrition = ({ info, onPopupClose }: NoticeProps) => (
  <Streak
    type="nutrition"
    pointText={pointsIn(info)}
    subTitle1={translate('NewNutrStreak.subTitle1', true)}
    subTitle2={translate('NewNutrStreak.subTitle2')}
    onPopupClose={onPopupClose}
  />
);
