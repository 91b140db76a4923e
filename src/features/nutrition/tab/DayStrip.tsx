/*
 * Draws one week as a row of day cards and, from Tuesday on, an arrow that leads to the other
 * week. The selected day, the week and both handlers come from the parent. The strip itself holds
 * the state of the hint and shares it with the hint below the row, so the arrow and a press on the
 * hint close the same one.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../../i18n';
import { State } from '../../../store/state';
import { AppColors, Responsive, ThemeContext, TrivonaPressable, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets';
import { DayCard } from './DayCard';
import { NextWeekHint, useNextWeekHint } from './NextWeekHint';

const { rh, rw } = Responsive;

/**
 * 1 is Saturday and 7 is Friday, the same numbering that OPENS_ON uses.
 */
const DAYS = [1, 2, 3, 4, 5, 6, 7];
/** Next week's plan opens on Tuesday. */
const OPENS_ON = 4;
const CHEVRON = 20;

/**
 * True for days 4 to 7. On days 1 to 3 both arrows and the hint stay away.
 */
export const isNextWeekOpen = (): boolean => State.getToday('Nutration') >= OPENS_ON;

/**
 * The chevron's negative margin takes back its horizontal padding, so the touch area grows without
 * pushing the cards aside.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(4), paddingTop: rh(12) },
  chevron: {
    marginHorizontal: -rw(8),
    paddingVertical: rh(20),
    paddingHorizontal: rw(8),
  },
  days: { flex: 1, flexDirection: 'row', gap: rw(5) },
  pressed: { opacity: 0.5 },
});

function Chevron({ isBack, label, onPress }: { isBack?: boolean; label: TextKey; onPress: () => void }) {
  const { common } = use(ThemeContext);
  return (
    <TrivonaPressable
      accessibilityRole="button"
      aria-label={translate(label)}
      style={({ pressed }) => [styles.chevron, pressed && styles.pressed]}
      onPress={onPress}
    >
      <TrivonaView style={isBack ? common.reverse : common.switchReverse}>
        <SVG.ChevronRightSVG width={rw(CHEVRON)} height={rw(CHEVRON)} fill={AppColors.pumpkinOrange} />
      </TrivonaView>
    </TrivonaPressable>
  );
}

interface DayStripProps {
  selected: number;
  isNextWeek: boolean;
  onSelect: (day: number) => void;
  /** Goes to the other week. */
  onLeave: () => void;
}

/** The days of the week, Saturday first, with an arrow to the other week. */
export function DayStrip({ selected, isNextWeek, onSelect, onLeave }: DayStripProps) {
  const hint = useNextWeekHint();
  const isOpen = isNextWeekOpen();
  // Going on counts as having found next week, so the hint is marked as seen before the page
  // changes.
  const goOn = () => {
    hint.noteSeen();
    onLeave();
  };
  return (
    <TrivonaView>
      <TrivonaView style={styles.row}>
        {isOpen && isNextWeek && <Chevron isBack label="Nutrition.thisWeek" onPress={onLeave} />}
        <TrivonaView role="tablist" aria-label={translate('Nutrition.week')} style={styles.days}>
          {DAYS.map((day) => (
            <DayCard
              key={day}
              day={day}
              isSelected={day === selected}
              isNextWeek={isNextWeek}
              onPress={() => onSelect(day)}
            />
          ))}
        </TrivonaView>
        {isOpen && !isNextWeek && <Chevron label="Nutrition.nextWeek" onPress={goOn} />}
      </TrivonaView>
      {isOpen && !isNextWeek && <NextWeekHint {...hint} />}
    </TrivonaView>
  );
}
