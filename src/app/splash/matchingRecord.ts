import type { UserInfo } from '../../api/records';

/** What a program is matched by, for a user whose questionnaire was never finished. */
export const matchingRecord = (info: UserInfo): UserInfo => ({
  gender: info.gender || 'male',
  target: info.target || 'muscle',
  focus: info.focus || 'all',
  weight_target: info.weight_target || 'slow_loss',
  goal: info.goal || ['Losing Fat'],
  place: info.place || 'home',
});
