import type {
  DayFeedback,
  DayRangeTexts,
  FollowRequest,
  MealItem,
  NutritionPlan,
  NutritionQuestion,
  Position,
  ProfileAnswer,
  Program,
  StartupData,
  Sub,
  SubInfo,
  SubUserInfo,
  SupplementPlan,
  TrainerProfile,
  UpdateConfig,
  UserInfo,
} from '../records';
import { AccountCalls } from './AccountCalls';
import { listOf, recordOf } from './answers';
import { formOf, type StatusAnswer } from './MainCatalogue';

/** The answer to a day that was reported as done. A `workout_streak` of 1 earns points. */
export interface FollowAnswer extends Partial<FollowRequest> {
  workout_streak?: number;
}

export interface WeekMove {
  sub_id?: number;
  program_id?: number;
  feedback?: unknown;
}

export interface CountPeriod extends DayRangeTexts {
  /** 1 counts the days of the program. */
  type: number;
}

export interface RatedMeal {
  recipe_id?: number | string;
  /** Empty until all of a day's meals are eaten. The service doesn't get it: forms send a record as an empty text. */
  gamification?: Partial<Position> & { type?: string; sub_id?: number; program_id?: number };
}

const FEELINGS: Record<string, number> = { happy: 2, good: 1 };

/** Start-up data, the user's program and meals, and what the user changes about them. */
export class ProgramCalls extends AccountCalls {
  StartupData(
    os = 'android',
    app_ver = '',
    app_build = '',
    isHuawei = false,
    now = '',
    cp_ver = '',
    os_ver = '',
  ) {
    const query = { app_ver, app_build, os, os_ver, cp_ver, isHuawei, now };
    return this.call<StartupData>('GET', '/startupdata', { query }, recordOf);
  }

  CodePushConfig(
    ac = '',
    os = 'android',
    app_ver = '',
    app_build = '',
    isHuawei = false,
    env = 'Production',
  ) {
    const query = { ac, app_ver, app_build, os, isHuawei, env };
    return this.call<UpdateConfig>('GET', '/cp_config', { query }, recordOf);
  }

  CheckCountry() {
    return this.call<{ country?: string }>('GET', '/country');
  }

  GetProfile(date: string, faqs = true) {
    return this.call(
      'GET',
      '/get_profile',
      { query: { date, faqs } },
      (answer: { data: { Profile: ProfileAnswer } }) => recordOf(answer.data.Profile),
    );
  }

  /** Only the workout part of the current program. */
  WorkoutProgram() {
    return this.call<Sub>('GET', '/workout_program', {}, recordOf);
  }

  NutProgram() {
    return this.call<NutritionPlan>('GET', '/nut_program', {}, recordOf);
  }

  NutProgramNextWeek() {
    return this.call<NutritionPlan>('GET', '/nut_program_nw', {}, recordOf);
  }

  /** Has the server build a new meal plan, and resolves with it. */
  NutProgramRefresh() {
    return this.call<NutritionPlan>('GET', '/nut_program_refresh', {}, recordOf);
  }

  ClearNutCache() {
    return this.call<StatusAnswer>('GET', '/nut_program_clear');
  }

  SupplProgram() {
    return this.call<SupplementPlan>('GET', '/suppl_program', {}, recordOf);
  }

  Profile() {
    return this.call<SubInfo>('GET', '/sub/profile', {}, recordOf);
  }

  GetNutrQuestions() {
    return this.call<NutritionQuestion[]>('GET', '/elementv2/nutScript', {}, listOf);
  }

  GetNutrSamples() {
    return this.call<MealItem[]>('GET', '/elementv2/nutSample', {}, listOf);
  }

  /** Reports a day as done. */
  SubFollow(
    sub_id: number | null,
    program_id: number | undefined,
    day: number,
    week: number,
    type = 1,
    feedback: DayFeedback | null = null,
    workout_time?: number,
  ) {
    const json: FollowRequest = { sub_id, program_id, day, week, type, feedback, day_type: 1, workout_time };
    return this.report<FollowAnswer>('/sub/follow', { json });
  }

  moveToNextWeek(move: WeekMove) {
    return this.call<StatusAnswer>('POST', '/sub/moveweek', { json: move });
  }

  SubUpdateInfo(sub_id: number | undefined, info: SubUserInfo) {
    return this.call<StatusAnswer>('PUT', '/sub/info', { json: { sub_id, info } });
  }

  /** Resolves with the program that the server has built from these settings. */
  SubMatchAndChange(info: UserInfo) {
    return this.call<Program>('POST', '/sub/match_and_change', { json: { info } }, recordOf);
  }

  /** `from` and `to` are the ids of dishes, see `MealElement`. */
  SwapAlternativeMealWithCurrent(from: number | string, to: number | string) {
    return this.call<StatusAnswer>('PUT', '/sub/replace_element', { json: { from, to } }, recordOf);
  }

  FollowCount(period: CountPeriod) {
    return this.call<{ count?: number }>('POST', '/sub/followCount', { json: period });
  }

  Trainers(answers: object) {
    return this.call<TrainerProfile[]>('POST', '/program/trainers', { form: formOf(answers) }, listOf);
  }

  ProgramMatch(payload: UserInfo) {
    return this.call<Program>('POST', '/program/match', { json: { payload } }, recordOf);
  }

  MealFeedback(feeling: string, meal: RatedMeal) {
    const recipe = String(meal.recipe_id || 0);
    const form = formOf({
      feedback_value: FEELINGS[feeling] ?? 0,
      // A replaced meal has an id such as "123-2", of which the service gets the first number.
      element_id: recipe.includes('-') ? Number.parseInt(recipe, 10) : recipe,
      info: meal.gamification,
    });
    return this.report<{ meal_streak?: number }>('/feedback', { form });
  }
}
