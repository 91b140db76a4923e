/*
 * Shows the user's level, program name and progress, with a cheer at the start and a progress
 * circle at the end. The progress is rounded once at the top, and that one number decides the
 * cheer, the look of the level and the circle. Members also see whether they have updated their
 * body info within the last week, or a button that leads to the profile. While values are loading,
 * grey lines take the place of the texts and the progress counts as 0.
 */
import { StyleSheet } from 'react-native';
import { Dict, translate } from '../../../i18n';
import { State } from '../../../store';
import {
  AppColors,
  CardContainer,
  letters,
  Responsive,
  TextPlaceHolder,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
  typography,
  VirtualProgressCircle,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';
import type { ScreenNavigation } from '../../../widgets/screen';

const { rh, rw } = Responsive;
const text = typography();

/**
 * In milliseconds, to match the difference of two time stamps: 604,800,000.
 */
const WEEK = 7 * 24 * 60 * 60 * 1000;

/**
 * Shared by both forms of the weekly badge, which differ only in colour. The const assertion keeps
 * values such as 'row' as literal types, which the style types require after spreading.
 */
const badge = {
  flexDirection: 'row',
  alignItems: 'center',
  alignSelf: 'flex-start',
  gap: rw(4),
  paddingVertical: rh(2),
  paddingHorizontal: rw(8),
  borderRadius: rw(12),
} as const;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: rw(12), padding: rw(12) },
  cheer: {
    alignItems: 'center',
    padding: rw(8),
    borderRadius: rw(8),
    backgroundColor: AppColors.OrangeTransparant,
  },
  muscle: { width: rw(32), height: rw(32) },
  cheerText: letters('Bold', 13, AppColors.pumpkinOrange),
  words: { flex: 1, gap: rh(4) },
  level: { ...letters('SemiBold', 12, AppColors.dimGray), ...text.alignStart },
  done: { flexDirection: 'row', alignItems: 'center', gap: rw(4) },
  doneText: { color: AppColors.green },
  name: { ...letters('Bold', 18, '#383838'), ...text.alignStart },
  updated: { ...badge, backgroundColor: AppColors.green },
  update: { ...badge, backgroundColor: AppColors.pumpkinOrange },
  badgeText: { ...letters('SemiBold', 10, 'white'), flexShrink: 1 },
});

/**
 * Counts a rolling seven days, not a calendar week: an update six days ago still holds, and one
 * exactly seven days ago no longer does.
 */
function wasUpdatedThisWeek(): boolean {
  const last = State.getUserLastInfoUpdate();
  // Without a date the answer is no. A date that can't be parsed gives NaN, which fails the
  // comparison, so the user is asked again as well.
  return last !== undefined && Date.now() - Date.parse(last) < WEEK;
}

/** Asks a member once a week how the body has changed. */
function WeeklyReminder({ navigation }: { navigation: ScreenNavigation }) {
  // Checked on render and without a timer, so a badge left on the screen changes only with the
  // next render.
  if (wasUpdatedThisWeek())
    return (
      <TrivonaView style={styles.updated}>
        <SVG.CheckMarkSVG width={rw(10)} height={rw(10)} />
        <TrivonaText style={styles.badgeText}>{translate('UserProgress.infoUpdatedThisWeek')}</TrivonaText>
      </TrivonaView>
    );
  // The badge is low, so hitSlop widens the area that reacts by 12 on each side.
  return (
    <TrivonaPressable
      accessibilityRole="button"
      hitSlop={12}
      style={styles.update}
      onPress={() => navigation.navigate('Profile', { tabNum: 1 })}
    >
      <SVG.PlusSVG width={rw(10)} height={rw(10)} fill="white" />
      <TrivonaText style={styles.badgeText}>{translate('UserProgress.updateInfo', true)}</TrivonaText>
    </TrivonaPressable>
  );
}

function Level({ percent }: { percent: number }) {
  const level = Dict.Levels(State.GetOverallLevel());
  // Expects a percentage that is already rounded up. The card turns 99.2 into 100, so that counts
  // as finished here.
  if (percent !== 100) return <TrivonaText style={styles.level}>{level}</TrivonaText>;
  return (
    <TrivonaView style={styles.done}>
      <SVG.CheckMark width={rw(12)} height={rw(12)} fill={AppColors.green} />
      <TrivonaText style={[styles.level, styles.doneText]}>
        {`${translate('UserProgress.finished')} ${level}`}
      </TrivonaText>
    </TrivonaView>
  );
}

/**
 * Stands in for level, name and badge. The third line appears only for members, because only they
 * get the badge afterwards.
 */
const Loading = () => (
  <>
    <TextPlaceHolder width={rw(150)} height={rh(18)} />
    <TextPlaceHolder width={rw(130)} height={rh(15)} />
    {State.isPremiumUser() && <TextPlaceHolder width={rw(69)} height={rh(23)} />}
  </>
);

interface UserProgressCardProps {
  /** The values are still loading. */
  placeHolder?: boolean;
  /**
   * Used only by the weekly badge, to open the profile.
   */
  navigation: ScreenNavigation;
}

/** How far the user is in the program. */
export function UserProgressCard({ placeHolder = false, navigation }: UserProgressCardProps) {
  // Rounding up makes the first bit of progress count: 0.2 becomes 1 and already changes the
  // cheer, which tests for less than 1. While loading, the progress in State isn't read at all.
  const percent = placeHolder ? 0 : Math.ceil(State.GetOverallProgress());
  return (
    <CardContainer style={styles.card}>
      <TrivonaView style={styles.cheer}>
        <TrivonaImage source={IMAGES.musclee} resizeMode="contain" style={styles.muscle} />
        <TrivonaText style={styles.cheerText}>
          {`${translate(percent < 1 ? 'UserProgress.yalla' : 'UserProgress.3a4').trim()}!`}
        </TrivonaText>
      </TrivonaView>
      <TrivonaView style={styles.words}>
        {placeHolder ? (
          <Loading />
        ) : (
          <>
            <Level percent={percent} />
            <TrivonaText style={styles.name}>{State.getProgramName()}</TrivonaText>
            {State.isPremiumUser() && <WeeklyReminder navigation={navigation} />}
          </>
        )}
      </TrivonaView>
      <VirtualProgressCircle time={3000} percentage={percent} placeHolder={placeHolder} />
    </CardContainer>
  );
}
