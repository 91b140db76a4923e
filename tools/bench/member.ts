import { createService } from '../../service';
import type { Action } from '../../src/store/types';

/** The actions that the store gets when the sample member signs in and loads everything. */
export async function signInMember(): Promise<Action[]> {
  const service = createService();
  const ac = service.tokenOf('member');
  const get = async (path: string) => {
    const answer = await service.fetch(`http://localhost${path}`, {
      headers: { Authorization: `Bearer ${ac}` },
    });
    if (!answer.ok) throw new Error(`${path} answers ${answer.status}`);
    return answer.json();
  };
  const { Profile } = (await get('/api/get_profile?faqs=true')).data;
  const challenges = await get('/api/challenge/active');
  return [
    { type: 'SetStartupData', data: await get('/api/startupdata') },
    { type: 'LoginSucc', data: { ac, user: await get('/api/user/me') } },
    { type: 'SetSubs', data: { ...Profile, set_game_info: true } },
    { type: 'SET_CURRENT_CHALLENGES', data: Profile.challenges },
    { type: 'Videos', data: await get('/api/posts/home') },
    { type: 'SET_LIVE_CLASSES', data: await get('/api/sessions/') },
    {
      type: 'GET_CHALLENGES',
      data: { challenges: challenges.data, user_subscriptions: challenges.user_subscriptions },
    },
    { type: 'UPDATE_METRICS_VALUES', data: await get('/metric/progress/overview') },
    { type: 'SET_WORKOUTS_FEED', data: { feed: (await get('/api/program/fws')).isolation } },
  ];
}

/** A hundred small actions, as a busy screen sends them. None of them changes the program. */
export const burst = Array.from({ length: 20 }, (_, count): Action[] => [
  { type: 'Busy' },
  { type: 'WaterCup', count },
  { type: 'SET_GAME_INFO', gameInfo: { points: count } },
  { type: 'UPDATE_STEPS_VALUE', data: count },
  { type: 'Refresh' },
]).flat();
