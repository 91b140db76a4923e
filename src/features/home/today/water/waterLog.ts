import { METRIC_IDS } from '../../../../api/metricIds';
import { CUPmL, convertCupsTomL, convertmLToCups } from '../../../../helpers/water';
import { counted, translate } from '../../../../i18n';
import { services } from '../../../../runtime/services';
import { valueOfToday } from '../../../../services/metrics';
import { progressLog } from '../../../../store/actions';
import { root } from '../../../../store/root';
import { State } from '../../../../store/state';

/** What the points engine knows the efforts by. */
const FIRST_WATER = 7;
const CUP = 9;
const DAY_DONE = 3;

/** Whole millilitres, so that parts of a cup add up to the goal. */
export const drunkToday = (): number => Math.round(valueOfToday(METRIC_IDS.WATER_LITERS) * 1000);
export const waterGoal = (): number => Math.round(convertCupsTomL(State.getRequiredWaterCups()));

const award = (id: number) => services.ActionHandler.handleAction({ id, quantity: 1 });

function announceGoal(): void {
  // Read first: the award may lift the user to a level where the next one is worth more.
  const points = services.ActionHandler.getActionPoints(DAY_DONE);
  award(DAY_DONE);
  State.addNotification({
    id: DAY_DONE,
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
  root.dispatch(progressLog(convertmLToCups(ml), 'WaterCup', false, 0, isReached));
  if (before === 0) award(FIRST_WATER);
  // A part of a cup counts as one.
  for (let drunk = 0; drunk < ml; drunk += CUPmL) award(CUP);
  if (isReached) announceGoal();
}

// Each press reads the water of its own moment: the second of two quick ones may have nothing left to do.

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
