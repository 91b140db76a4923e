import { ACTION_IDS } from '../../../../api/actionIds';
import { METRIC_IDS } from '../../../../api/metricIds';
import { CUPmL, convertCupsTomL, convertmLToCups } from '../../../../helpers/water';
import { counted, translate } from '../../../../i18n';
import { services } from '../../../../runtime/services';
import { valueOfToday } from '../../../../services/metrics';
import { progressLog } from '../../../../store/actions';
import { recordTogether } from '../../../../store/recordTogether';
import { root } from '../../../../store/root';
import { State } from '../../../../store/state';

const { FIRST_WATER_CUP, WATER_CUP, ALL_DAY_WATER } = ACTION_IDS;

/** Whole millilitres, so that parts of a cup add up to the goal. */
export const drunkToday = (): number => Math.round(valueOfToday(METRIC_IDS.WATER_LITERS) * 1000);
export const waterGoal = (): number => Math.round(convertCupsTomL(State.getRequiredWaterCups()));

const award = (id: number) => services.ActionHandler.handleAction({ id, quantity: 1 });

function announceGoal(): void {
  // Read first: the points depend on the level, which the award may raise.
  const points = services.ActionHandler.getActionPoints(ALL_DAY_WATER);
  award(ALL_DAY_WATER);
  State.addNotification({
    id: ALL_DAY_WATER,
    type: 'water',
    title: translate('Notification.keepgoing'),
    subTitle: `${translate('Notification.get', true)} ${counted(points, 'point')} ${translate('Notification.daywater', true)}`,
    createdAt: Date.now(),
  });
}

function log(ml: number): void {
  const before = drunkToday();
  const isReached = before + ml >= waterGoal();
  services.FacebookManager.event('logwater');
  recordTogether(() => {
    root.dispatch(progressLog(convertmLToCups(ml), isReached));
    if (before === 0) award(FIRST_WATER_CUP);
    // A part of a cup counts as a whole one.
    for (let drunk = 0; drunk < ml; drunk += CUPmL) award(WATER_CUP);
    if (isReached) announceGoal();
  });
}

// These read the amount anew at each press: after the first of two quick presses there may be nothing left to do.

export function add(ml: number): void {
  if (drunkToday() >= waterGoal()) return;
  log(ml);
  services.FacebookManager.event('logwater', { metric: ml });
}

export function takeBack(ml: number): void {
  const drunk = drunkToday();
  if (drunk <= 0) return;
  log(-Math.min(ml, drunk));
  services.FacebookManager.event('undowaterlog');
}

export function fillUp(): void {
  const missing = waterGoal() - drunkToday();
  if (missing <= 0) return;
  log(missing);
  services.FacebookManager.event('waterautofill');
}
