import { useSelector } from 'react-redux';
import type { ScreenId } from '../../../api/metricIds';
import { type TextKey, translate } from '../../../i18n';
import { updateGoalTrackingPrefs } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { LabeldSwitch, TipText, Widget } from '../../../widgets/tracking';

interface ShowInOverviewProps {
  id: ScreenId;
  label: TextKey;
  /** Shown while the switch is on. */
  tip?: TextKey;
  /** Called after each change that was saved. */
  onSwitch: () => void;
}

/** Lets the user fold the metric's card in its tab, or unfold it. */
export function ShowInOverview({ id, label, tip, onSwitch }: ShowInOverviewProps) {
  const isShown = useSelector(() => !State.getGoalTrackingPrefs().minimizedScreens?.includes(id));
  return (
    <>
      <Widget>
        <LabeldSwitch
          label={translate(label)}
          value={isShown}
          onSwitch={async () => {
            if (await root.dispatch(updateGoalTrackingPrefs('minimizedScreens', id))) onSwitch();
          }}
        />
      </Widget>
      {isShown && tip && <TipText text={translate(tip)} />}
    </>
  );
}
