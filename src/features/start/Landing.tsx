/*
 * Shows today's workout and meals from the store, or `NoProgram` if there are none, and refreshes
 * the program from the server. `load` runs once on mounting, and again on pulling down or on
 * retrying. Its result lands in `isLoaded`, while the program itself arrives through the store:
 * the component subscribes to the subscriptions and reads the day anew on each render. So a stored
 * program is visible at once and stays visible when a refresh fails. `useSetUp` may lead the user
 * away to the quiz.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { FontFamilies, fillIn, translate } from '../../i18n';
import { openAppNotificationSettings } from '../../platform/systemSettings';
import { services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { signOutLocally } from '../../services/signOutLocally';
import { store } from '../../store';
import { flashDeactive, loadSubs } from '../../store/actions';
import { State } from '../../store/state';
import type { RootState } from '../../store/types';
import {
  COLORS,
  Responsive,
  TrivonaImage,
  TrivonaRefreshControl,
  TrivonaScrollView,
  TrivonaText,
  TrivonaTouchableOpacity,
  TrivonaView,
} from '../../ui';
import { EnableNotificationsModal, NotificationCenterBtn, ServerPopup } from '../notices';
import { Support } from '../support';
import { NoProgram } from './NoProgram';
import { readToday, type TodayMeal } from './today';
import { useSetUp } from './useSetUp';

const { rf, rh, rw } = Responsive;

/**
 * `as const` keeps "hidden" a literal type; as a plain string it wouldn't fit the style types
 * where the card is spread into others.
 */
const card = { borderRadius: 16, backgroundColor: COLORS.primary.white, overflow: 'hidden' } as const;

/**
 * Where `card` is spread, it comes first, so that a style's own values win: `offline` replaces the
 * white background with yellow.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.gray.g50 },
  content: { padding: rw(20), gap: rh(12) },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: rw(16) },
  links: { flexDirection: 'row', justifyContent: 'center' },
  hello: { flex: 1, fontFamily: FontFamilies.CairoBold, fontSize: rf(22), color: COLORS.text.t900 },
  signOut: { padding: 8 },
  signOutText: { fontSize: rf(14) },
  section: {
    marginTop: rh(8),
    fontFamily: FontFamilies.CairoBold,
    fontSize: rf(17),
    color: COLORS.text.t700,
  },
  offline: {
    ...card,
    padding: rw(12),
    fontFamily: FontFamilies.CairoSemiBold,
    fontSize: rf(14),
    color: COLORS.yellow.y800,
    backgroundColor: COLORS.yellow.y50,
  },
  workout: card,
  workoutPicture: { width: '100%', aspectRatio: 8 / 5, backgroundColor: COLORS.gray.g200 },
  workoutText: { padding: rw(16) },
  workoutTitle: { fontFamily: FontFamilies.CairoBold, fontSize: rf(20), color: COLORS.text.t900 },
  note: { fontFamily: FontFamilies.CairoRegular, fontSize: rf(14), color: COLORS.text.t500 },
  meal: { ...card, flexDirection: 'row', alignItems: 'center', gap: rw(12), padding: rw(12) },
  mealPicture: { width: 56, height: 56, borderRadius: 12, backgroundColor: COLORS.gray.g100 },
  mealText: { flex: 1 },
  mealName: { fontFamily: FontFamilies.CairoSemiBold, fontSize: rf(16), color: COLORS.text.t900 },
  account: { marginTop: rh(12) },
});

/**
 * One row for a meal. The picture may be undefined; the grey background of its style then holds
 * the place.
 */
const Meal = ({ kind, name, picture }: TodayMeal) => (
  <TrivonaView style={styles.meal}>
    <TrivonaImage source={{ uri: picture }} style={styles.mealPicture} />
    <TrivonaView style={styles.mealText}>
      <TrivonaText style={styles.note}>{kind}</TrivonaText>
      <TrivonaText style={styles.mealName}>{name}</TrivonaText>
    </TrivonaView>
  </TrivonaView>
);

const HelpLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TrivonaTouchableOpacity
    buttonType="link"
    buttonEffect="default"
    buttonText={text}
    textStyle={styles.signOutText}
    onPress={onPress}
  />
);

/** To be replaced by the home tab: today's workout and meals, straight from the stored program. */
export function Landing() {
  // The tabs' navigation, as this screen sits inside them. Routes beside the tabs, such as Intro,
  // are reset through its parent.
  const navigation = useNavigation();
  const isConnected = useSelector(({ network }: RootState) => network.isConnected);
  // The value isn't used: the subscription renders the screen again when the subscriptions change.
  // `readToday` reads through `State`, which is not a hook, so without this line a freshly loaded
  // program wouldn't appear by itself.
  useSelector(({ subsState }: RootState) => subsState);
  // The name of the popup to show. An empty string means none, see `closePopup`.
  const popup = useSelector(({ appState }: RootState) => appState.currentPopup);
  /** Undefined while it loads. */
  const [isLoaded, setLoaded] = useState<boolean>();
  // Read on every render and not memoised, so it follows the store; undefined without a workout
  // for today.
  const today = readToday();
  // A guest who hasn't told a name is called "Guest".
  const name = State.getUserName().replace(/^Guest$/, '');
  useSetUp(navigation);

  // Starts by setting the state back to "loading", so a retry shows the spinner again in place of
  // the failure. The empty dependency list keeps the function the same across renders, which the
  // effect below relies on.
  const load = useCallback(async () => {
    setLoaded(undefined);
    // The source is "home" unless `comingFrom` is set, in which case it is left empty. The value
    // must be read before the next line clears it.
    const source = runtime.comingFrom ? '' : 'home';
    // Counts for one load only: the first load after coming from elsewhere sends '', and a later
    // pull to refresh sends "home".
    runtime.comingFrom = undefined;
    setLoaded(await store.dispatch(loadSubs(true, false, source)));
  }, []);
  // Runs once on mounting, since `load` never changes. `void` keeps the promise from being
  // returned, as React would take a returned value for the clean-up function.
  useEffect(() => void load(), [load]);

  // Any name other than "EnableNotifications" hides the modal below; the empty one clears the
  // popup in the store.
  const closePopup = () => void store.dispatch({ type: 'CURRENT_POPUP', data: '' });
  // The popup is closed before the settings open, so it isn't still there when the user comes back
  // to the app.
  const enableNotifications = () => {
    closePopup();
    void openAppNotificationSettings();
  };

  // Leaves for Intro only after the local sign-out has succeeded. If it fails, the error is logged
  // and the user stays here. The reset goes to the parent, because Intro is a route of the
  // navigator around the tabs, and it makes Intro the only route, so there is no way back to this
  // screen.
  const signOut = () =>
    signOutLocally().then(
      () =>
        navigation.getParent()?.reset({ index: 0, routes: [{ name: 'Intro', params: { logout: true } }] }),
      services.SentryManager.logError,
    );

  // The refresh spinner turns only while a program is visible; without one, `NoProgram` shows its
  // own, and two would turn at once. The offline note also needs a program, as it speaks of what
  // is shown. The greeting is trimmed because an empty name would leave a space at its end.
  return (
    <TrivonaScrollView
      style={styles.screen}
      contentContainerStyle={styles.content}
      refreshControl={
        <TrivonaRefreshControl refreshing={isLoaded === undefined && Boolean(today)} onRefresh={load} />
      }
    >
      <TrivonaView style={styles.top}>
        <TrivonaText accessibilityRole="header" style={styles.hello}>
          {fillIn(translate('start.hello'), '###', name).trim()}
        </TrivonaText>
        <NotificationCenterBtn navigation={navigation} />
        <Support />
        <TrivonaTouchableOpacity
          buttonType="link"
          buttonEffect="blacked"
          buttonText={translate('start.signOut')}
          style={styles.signOut}
          textStyle={styles.signOutText}
          onPress={signOut}
        />
      </TrivonaView>
      {!isConnected && today && (
        <TrivonaText style={styles.offline}>{translate('start.offline')}</TrivonaText>
      )}
      {today ? (
        <>
          <TrivonaText accessibilityRole="header" style={styles.section}>
            {translate('start.workout')}
          </TrivonaText>
          <TrivonaView style={styles.workout}>
            <TrivonaImage source={{ uri: today.picture }} style={styles.workoutPicture} />
            <TrivonaView style={styles.workoutText}>
              <TrivonaText testID="todayWorkout" style={styles.workoutTitle}>
                {today.title}
              </TrivonaText>
              <TrivonaText style={styles.note}>
                {fillIn(fillIn(translate('start.week'), '###', today.week), '***', today.day)}
              </TrivonaText>
            </TrivonaView>
          </TrivonaView>
          <TrivonaText accessibilityRole="header" style={styles.section}>
            {translate('start.meals')}
          </TrivonaText>
          {today.meals.map((meal) => (
            <Meal key={meal.id} {...meal} />
          ))}
        </>
      ) : (
        <NoProgram isLoaded={isLoaded} onRetry={load} />
      )}
      {State.isUserGuest() && (
        <TrivonaTouchableOpacity
          buttonType="tertiary"
          buttonEffect="default"
          buttonText={translate('guestSignup.title')}
          style={styles.account}
          onPress={() =>
            navigation.navigate('GuestSignup', { withBackIcon: true, onSignup: () => undefined })
          }
        />
      )}
      <TrivonaView style={styles.links}>
        <HelpLink
          text={translate('common.questions.text')}
          onPress={() =>
            navigation.navigate('FAQ', { type: 'common', title: translate('common.questions.text') })
          }
        />
        <HelpLink
          text={translate('Profile.ContactSupport.title')}
          onPress={() => navigation.navigate('ContactSupport')}
        />
      </TrivonaView>
      <EnableNotificationsModal
        show={popup === 'EnableNotifications'}
        onConfirm={enableNotifications}
        onLater={closePopup}
      />
      <ServerPopup navigation={navigation} flashDeactive={(id) => void store.dispatch(flashDeactive(id))} />
    </TrivonaScrollView>
  );
}
