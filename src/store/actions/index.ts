import * as account from './account';
import * as appLanguage from './appLanguage';
import * as challengeStore from './challengeStore';
import * as challenges from './challenges';
import * as community from './community';
import * as dayReport from './dayReport';
import * as goalTracking from './goalTracking';
import * as invitations from './invitations';
import * as liveClasses from './liveClasses';
import * as liveClassReminders from './liveClassReminders';
import * as matching from './matching';
import * as meals from './meals';
import * as mobileSignIn from './mobileSignIn';
import * as notices from './notices';
import * as nutritionQuestions from './nutritionQuestions';
import * as password from './password';
import * as programEdits from './programEdits';
import * as programLoad from './programLoad';
import * as programParts from './programParts';
import * as progressPhotos from './progressPhotos';
import * as quickWorkouts from './quickWorkouts';
import * as randomWorkout from './randomWorkout';
import * as registration from './registration';
import * as reminderSettings from './reminderSettings';
import * as repeats from './repeats';
import * as serverEvents from './serverEvents';
import * as setters from './setters';
import * as signIn from './signIn';
import * as startupData from './startupData';
import * as userInfo from './userInfo';
import * as userRefresh from './userRefresh';
import * as userReport from './userReport';

/** Every creator of the app: what screens do to the store and ask of the service goes through here. */
export const Actions = {
  ...account,
  ...appLanguage,
  ...challenges,
  ...challengeStore,
  ...community,
  ...dayReport,
  ...goalTracking,
  ...invitations,
  ...liveClasses,
  ...liveClassReminders,
  ...matching,
  ...meals,
  ...mobileSignIn,
  ...notices,
  ...nutritionQuestions,
  ...password,
  ...programEdits,
  ...programLoad,
  ...programParts,
  ...progressPhotos,
  ...quickWorkouts,
  ...randomWorkout,
  ...registration,
  ...repeats,
  ...serverEvents,
  ...reminderSettings,
  ...setters,
  ...signIn,
  ...startupData,
  ...userInfo,
  ...userRefresh,
  ...userReport,
};

export * from './account';
export * from './appLanguage';
export * from './challengeStore';
export * from './challenges';
export * from './community';
export * from './dayReport';
export * from './goalTracking';
export * from './invitations';
export * from './liveClasses';
export * from './liveClassReminders';
export * from './matching';
export * from './meals';
export * from './mobileSignIn';
export * from './notices';
export * from './nutritionQuestions';
export * from './password';
export * from './programEdits';
export * from './programLoad';
export * from './programParts';
export * from './progressPhotos';
export * from './quickWorkouts';
export * from './randomWorkout';
export * from './registration';
export * from './reminderSettings';
export * from './repeats';
export * from './serverEvents';
export * from './setters';
export * from './signIn';
export * from './startupData';
export * from './userInfo';
export * from './userRefresh';
export * from './userReport';
