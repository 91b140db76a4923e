import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import { setShowNewWorkoutModesTooltip, showStarterWeekToolTip } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { SubRecord } from '../../../store/state/program';
import type { RootState } from '../../../store/types';
import { InfoTooltip } from '../../../widgets/tooltips';
import { isOldProgram } from './useDayOverlay';

/** Hints above the day: where to find the new training modes, and the first week of the member's own program. */
export function DayNotices({ sub }: { sub: SubRecord }) {
  const showsNewModes = useSelector(
    ({ appState }: RootState) => appState.showNewWorkoutModesTooltip === true,
  );
  const showsStarterWeek = useSelector(({ appState }: RootState) => appState.showStarterWeekToolTip === true);
  return (
    <>
      {showsNewModes && isOldProgram(sub) && (
        <InfoTooltip
          text={translate('program.workout.toolTipTitle')}
          description={translate('program.workout.toolTipSubTitle', true)}
          onDismiss={() => root.dispatch(setShowNewWorkoutModesTooltip(false))}
        />
      )}
      {showsStarterWeek && !State.isIntroProgram() && State.isPremiumUser() && (
        <InfoTooltip
          text={translate('Workouts.intro.tooltip.text', true)}
          onDismiss={() => root.dispatch(showStarterWeekToolTip(false))}
        />
      )}
    </>
  );
}
