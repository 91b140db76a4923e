/*
 * Shows either today's steps metric or a button that starts the permission dialog. The permission
 * and the unit are subscribed to in the store, so the card switches by itself once they change,
 * while a local flag says whether the dialog is up. Milestones are recorded when the dialog
 * closes, provided that the permission is there by then.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { METRIC_IDS } from '../../../api/metricIds';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { METRIC_CONFIGS, unitOf } from '../../../services/metrics/catalogue';
import { State } from '../../../store/state';
import { ActivateSteps, type DayFigures, MetricWidget } from '../../../widgets/tracking';
import { Permissions } from '../../health';

interface StepsCardProps {
  today: DayFigures;
  isMinimized: boolean;
  onPress: () => void;
}

/** The steps or the distance walked today. Members who haven't let the app read their steps get a button for it. */
export function StepsCard({ today, isMinimized, onPress }: StepsCardProps) {
  const isPermitted = useSelector(State.isStepsPermitted);
  const unit = useSelector(State.getStepsUnit);
  const [isAsking, setAsking] = useState(false);
  // The unit picks the title and colour here and, through `isDistance`, the value and goal below,
  // so a distance isn't set against a goal in steps.
  const { title, gran, widgetId, themeColor } = METRIC_CONFIGS[unit];
  const isDistance = unit === METRIC_IDS.STEP_DISTANCE;
  // Asks the store again, as `isPermitted` still holds what the last render saw and the dialog may
  // have changed it since.
  const close = () => {
    setAsking(false);
    if (State.isStepsPermitted()) void services.health.recordMilestones();
  };
  // Users who aren't premium get the metric even without permission. The button needs both premium
  // and a missing permission.
  return (
    <>
      <Permissions show={isAsking} onPressClose={close} />
      {isPermitted || !State.isPremiumUser() ? (
        <MetricWidget
          ProgressStarted
          title={translate(title)}
          gran={unitOf({ gran })}
          widgetId={widgetId}
          themeColor={themeColor}
          value={isDistance ? today.stepsDistance : today.stepsValue}
          goal={isDistance ? today.distanceGoal : today.stepsGoal}
          isMinimized={isMinimized}
          onPress={onPress}
        />
      ) : (
        <ActivateSteps onPressActivate={() => setAsking(true)} />
      )}
    </>
  );
}
