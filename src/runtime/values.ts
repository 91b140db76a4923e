import type { NavigationContainerRef, NavigationProp } from '@react-navigation/native';
import type { FastWorkout } from '../api/records';
import type { DoneDay } from '../store/doneDays';
import type { DynamicContent, WorkoutDetails } from '../store/types';
import type { Routes } from './routes';

/** Values that are lost when the app ends. What has to be there after a restart belongs in the store. */
export interface RuntimeValues {
  anonymousId?: string;
  /** The id that the analytics kit has given this installation. */
  appInstanceId?: string;
  /** The loyalty service's referral code, as soon as it is known. */
  GBReferral?: string;
  /**
   * This and `selectedLanguage` are copies for the time when an account is being deleted and the user's record is gone.
   */
  userGender?: string;
  selectedLanguage?: number;
  /** The id of the first program in the last full load. */
  currentSubId?: number;
  /** The seconds of the running workout's stopwatch. */
  workoutTime: number;
  /** How many exercises the user has reached in the player; 0 or undefined while training from the list. */
  numberOfWorkouts?: number;
  /**
   * The day whose workout was ended last in this run of the app, as long as the screens deal with it. They record and
   * reward it; `settleDoneDays` does so with all other days.
   */
  endingDay?: DoneDay;
  /** The workout that the user was asked to resume in this run of the app and has put off. */
  laterWorkout?: WorkoutDetails;
  /** The variant of each smart message that is shown on a day. The keys are "type-YYYY-MM-DD". */
  smartMessagesIndex: Record<string, number>;
  /** The quick workout that was opened last. */
  currentFastWorkout?: FastWorkout;
  /**
   * Where the quick workout was opened. From "checklist", its end marks today's task as done and leads back to the home
   * tab.
   */
  lastScreen?: string;
  /** Set after a class was watched: the next visit of the classes asks for a rating. */
  shouldShowClassFeedback?: boolean;
  /** The key of the class that was watched last. */
  classFeedbackId?: string;
  /** The days of the calendar strip. `getWorkoutCalenderDays` adds its marks to these records. */
  workoutCalenderDays?: CalendarDay[];
  /** Set when the meals have changed: the home tab then looks up the next meal again. */
  updateMealTask?: boolean;
  /** Content that the home tab is to open. */
  dynamicContent?: DynamicContent;
  /** The settings from which the user returns with a new program. The home tab then shows that it is loading. */
  comingFrom?: 'WorkoutSettings' | 'NutSettings';
  /** The navigation container's handle, from the moment it is ready. */
  navigationRef?: NavigationContainerRef<Routes>;
  /** The splash screen's navigation, for changes of screen that no other screen starts. */
  appNavigation?: NavigationProp<Routes>;
  currentScreen?: string;
  appIsInForeground: boolean;
  /**
   * Whether the last connection to the health store worked. The flag of the same name in the store tells whether one
   * ever did.
   */
  isStepsPermitted?: boolean;
  /** Today's steps when they were last counted. */
  lastStepsReadValue: number;
  /** When the running session began, in milliseconds since 1970. */
  trivona_session_id?: number;
  /** How long the splash waits for the update check, in milliseconds. */
  cpWaitTime?: number;
  attributionSdkInitiated: boolean;
  attributionEvents: { name: string; value: unknown }[];
}

export interface StopWatchTime {
  mins: number;
  secs: number;
  totalTime: number;
}

export interface CalendarDay {
  day: number;
  week: number;
  date: string;
  /** This and the following fields are set from the program when the strip is drawn. */
  sub_id?: number;
  finished?: boolean;
  rest?: boolean;
  isInCurrentWeek?: boolean;
  workout?: string;
}

export const initialRuntimeValues = (): RuntimeValues => ({
  workoutTime: 0,
  smartMessagesIndex: {},
  appIsInForeground: false,
  lastStepsReadValue: 0,
  attributionSdkInitiated: false,
  attributionEvents: [],
});

export const runtime: RuntimeValues = initialRuntimeValues();
