import type { NavigationContainerRef, NavigationProp } from '@react-navigation/native';
import type { FastWorkout } from '../api/records';
import type { DoneDay } from '../store/doneDays';
import type { DynamicContent } from '../store/types';
import type { Routes } from './routes';

/**
 * Values that live as long as the process and belong to no saved record. What a restart must bring back
 * belongs into the store.
 */
export interface RuntimeValues {
  anonymousId?: string;
  /** What the analytics kit calls this installation. */
  appInstanceId?: string;
  /** The loyalty service's referral code, as soon as it is known. */
  GBReferral?: string;
  /** Copies that outlive the user's record while an account is being deleted. */
  userGender?: string;
  selectedLanguage?: number;
  /** The first program record of the last full program load. */
  currentSubId?: number;
  /** The seconds of the running workout's stopwatch. */
  workoutTime: number;
  /** How many exercises the user has reached by going on in the player; 0 or nothing while he trains from the list. */
  numberOfWorkouts?: number;
  /** The day whose workout was ended last, until its user is rewarded: what this run of the app has begun, it also ends. */
  endingDay?: DoneDay;
  /** The variant of each kind of smart message that a day shows, under the kind, "-" and the day. */
  smartMessagesIndex: Record<string, number>;
  /** The quick workout that was opened last. */
  currentFastWorkout?: FastWorkout;
  /** Where it was opened: from "checklist" its end marks today's task done and leads back to the home. */
  lastScreen?: string;
  /** A class was watched: the next visit of the classes asks how it was. */
  shouldShowClassFeedback?: boolean;
  /** The key of the class that was watched last. */
  classFeedbackId?: string;
  /** The days that the calendar strip shows; their entries are marked in place. */
  workoutCalenderDays?: CalendarDay[];
  /** The meals have changed: the home's next meal is looked up anew at its next visit. */
  updateMealTask?: boolean;
  /** The content to open that the home tab takes. */
  dynamicContent?: DynamicContent;
  /** The settings that the user comes back from with a new program: the next home shows that it loads. */
  comingFrom?: 'WorkoutSettings' | 'NutSettings';
  /** The navigation container's handle, from the moment it is ready. */
  navigationRef?: NavigationContainerRef<Routes>;
  /** The splash screen's own navigation: what moves the app when no screen does. */
  appNavigation?: NavigationProp<Routes>;
  /** The name of the route on top. */
  currentScreen?: string;
  appIsInForeground: boolean;
  /** Whether the last connection to the health store worked; the store keeps whether one ever did. */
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
  /** Marks of the program record: what the strip draws. */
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
