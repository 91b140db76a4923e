/*
 * Draws a row of equally wide tabs and reports which one was pressed. It keeps no selection of its
 * own: the caller owns the index, gets the new one through setSelectedTab and must pass it back as
 * selectedTab for the highlight to move. A press on the selected tab is reported like any other.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { EventName } from '../../runtime/events';
import { services } from '../../runtime/services';
import {
  AppColors,
  type PictureSource,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { letters } from '../../ui/components/letters';

const { rh, rw } = Responsive;

/**
 * The selected styles are merged over the plain ones: the border grows from 1 to 2 and takes a
 * colour in place of the transparent one.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: 'white' },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: 'transparent',
  },
  selectedTab: { borderBottomWidth: 2, borderBottomColor: AppColors.pumpkinOrange },
  label: {
    ...letters('SemiBold', 15, AppColors.dimGray),
    padding: rh(14),
    textAlign: 'center',
    flexShrink: 1,
  },
  selectedLabel: letters('Bold', 15, AppColors.pumpkinOrange),
  circle: { borderRadius: rw(16), overflow: 'hidden' },
  icon: { width: rw(32), height: rw(32) },
});

/**
 * The screenName is also the React key of the tab, so no two tabs of a bar may share one.
 */
export interface TabRecord {
  /** The tab's label, translated. */
  screenName: string;
  /** Recorded when the tab is pressed. */
  eventName?: EventName;
  icon?: PictureSource;
  /** Fills the circle behind the icon. */
  tintColor?: string;
}

export interface TabsHeaderProps {
  TABS: readonly TabRecord[];
  /**
   * A place in TABS, counted from 0. With a number outside the array, such as -1, no tab is
   * marked.
   */
  selectedTab: number;
  setSelectedTab: (index: number) => void;
  tabBarContainer?: StyleProp<ViewStyle>;
}

export const TabsHeader = ({ TABS, selectedTab, setSelectedTab, tabBarContainer }: TabsHeaderProps) => (
  <TrivonaView accessibilityRole="tablist" style={[styles.bar, tabBarContainer]}>
    {TABS.map(({ screenName, eventName, icon, tintColor }, index) => {
      const isSelected = index === selectedTab;
      return (
        <TrivonaPressable
          key={screenName}
          accessibilityRole="tab"
          aria-selected={isSelected}
          style={[styles.tab, isSelected && styles.selectedTab]}
          onPress={() => {
            // Comes first, so that the switch doesn't depend on the recording: if that threw, the
            // tab would already be chosen.
            setSelectedTab(index);
            if (eventName) services.FacebookManager.event(eventName);
          }}
        >
          <TrivonaText style={[styles.label, isSelected && styles.selectedLabel]}>{screenName}</TrivonaText>
          {icon !== undefined && (
            <TrivonaView style={[styles.circle, { backgroundColor: tintColor }]}>
              <TrivonaImage source={icon} resizeMode="contain" style={styles.icon} />
            </TrivonaView>
          )}
        </TrivonaPressable>
      );
    })}
  </TrivonaView>
);
