import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { getFontByDirection, translate } from '../../i18n';
import { device } from '../../platform/device';
import type { TabName } from '../../runtime/routes';
import { COLORS, NewResponsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../ui';
import { BottomNavigatorIcons } from './BottomNavigatorIcons';
import { isTabOpen } from './handleTabPress';
import { MoreTooltip } from './MoreTooltip';
import { tabNames, tabs } from './tabs';

const { isTablet, rf, rh, rw } = NewResponsive;
const isAndroid = device.platform === 'android';

const ICON = rw(28);
const LABEL = rf(27);
/** On a short screen, the height of an icon and its label. */
const TAB = Math.max(rh(54), ICON + LABEL);
const BELOW = isAndroid ? rh(7) : 0;
const HEIGHT = isAndroid ? rh(20) + TAB + BELOW : Math.max(rh(67), TAB);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    backgroundColor: COLORS.primary.white,
    borderTopWidth: 1,
    borderTopColor: COLORS.gray.g100,
  },
  tab: { flex: 1, height: TAB, alignItems: 'center' },
  closedTab: { opacity: 0.35 },
  label: {
    textAlign: 'center',
    fontFamily: getFontByDirection('SemiBold', 'SemiBold'),
    fontSize: rf(12),
    lineHeight: LABEL,
    color: COLORS.primary.jetBlack,
    paddingStart: isTablet() ? rw(20) : 0,
  },
  shownLabel: { fontFamily: getFontByDirection('Bold', 'Bold'), color: COLORS.primary.orange },
});

interface Props extends BottomTabBarProps {
  seenMoreOrangeDot: boolean;
}

export function TabBar({ state, descriptors, navigation, insets, seenMoreOrangeDot }: Props) {
  // As a string, so that the bar only renders again when the list changes.
  const closed = useSelector(() => tabNames.filter((name) => !isTabOpen(name)).join());
  const isHome = state.routes[state.index].name === 'Landing';
  const { tabBarStyle } = descriptors[state.routes[state.index].key].options;

  const press = (key: string, name: string, isShown: boolean) => {
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!isShown && !defaultPrevented) navigation.navigate(name);
  };

  return (
    <TrivonaView
      role="tablist"
      style={[
        styles.bar,
        { height: HEIGHT + insets.bottom, paddingBottom: BELOW + insets.bottom },
        // A tab that needs the whole screen hides the bar.
        tabBarStyle as ViewStyle,
      ]}
    >
      {state.routes.map(({ key, name }, index) => {
        const isShown = index === state.index;
        const isClosed = !isShown && closed.split(',').includes(name);
        const icon = (
          <BottomNavigatorIcons
            name={name as TabName}
            focused={isShown}
            seenMoreOrangeDot={seenMoreOrangeDot}
          />
        );
        return (
          <TrivonaPressable
            key={key}
            role="tab"
            aria-selected={isShown}
            aria-disabled={isClosed}
            style={[styles.tab, isClosed && styles.closedTab]}
            onPress={() => press(key, name, isShown)}
          >
            {name === 'More' ? <MoreTooltip isHome={isHome}>{icon}</MoreTooltip> : icon}
            <TrivonaText numberOfLines={1} style={[styles.label, isShown && styles.shownLabel]}>
              {translate(tabs[name as TabName].label)}
            </TrivonaText>
          </TrivonaPressable>
        );
      })}
    </TrivonaView>
  );
}
