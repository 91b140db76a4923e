import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { ScreenId } from '../../../api/metricIds';
import { State } from '../../../store/state';
import type { ScreenNavigation } from '../../../widgets/screen';

type Expanded = 'NutrationExpanded' | 'StepsExpanded' | 'WaterExpanded';

/** Which cards are folded, and what they open. Without a connection, they open nothing. */
export function useCards(navigation: ScreenNavigation) {
  const folded = useSelector(() => State.getGoalTrackingPrefs().minimizedScreens);
  // Created once, so that a card isn't rendered again with the others.
  const [open] = useState(() => {
    const to = (name: Expanded) => () => {
      if (State.checkForNetwork()) navigation.navigate(name);
    };
    return { nutrition: to('NutrationExpanded'), steps: to('StepsExpanded'), water: to('WaterExpanded') };
  });
  return { isMinimized: (id: ScreenId) => Boolean(folded?.includes(id)), open };
}
