import { resetStore } from '../testing';
import type { Deferred, SliceName } from '../types';
import {
  addToCart,
  addToCart_nextWeek,
  appStartupNativePopupsDone,
  appTourSkipping,
  currentWorkoutDetails,
  error,
  facebookBannerStatus,
  hideAudioOrangeDot,
  hideQuoteSection,
  hideRedDot,
  hideWorkoutOrangeDot,
  loadedSubs,
  newUserLogin,
  notficationSetsOnce,
  nutrationTourDone,
  openWelcomeMessage,
  orientationWeekEnd,
  profileTourDone,
  resetCalendarAndNut,
  resetDynamicContent,
  resetSingleStateValue,
  resetStateValue,
  resetSubMatchAndChangeStatus,
  seenIndicator,
  setAlreadySelectedLang,
  setAppLastActive,
  setClassesAnnouncementPopupSeen,
  setInfo,
  setIsAudioCoachEnabled,
  setIsFromSelectAppLang,
  setIsWhatsNewShown,
  setLastFollowDate,
  setLastSelectedDay,
  setOpeniLink,
  setShowNewWorkoutModesModal,
  setShowNewWorkoutModesTooltip,
  setVerticalWorkoutGuide,
  setVideoSeen,
  setWaterCups,
  showStarterWeekToolTip,
  updateShadowNutration,
  updateSubLocal,
  userStartedWorkout,
  workoutElementTourDone,
  workoutTourDone,
} from '.';

const day = { day: 3, week: 2 };
const meal = { id: 1, day: 3, week: 2 };
const plan = [{ day: 1, week: 1 }];

/** The name of a field, an action that changes it, and the value that it has afterwards. */
const cases: [string, Deferred | { type: string }, unknown][] = [
  ['workoutTourDone', workoutTourDone(true), true],
  ['isNutritionTourDone', nutrationTourDone(true), true],
  ['profileTourDone', profileTourDone(true), true],
  ['workoutElementTourDone', workoutElementTourDone(true), true],
  ['appTourSkipping', appTourSkipping(2), 2],
  ['verticalWorkoutGuideStatus', setVerticalWorkoutGuide(true), true],
  ['showStarterWeekToolTip', showStarterWeekToolTip(true), true],
  ['showNewWorkoutModesTooltip', setShowNewWorkoutModesTooltip(), false],
  ['showNewWorkoutModesModal', setShowNewWorkoutModesModal(), false],
  ['hideRedDot', hideRedDot(), true],
  ['hideWorkoutOrangeDot', hideWorkoutOrangeDot(), true],
  ['hideAudioOrangeDot', hideAudioOrangeDot(), true],
  ['hideQuoteSection', hideQuoteSection(true), true],
  ['facebookBannerStatus', facebookBannerStatus('confirmed'), 'confirmed'],
  ['welcomeMessage', openWelcomeMessage(), false],
  ['isWhatsNewShown', setIsWhatsNewShown(), true],
  ['appStartupNativePopupsDone', appStartupNativePopupsDone(true), true],
  ['notificationSetsOnce', notficationSetsOnce(), true],
  ['seenVideos', setVideoSeen(4), [4]],
  ['orientationWeekEnd', orientationWeekEnd(true), true],
  ['alreadySelectedLanguage', setAlreadySelectedLang(true), true],
  ['fromSelectAppLang', setIsFromSelectAppLang(true), true],
  ['isAudioCoachEnabled', setIsAudioCoachEnabled(true), true],
  ['appLastActive', setAppLastActive('2026-03-01'), '2026-03-01'],
  ['newUserLogin', newUserLogin(true), true],
  ['user', setInfo({ name: 'Sara' }), { info: { name: 'Sara' } }],
  ['dynamicContent', resetDynamicContent(), {}],
  ['lastFollowDate', setLastFollowDate('2026-03-01'), '2026-03-01'],
  ['userStartedWorkout', userStartedWorkout('2026-03-01'), '2026-03-01'],
  ['workoutDetails', currentWorkoutDetails({ index: 4, currentDay: 2 }), { index: 4, currentDay: 2 }],
  ['subMatchAndChangeStatus', resetSubMatchAndChangeStatus(), false],
  ['count', setWaterCups(3), 3],
  ['shadowNutration', updateShadowNutration(plan), plan],
  ['cartItems', addToCart(['rice']), ['rice']],
  ['cartItemsNextWeek', addToCart_nextWeek(['rice']), ['rice']],
  ['didSeeClassesAnnouncment', setClassesAnnouncementPopupSeen(true), true],
  ['didOpeniLink', setOpeniLink(true), true],
  ['error', error('No'), 'No'],
  ['error', resetSingleStateValue('error', ''), ''],
  ['subsState.loadedSub', loadedSubs(true), true],
  ['subsState.subs', updateSubLocal([1]), [{ id: 7, graph: [1] }]],
];

test.each(cases)('%s', (field, action, expected) => {
  const subs = [{ id: 7 }] as never;
  const store = resetStore({
    appState: { error: 'before', subMatchAndChangeStatus: true },
    subsState: { subs },
  });
  store.dispatch(action as Deferred);
  const [slice, name] = field.includes('.') ? field.split('.') : ['appState', field];
  const record = store.getState()[slice as SliceName] as unknown as Record<string, unknown>;
  expect(record[name]).toEqual(expected);
});

test('a rest after the day empties the ended days, a date keeps them', () => {
  const ended = { ...day, date: '2026-03-01' };
  const store = resetStore({ appState: { endedDays: [ended] } });
  store.dispatch(setLastFollowDate('2026-03-02'));
  expect(store.getState().appState.endedDays).toEqual([ended]);
  store.dispatch(setLastFollowDate('REST_CASE'));
  expect(store.getState().appState.endedDays).toEqual([]);
});

test('a new day clears calendar and meals', () => {
  const store = resetStore({ appState: { lastFollowDate: '2026-03-01', markedMeals: [meal] } });
  store.dispatch(resetCalendarAndNut());
  expect(store.getState().appState).toMatchObject({ lastFollowDate: null, markedMeals: [] });
});

test('an indicator counts as seen once; the selected day knows its program', () => {
  const store = resetStore({ subsState: { subs: [{ id: 7, program_id: 203 }] } });
  store.dispatch(seenIndicator('workoutKnowMore'));
  store.dispatch(seenIndicator('workoutKnowMore'));
  store.dispatch(setLastSelectedDay({ ...day }));
  expect(store.getState().appState).toMatchObject({
    seenIndicators: ['workoutKnowMore'],
    lastSelectedDay: { ...day, sub_id: 7 },
  });
});

test('a value written in place tells no screen', () => {
  const store = resetStore();
  store.dispatch(resetStateValue('startWorkoutSwap', '', 'subs'));
  expect(store.getState().subsState.startWorkoutSwap).toBe('');
  expect(store.actions).toEqual([]);
});
