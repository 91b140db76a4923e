import { ACTION_IDS } from '../../../api/actionIds';
import { Dict, dynamicKey, translate } from '../../../i18n';
import { dayOf } from '../../../platform/dates';
import { State } from '../../../store/state';
import {
  countVariants,
  type HighlightMetric,
  type HighlightResult,
  type MessageKind,
  pictureOf,
} from './messagePictures';

export interface SmartMessage {
  /** The picture's number in `IMAGES.smartMessages`. */
  icon?: string;
  message: string;
}

const DAY_VARIANTS = 14;
const TROPHY = '7';

const messageOf = (kind: MessageKind, variant: number): SmartMessage => ({
  icon: pictureOf(kind, variant, State.getUserGender()),
  message: translate(dynamicKey(`smartmessages.${kind}.${variant}`), true),
});

/** A random variant of the kind. For the same `memory` it stays the same all day. */
function drawnToday(kind: MessageKind, memory: string): SmartMessage {
  const drawn = Dict.getSmartMsgTypeIndex(memory);
  const variant = drawn === -1 ? Dict.getRandomInt(countVariants(kind)) : drawn;
  Dict.setSmartMsgTypeIndex(memory, variant);
  return messageOf(kind, variant);
}

export const getRestSmartMessage = (): SmartMessage => drawnToday('restday', 'rest-msg');

/** The day's message. It depends on what the user has done today. */
export function getGlobalSmartMessage(): SmartMessage {
  const { points, actions_per_day } = State.getGameInfo();
  // Only 0 points mean a new user: if the record is missing, `points` is undefined.
  if (points === 0) return messageOf('newnoactions', 0);
  if (State.isProgramOver())
    return { icon: TROPHY, message: translate('workout.program.finished.title', true) };
  if (State.isTodayRest()) return getRestSmartMessage();
  const days = actions_per_day ?? {};
  const today = days[dayOf()];
  const variant = Object.keys(days).length % DAY_VARIANTS;
  if (!today) return messageOf('todaynoactions', variant);
  return messageOf(today[ACTION_IDS.ALL_DAY_ACTIONS] > 0 ? 'fulldayactions' : 'todaywithactions', variant);
}

/** The message about how a metric has changed since the period before. */
export const getHighlightSmartMessage = (
  metric: HighlightMetric,
  hasPrevious = false,
  result: HighlightResult = 'positive',
): SmartMessage => drawnToday(`compare.${result}.${metric}`, `${metric}-${hasPrevious}-${result}`);
