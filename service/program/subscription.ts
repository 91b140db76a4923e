/*
 * Assembles the profile of an account: payment state, game, challenges and one subscription. The
 * subscription grows in two steps, first the workout record that a route also sends by itself,
 * then the program's description, tips, meals and supplements on top. Membership decides the
 * payment fields and the length of the range.
 */
import type { ProfileAnswer, Sub, SubInfo } from '../../src/api/records';
import type { Account } from '../accounts/account';
import { createMealPlan } from '../meals/plan';
import { createSupplements } from '../meals/supplements';
import { type Language, say } from '../words';
import { positionOf } from './position';
import { createProgram } from './program';
import { createWorkouts, weeksOf } from './schedule';

/** The payment method by which the app recognizes "lite" members. */
const LITE_PAYMENT = 13;

/**
 * Free members get no `payment_method_id` key at all, lite ones get 13, and other paying members
 * get 1.
 */
const createSubInfo = ({ membership }: Account): SubInfo => ({
  status: membership === 'free' ? 0 : 1,
  info: {
    isPaid: membership !== 'free',
    isGift: false,
    ...(membership !== 'free' && { payment_method_id: membership === 'lite' ? LITE_PAYMENT : 1 }),
  },
});

const TIPS = ['Home', 'Workouts', 'Meals', 'InsideMeal'];

/**
 * Gives each place the same tip, keyed by the name of the place.
 */
const createTips = (language: Language): Sub['faqs'] =>
  Object.fromEntries(
    TIPS.map((place) => [
      place,
      {
        msg: say(
          [
            'Drink a glass of water before you start.',
            'كوباية مية قبل التمرين بتفرق.',
            'كوب ماء قبل التمرين يفيدك.',
          ],
          language,
        ),
        msgAR: 'كوب ماء قبل التمرين يفيدك.',
      },
    ]),
  );

/** The answer of `/api/workout_program`. `createSub` adds the rest of the record. */
export function createWorkoutRecord(account: Account, language: Language) {
  // A free membership has a range of 0 days, although the workouts are still built for the whole
  // program. Otherwise it is 84 days, or 7 in the intro week.
  const { program, membership } = account;
  return {
    id: program.subId,
    program_id: program.programId,
    type: membership === 'free' ? 'Free' : 'Premium',
    range: { days: membership === 'free' ? 0 : weeksOf(account) * 7, follow: positionOf(account) },
    workout: createWorkouts(account, language),
    user_info: program.userInfo,
  } satisfies Sub;
}

const createSub = (account: Account, language: Language): Sub => {
  // Built once and reused, so that `days` agrees with `range.days`. A user who hasn't tracked
  // anything still counts as having one active day.
  const record = createWorkoutRecord(account, language);
  return {
    ...record,
    status: 'Active',
    days: record.range.days,
    program: createProgram(account.program.programId, account.user.info, language),
    exp: { level: 1, percent: 0 },
    active_days: Math.max(record.user_info.track.length, 1),
    cuicom: true,
    graph: {},
    progress: { today: [] },
    faqs: createTips(language),
    nutration: createMealPlan(account, language),
    supplement: createSupplements(account, language),
  };
};

export const createProfile = (account: Account, language: Language): ProfileAnswer => ({
  subinfo: createSubInfo(account),
  gameinfo: account.game,
  challenges: account.program.challenges,
  subs: [createSub(account, language)],
});
