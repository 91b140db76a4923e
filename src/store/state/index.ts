import * as access from './access';
import * as busy from './busy';
import * as challenges from './challenges';
import * as closing from './closing';
import * as config from './config';
import * as continueProcess from './continueProcess';
import * as features from './features';
import * as firstSteps from './firstSteps';
import * as game from './game';
import * as goalTracking from './goalTracking';
import * as gran from './gran';
import * as language from './language';
import * as links from './links';
import * as liveClasses from './liveClasses';
import * as markedMeals from './markedMeals';
import * as matchedProgram from './matchedProgram';
import * as notices from './notices';
import * as nutrition from './nutrition';
import * as program from './program';
import * as programEnd from './programEnd';
import * as programInputs from './programInputs';
import * as prompts from './prompts';
import * as quickWorkouts from './quickWorkouts';
import * as runningWorkout from './runningWorkout';
import * as schedule from './schedule';
import * as screens from './screens';
import * as signIn from './signIn';
import * as today from './today';
import * as tours from './tours';
import * as user from './user';
import * as userType from './userType';
import * as workoutFigures from './workoutFigures';
import * as workoutReminder from './workoutReminder';

/** Everything that can be read from the shared state. Each call reads the store anew. */
export const State = {
  ...access,
  ...busy,
  ...challenges,
  ...closing,
  ...config,
  ...continueProcess,
  ...features,
  ...firstSteps,
  ...game,
  ...goalTracking,
  ...gran,
  ...language,
  ...links,
  ...liveClasses,
  ...markedMeals,
  ...matchedProgram,
  ...notices,
  ...nutrition,
  ...program,
  ...programEnd,
  ...programInputs,
  ...prompts,
  ...quickWorkouts,
  ...runningWorkout,
  ...schedule,
  ...screens,
  ...signIn,
  ...today,
  ...tours,
  ...user,
  ...userType,
  ...workoutFigures,
  ...workoutReminder,
};
