import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ACTION_IDS } from '../../api/actionIds';
import { counted, fillIn, getIndianNumber, translate } from '../../i18n';
import { services } from '../../runtime/services';
import { letters, Responsive, TrivonaText, TrivonaView, WindowTitle } from '../../ui';
import { type IconKey, SVG } from '../../ui/assets/SVG';
import { Separator } from '../basics';
import { wellDone } from '../wellDone';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  root: { gap: rh(6), paddingTop: rh(64), paddingHorizontal: rw(20) },
  title: { ...letters('Bold', 26, '#fff'), textAlign: 'left' },
  done: { ...letters('SemiBold', 17, '#fff'), textAlign: 'left' },
  points: { ...letters('Regular', 14, '#fff'), textAlign: 'left', marginBottom: rh(6) },
  figures: { flexDirection: 'row', justifyContent: 'space-between', gap: rw(12), paddingTop: rh(8) },
  figure: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: rw(6) },
  figureText: { ...letters('SemiBold', 14, '#fff'), flexShrink: 1, textAlign: 'left' },
});

/** The height that the share buttons cover. */
const BUTTONS = rh(96);

export interface Celebration {
  /** What is celebrated; by default a workout. */
  celebrationType?: 'workout' | 'fastworkout' | 'challenge' | 'liveclass';
  workoutName?: string;
  userGoal?: string;
  /** How long the workout took, by its stopwatch. */
  seconds?: number;
  /** The duration as text, if there was no stopwatch. */
  workoutTime?: string;
  /** The number of exercises, or the amount if there is only one. */
  workoutGran?: string;
  challengeDays?: string;
  /** The points, if they have been added already. Otherwise they are added when the celebration closes. */
  earned?: number;
}

type Figure = [icon: IconKey, text: string | undefined];

function durationOf({ seconds, workoutTime }: Celebration): string | undefined {
  if (seconds === undefined) return workoutTime;
  if (seconds === 0) return undefined;
  // Some days of a challenge are a single exercise that takes less than a minute.
  return seconds < 60 ? counted(seconds, 'second') : counted(Math.floor(seconds / 60), 'minute');
}

function figuresOf(celebration: Celebration): Figure[] {
  const { celebrationType, challengeDays, workoutGran, userGoal } = celebration;
  return [
    ...(celebrationType === 'challenge' ? [['CalendarSVG', challengeDays] as Figure] : []),
    ['TimeOutlineSVG', durationOf(celebration)],
    ['DumbellOutlineSVG', workoutGran],
    ...(celebrationType === 'workout' ? [['ArmSVG', userGoal] as Figure] : []),
  ];
}

/** The points for the workout, and those that are still missing for the next level. */
function pointsText({ earned }: Celebration): string {
  const { getActionPoints, getNewLevelPoints } = services.ActionHandler;
  const points = earned ?? getActionPoints(ACTION_IDS.WORKOUT);
  const left = getNewLevelPoints() - (earned === undefined ? points : 0);
  const won = fillIn(translate('modal.share.win'), '###', counted(points, 'point'));
  // None are missing if this workout reaches the next level, or if the user already has the highest.
  if (left <= 0) return won;
  return `${won} ${fillIn(translate('modal.share.remainder'), '###', counted(left, 'morePoint'))}`;
}

export function CelebrationTexts(celebration: Celebration) {
  const { celebrationType, workoutName = '' } = celebration;
  const { bottom } = useSafeAreaInsets();
  return (
    <LinearGradient
      colors={['transparent', 'rgba(0, 0, 0, .7)', '#000']}
      style={[styles.root, { paddingBottom: BUTTONS + bottom }]}
    >
      <WindowTitle style={styles.title}>{`${wellDone('Workouts.CelebrationModal.title')} 💪`}</WindowTitle>
      <TrivonaText style={styles.done}>
        {`${translate('ShareCelebration.finishworkout', true)} ${workoutName}`}
      </TrivonaText>
      {celebrationType !== 'liveclass' && (
        <TrivonaText style={styles.points}>{pointsText(celebration)}</TrivonaText>
      )}
      <Separator color="rgba(255, 255, 255, .3)" />
      <TrivonaView style={styles.figures}>
        {figuresOf(celebration).map(([icon, text]) => {
          const Icon = SVG[icon];
          return (
            Boolean(text) && (
              <TrivonaView key={icon} style={styles.figure}>
                <Icon width={17} height={17} fill="#fff" />
                <TrivonaText style={styles.figureText}>{getIndianNumber(text)}</TrivonaText>
              </TrivonaView>
            )
          );
        })}
      </TrivonaView>
    </LinearGradient>
  );
}
