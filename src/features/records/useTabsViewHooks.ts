import { useState } from 'react';
import { Animated } from 'react-native';
import { direction } from '../../platform/direction';
import { NewResponsive, useNativeDriver } from '../../ui';

export interface Tab {
  id: string;
  name: string;
}

export const tabWidth = NewResponsive.rw(120);

/**
 * The state of the tabs. `items` is only read once, and `transform` is how far the mark has moved from the start edge.
 */
export function useTabsViewHooks(items: Tab[] = [], activeIndex = 0, onSelect: (item: Tab) => void) {
  const [tabs] = useState(items);
  const [selectedTab, setSelectedTab] = useState<Tab | undefined>(items[activeIndex]);
  const [step] = useState(tabWidth * (direction.isRightToLeft() ? -1 : 1));
  const [transform] = useState(() => new Animated.Value(activeIndex * step));

  function handleTabClick(item: Tab, index: number): void {
    if (item.id === selectedTab?.id) return;
    onSelect(item);
    setSelectedTab(item);
    Animated.spring(transform, { toValue: index * step, useNativeDriver }).start();
  }

  return { tabs, selectedTab, transform, handleTabClick };
}
