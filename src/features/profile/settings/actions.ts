/*
 * Builds the handlers behind the rows of the settings menu. They close over the `navigation` of
 * one screen, but read `State` only when a row is pressed, so guests, free users and members can
 * take different ways from the same row. Store changes are dispatched through `root` before the
 * page that depends on them opens. Signing out is shared by the direct way and by the question
 * that guests get first.
 */
import { settings } from '../../../api/settings';
import { fillIn, getPointsQuestions, translate } from '../../../i18n';
import { device } from '../../../platform/device';
import { services } from '../../../runtime/services';
import { signOutLocally } from '../../../services/signOutLocally';
import { refresh, resetSubMatchAndChangeStatus } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { openLink } from '../../../ui';
import { resetTo, type ScreenNavigation } from '../../../widgets/screen';

/**
 * Milliseconds between marking the store busy and refreshing it after a guest has signed up.
 */
const PAUSE = 1000;

/**
 * A function, not a constant, so that an event carries the status at the moment of the press.
 */
const typeOfUser = () => ({ type: State.isPremiumUser() ? 'paid' : 'free' });

/**
 * The event goes first, while the user is still signed in. Nothing is awaited, so the way to
 * `Intro` doesn't depend on local storage.
 */
function logout(navigation: ScreenNavigation): void {
  services.FacebookManager.event('logout');
  signOutLocally();
  resetTo(navigation, 'Intro', { logout: true });
}

/**
 * The text names the menu row that leads to an account: its title replaces `###`. Staying has no
 * handler, so `onLogout` runs from the second button alone.
 */
function askGuest(onLogout: () => void): void {
  const wayToAccount = translate('Profile.Settings.menu.personalInfo.profileDataTitle');
  services.alert(
    translate('guest.logout.title', true),
    fillIn(translate('guest.logout.text', true), '###', wayToAccount),
    [
      { text: translate('guest.logout.stay'), style: 'cancel' },
      { text: translate('Profile.Settings.buttons.logout'), onPress: onLogout },
    ],
  );
}

/** What the rows of the menu do that don't just open a screen. */
export const createActions = (navigation: ScreenNavigation) => ({
  /** Guests have to create an account first. */
  personalInfo(): void {
    const open = () => navigation.navigate('EditProfile');
    if (!State.isUserGuest()) {
      open();
      return;
    }
    // Runs when `GuestSignup` calls it, not when the row is pressed. The refresh is dispatched but
    // not awaited before the profile opens.
    const onSignup = () => {
      root.dispatch({ type: 'Busy' });
      setTimeout(() => {
        root.dispatch(refresh());
        open();
      }, PAUSE);
    };
    navigation.navigate('GuestSignup', {
      withBackIcon: true,
      subTitle: translate('guest.sign.up.subtitle', true),
      onSignup,
    });
  },

  goToPointSystem(): void {
    navigation.navigate('FAQ', { title: translate('points.system.text'), questions: getPointsQuestions() });
    services.FacebookManager.event('Checkpointssystem');
  },

  changeWorkoutSetting(): void {
    services.FacebookManager.event('initiateworkoutgoalchange', typeOfUser());
    const params = { from: 'workout-settings' };
    // Membership is checked before `finish_wizard`, so a member without that mark still gets
    // `WorkoutSetting`. A free user needs it, or starts again in the wizard with the program
    // reset.
    if (State.isPremiumUser()) {
      root.dispatch(resetSubMatchAndChangeStatus());
      navigation.navigate('WorkoutSetting', params);
    } else if (State.getUserInfo().finish_wizard) {
      navigation.navigate('FreeWorkoutSetting', params);
    } else {
      root.dispatch({ type: 'ResetProgram' });
      navigation.navigate('Wizard');
    }
  },

  changeNutrProgram(): void {
    services.FacebookManager.event('Initiatenutisettingschange', typeOfUser());
    navigation.navigate(State.isPremiumUser() ? 'QuestionsListSystem' : 'FreeQuestionsListSystem');
  },

  rate(): void {
    services.FacebookManager.event('rateus');
    openLink(settings.storePages[device.platform]);
  },

  /** Guests are asked first: they couldn't sign in again, and would lose their data. */
  logout(): void {
    // `logout` here is the function at the top of the module. A method's name isn't in scope
    // inside its own body, so this doesn't call itself.
    if (State.isUserGuest()) askGuest(() => logout(navigation));
    else logout(navigation);
  },
});
