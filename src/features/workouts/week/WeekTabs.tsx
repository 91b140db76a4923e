/*
 * Draws the tabs that switch between the current and the next week. The selection belongs to the
 * parent: a press only reports the week through `onSelect`, and the mark moves once `selected`
 * changes.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import {
  AppColors,
  COLORS,
  letters,
  Responsive,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import type { WeekName } from './programWeek';

const { rh, rw } = Responsive;

/**
 * Translation keys by week name. A new `WeekName` needs an entry here, or the lookup below no
 * longer type-checks.
 */
const TITLES = { current: 'workout.current.week', next: 'workout.current.nextWeek' } as const;

/**
 * The negative margin lets a tab's line overlap the thin border of the row. Unselected tabs have a
 * transparent line of the same width, so selecting one changes colour but not height.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: rw(24),
    borderBottomWidth: 1,
    borderColor: COLORS.gray.g100,
  },
  tab: {
    paddingVertical: rh(8),
    marginBottom: -1,
    borderBottomWidth: 3,
    borderColor: 'transparent',
  },
  selected: { borderColor: AppColors.pumpkinOrange },
  text: letters('Bold', 16, COLORS.text.t500),
  selectedText: { color: AppColors.pumpkinOrange },
});

interface WeekTabsProps {
  tabs: WeekName[];
  selected: WeekName;
  onSelect: (week: WeekName) => void;
}

/**
 * The week names serve as keys, so `tabs` must not contain one twice.
 */
export const WeekTabs = ({ tabs, selected, onSelect }: WeekTabsProps) => (
  <TrivonaView role="tablist" style={styles.row}>
    {tabs.map((week) => {
      const isSelected = week === selected;
      return (
        <TrivonaPressable
          key={week}
          role="tab"
          aria-selected={isSelected}
          hitSlop={6}
          style={[styles.tab, isSelected && styles.selected]}
          onPress={() => onSelect(week)}
        >
          <TrivonaText style={[styles.text, isSelected && styles.selectedText]}>
            {translate(TITLES[week])}
          </TrivonaText>
        </TrivonaPressable>
      );
    })}
  </TrivonaView>
);
