/*
 * Shows classes in two rows that belong together, day tabs above and swipeable cards below. Both
 * rows follow one index: a press on a tab sets it and moves the cards, and a swipe sets it once
 * the carousel has settled and marks the tab. An effect then scrolls the row of tabs to the new
 * place. The handlers for joining and registering are passed on to each card untouched.
 */
import { useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { getFullDayName } from '../../helpers/weekDays';
import { translate } from '../../i18n';
import { direction } from '../../platform/direction';
import {
  AppColors,
  letters,
  Responsive,
  SnapCarousel,
  TrivonaPressable,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../ui';
import { type ClassActions, ClassCard } from './ClassCard';
import type { PlannedClass } from './schedule';

const { rh, rw, scwidth } = Responsive;
const MARGIN = rw(16);
/** More tabs than this have to be scrolled. */
const TABS = 5;

const styles = StyleSheet.create({
  section: { gap: rh(8) },
  title: { ...letters('Bold', 16, '#383838'), ...typography().alignStart, paddingHorizontal: MARGIN },
  tabs: { paddingHorizontal: MARGIN },
  tab: { justifyContent: 'center', minHeight: 40, borderBottomWidth: 1, borderBottomColor: '#EBEBEB' },
  activeTab: { borderBottomWidth: 2, borderBottomColor: AppColors.pumpkinOrange },
  label: { ...letters('Regular', 13, '#6f6f6f'), textAlign: 'center' },
  activeLabel: letters('Bold', 13, AppColors.pumpkinOrange),
});

interface ClassCarouselProps extends ClassActions {
  title: string;
  /**
   * The order matters: the first entry gets the label for today without a look at its date, the
   * others the name of their `weekDay`. The ids serve as keys, so they have to differ.
   */
  data: PlannedClass[];
}

/** The coming classes, each under a tab with its day. */
export function ClassCarousel({ title, data, ...actions }: ClassCarouselProps) {
  const [chosen, setActive] = useState(0);
  // The list can get shorter after a reload while `chosen` stays. With 3 classes left and `chosen`
  // at 4, the last one, at index 2, becomes active.
  const active = Math.min(chosen, data.length - 1);
  const tabs = useRef<ScrollView>(null);
  // Up to five tabs share the width between the margins. With 3 classes each tab takes a third of
  // it, with 8 a fifth, and the rest is reached by scrolling.
  const tabWidth = (scwidth - 2 * MARGIN) / Math.min(data.length, TABS);
  useEffect(() => {
    // From right to left the first tab is at the right end, so the index is mirrored. With 10
    // classes and index 3 active, `before` is 6 and the row scrolls by 4 tab widths, which leaves
    // two tabs on each side of the active one.
    const before = direction.isRightToLeft() ? data.length - 1 - active : active;
    // Puts the active tab in the middle.
    tabs.current?.scrollTo({ x: (before - 2) * tabWidth, animated: true });
  }, [active, data.length, tabWidth]);
  return (
    <TrivonaView style={styles.section}>
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {title}
      </TrivonaText>
      <TrivonaScrollView
        ref={tabs}
        horizontal
        accessibilityRole="tablist"
        contentContainerStyle={styles.tabs}
      >
        {data.map(({ id, weekDay = 0 }, index) => {
          const isActive = index === active;
          return (
            <TrivonaPressable
              key={id}
              accessibilityRole="tab"
              aria-selected={isActive}
              style={[styles.tab, { width: tabWidth }, isActive && styles.activeTab]}
              onPress={() => setActive(index)}
            >
              <TrivonaText numberOfLines={1} style={[styles.label, isActive && styles.activeLabel]}>
                {index ? getFullDayName(weekDay) : translate('LiveClasses.Today')}
              </TrivonaText>
            </TrivonaPressable>
          );
        })}
      </TrivonaScrollView>
      <SnapCarousel
        data={data}
        width={scwidth}
        itemWidth={scwidth - rw(data.length > 1 ? 60 : 45)}
        inactiveScale={0.9666666}
        index={active}
        onSettle={setActive}
        renderItem={({ item }) => <ClassCard item={item} {...actions} />}
      />
    </TrivonaView>
  );
}
