import type { UserInfo } from '../../../api/records';
import { ExperimentFlags } from '../../../store/ExperimentFlags';
import { State } from '../../../store/state';

/** What a trainer and a program are matched by. */
export interface QuizAnswers {
  gender: string;
  target: string;
  focus: string;
  weight_target: string;
  goal: string[];
  place: string;
}

export const NO_ANSWERS: QuizAnswers = {
  gender: '',
  target: 'muscle',
  focus: 'all',
  weight_target: 'slow_loss',
  goal: [],
  place: 'home',
};

/** The number of first steps that the home tab offers new users. */
const FIRST_STEPS = 5;

/** The first content of a user's profile. */
export const firstInfo = (answers: QuizAnswers): UserInfo => ({
  ...answers,
  checkListIntro: true,
  seenAutoRestAnnounce: true,
  showWorkoutDayMoved: true,
  lang: State.getAppLang() || 'eg',
  time_offset: new Date().getTimezoneOffset(),
  ...(!State.IsLoggedIn() &&
    ExperimentFlags.onBoardingList() && { boarding_list: [], boarding_steps: FIRST_STEPS }),
});
