/*
 * Draws one day of the week as a tab with its name, a mark and the date. The day's state is worked
 * out first and picks one entry of `LOOKS`, which supplies all the colours. The mark is a dot, or
 * a badge for a past day that is not selected.
 */
import { StyleSheet } from 'react-native';
import { getDayName } from '../../../helpers/weekDays';
import { getIndianNumber, translate } from '../../../i18n';
import { State } from '../../../store/state';
import { COLORS, letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets';
import { dateOf, isToday } from '../plan/days';

const { rh, rw } = Responsive;
const { orange, white, elderWhite } = COLORS.primary;

const DOT = 8;
const BADGE = 15;

/**
 * The text styles leave their colour empty, because the chosen look sets it when the card is
 * drawn.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    minHeight: rh(63),
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: rh(5),
    borderWidth: 1,
    borderRadius: 8,
  },
  pressed: { opacity: 0.6 },
  name: { ...letters('Bold', 12, ''), lineHeight: 16 },
  mark: { height: rw(BADGE), justifyContent: 'center' },
  dot: { width: rw(DOT), height: rw(DOT), borderRadius: rw(DOT / 2) },
  date: { ...letters('Bold', 16, ''), lineHeight: 22 },
});

/** The colours of background, border, text and dot. */
type Look = [string, string, string, string];

/**
 * `past` needs no dot colour: that look is used only where the badge takes the dot's place.
 */
const LOOKS = {
  selected: [orange, orange, white, white],
  today: [white, orange, orange, orange],
  past: [COLORS.green.g100, COLORS.green.g100, '#292D32', ''],
  other: [white, elderWhite, '#292D32', '#d9d9d9'],
} satisfies Record<string, Look>;

interface DayCardProps {
  day: number;
  isSelected: boolean;
  isNextWeek: boolean;
  onPress: () => void;
}

export function DayCard({ day, isSelected, isNextWeek, onPress }: DayCardProps) {
  const isNow = isToday(day, isNextWeek);
  // Day numbers compare only within the current week, so a day of next week is never past.
  const isPast = !isNextWeek && day < State.getToday('Nutration');
  // The first match wins: selected, today, past, other. If today is 3, day 1 looks past and day 5
  // other, but once selected day 1 gets the selected colours and a dot. Today's hint for screen
  // readers does not depend on this choice, so it remains when today is selected.
  const [backgroundColor, borderColor, color, dot]: Look =
    LOOKS[isSelected ? 'selected' : isNow ? 'today' : isPast ? 'past' : 'other'];
  const date = getIndianNumber(dateOf(day, isNextWeek).date());
  return (
    <TrivonaPressable
      role="tab"
      aria-selected={isSelected}
      accessibilityHint={isNow ? translate('Nutrition.today') : undefined}
      style={({ pressed }) => [styles.card, { backgroundColor, borderColor }, pressed && styles.pressed]}
      onPress={onPress}
    >
      <TrivonaText numberOfLines={1} style={[styles.name, { color }]}>
        {getDayName(day)}
      </TrivonaText>
      <TrivonaView style={styles.mark}>
        {isPast && !isSelected ? (
          <SVG.ChallengeJoinedSVG width={rw(BADGE)} height={rw(BADGE)} />
        ) : (
          <TrivonaView style={[styles.dot, { backgroundColor: dot }]} />
        )}
      </TrivonaView>
      <TrivonaText style={[styles.date, { color }]}>{date}</TrivonaText>
    </TrivonaPressable>
  );
}
