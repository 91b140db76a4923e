/*
 * Draws the tabs and the sliding mark, while `useTabsViewHooks` decides which tab is chosen, where
 * the mark stands, and what a press does. The choice is matched by `id`, so tabs need distinct
 * ids.
 */
import { memo } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { COLORS, letters, NewResponsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../ui';
import { type Tab, tabWidth, useTabsViewHooks } from './useTabsViewHooks';

const { rw } = NewResponsive;

/**
 * Shared by the mark and the tabs, so that the mark covers a tab exactly.
 */
const HEIGHT = rw(40);

/**
 * The mark is positioned absolutely, at an offset equal to the segment's padding. With a
 * translation of 0 it therefore lies on the first tab.
 */
const styles = StyleSheet.create({
  segment: {
    alignSelf: 'center',
    flexDirection: 'row',
    padding: rw(3),
    borderRadius: rw(12),
    backgroundColor: COLORS.primary.elderWhite,
  },
  mark: {
    position: 'absolute',
    top: rw(3),
    start: rw(3),
    width: tabWidth,
    height: HEIGHT,
    borderRadius: rw(10),
    backgroundColor: COLORS.primary.white,
  },
  tab: { alignItems: 'center', justifyContent: 'center', width: tabWidth, height: HEIGHT },
  name: { ...letters('Bold', 14, COLORS.gray.g600), textAlign: 'center' },
});

interface TabsViewPickerProps {
  items?: Tab[];
  activeIndex?: number;
  onSelect: (item: Tab) => void;
}

/** A few tabs side by side, with a mark that slides under the chosen one. */
export const TabsViewPicker = memo(({ items, activeIndex, onSelect }: TabsViewPickerProps) => {
  // The mark is rendered before the tabs, which keeps it beneath their names.
  const { tabs, selectedTab, transform, handleTabClick } = useTabsViewHooks(items, activeIndex, onSelect);
  return (
    <TrivonaView accessibilityRole="tablist" style={styles.segment}>
      <Animated.View style={[styles.mark, { transform: [{ translateX: transform }] }]} />
      {tabs.map((tab, index) => (
        <TrivonaPressable
          key={tab.id}
          accessibilityRole="tab"
          aria-selected={tab.id === selectedTab?.id}
          style={styles.tab}
          onPress={() => handleTabClick(tab, index)}
        >
          <TrivonaText numberOfLines={1} style={styles.name}>
            {tab.name}
          </TrivonaText>
        </TrivonaPressable>
      ))}
    </TrivonaView>
  );
});
