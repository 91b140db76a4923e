import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { TabName } from '../../runtime/routes';
import { State } from '../../store/state';
import type { RootState } from '../../store/types';
import { COLORS, NewResponsive, TrivonaView } from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { tabs } from './tabs';

const { rw } = NewResponsive;

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 0,
    end: 0,
    width: rw(12),
    height: rw(12),
    borderRadius: rw(6),
    backgroundColor: COLORS.primary.orange,
  },
});

interface Props {
  name: TabName;
  focused: boolean;
  seenMoreOrangeDot: boolean;
}

/** The icon of a tab. For users with challenges, the one of More has a dot until they have opened it. */
export const BottomNavigatorIcons = memo(({ name, focused, seenMoreOrangeDot }: Props) => {
  // Renders again when the challenges change: they decide about the dot.
  useSelector(({ challengesState }: RootState) => challengesState);
  const icons = tabs[name]?.icons;
  if (!icons) return null;
  const Icon = SVG[icons[focused ? 1 : 0]];
  const hasDot = name === 'More' && !seenMoreOrangeDot && State.isUserHaveChallenges();
  return (
    <TrivonaView>
      <Icon width={rw(28)} height={rw(28)} />
      {hasDot && <TrivonaView testID="moreDot" style={styles.dot} />}
    </TrivonaView>
  );
});
