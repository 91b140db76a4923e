import type { UserInfo } from '../../api/records';

/** The answers by which a program is chosen, with defaults for a user who hasn't finished the questionnaire. */
export const matchingRecord = (info: UserInfo): UserInfo => ({
  gender: info.gender || 'male',
  target: info.target || 'muscle',
  focus: info.focus || 'all',
  weight_target: info.weight_target || 'slow_loss',
  goal: info.goal || ['Losing Fat'],
  place: info.place || 'home',
});
