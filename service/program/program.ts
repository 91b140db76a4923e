import type { Program, UserInfo } from '../../src/api/records';
import { PROGRAMS } from '../accounts/account';
import { type Language, say, type Words } from '../words';
import { createJourney, createOverview } from './overview';
import { createTrainers } from './trainers';

/** Training days a week for users who haven't been asked yet. */
export const DEFAULT_DAYS = 4;

const GOALS = ['Losing Fat', 'Build Muscle', 'Performance'];
const MINUTES: Record<string, number> = { short: 30, medium: 50, long: 75 };

/** Returns a program's id. The same answers always lead to the same program, other ones to another. */
export function matchProgram({ goal, place, days = DEFAULT_DAYS }: UserInfo): number {
  return PROGRAMS.normal + placeOfGoal(goal) * 20 + (place === 'gym' ? 10 : 0) + ((days + 3) % 7);
}

const NAMES: readonly Words[] = [
  ['Lean start', 'بداية رشيقة'],
  ['Strong start', 'بداية قوية'],
  ['Fit start', 'بداية للياقة أعلى'],
];

const placeOfGoal = (goal: UserInfo['goal']) => Math.max(GOALS.indexOf([goal].flat()[0] ?? ''), 0);
const nameOf = (goal: UserInfo['goal']) => NAMES[placeOfGoal(goal)];

/** The description of a program, which both the match and the subscription contain. */
export function createProgram(id: number, info: UserInfo, language: Language): Program {
  const trainers = createTrainers(language);
  const { days = DEFAULT_DAYS, duration = 'medium', goal = GOALS[0], tools = ['No Equipment'] } = info;
  const orientation = id === PROGRAMS.orientation;
  return {
    id,
    type: 1,
    name: say(orientation ? ['Starter week', 'أسبوع البداية'] : nameOf(goal), language),
    desc: say(
      orientation
        ? ['Get to know your body', 'نتعرف على جسمك']
        : ['Twelve weeks to your goal', 'اتناشر أسبوع لهدفك', 'اثنا عشر أسبوعًا لهدفك'],
      language,
    ),
    info: {
      days,
      duration: typeof duration === 'number' ? duration : (MINUTES[duration] ?? MINUTES.medium),
      goals: [goal].flat(),
      tools,
      type: orientation ? 'orientation' : 'normal',
    },
    trainer: trainers.find((trainer) => trainer.id === info.fav_trainer) ?? trainers[0],
    overview: createOverview(language),
    journey: createJourney(language),
  };
}
