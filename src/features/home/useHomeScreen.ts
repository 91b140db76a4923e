import { useEffect, useMemo, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { onFinishedOnboarding } from '../../helpers/onFinishedOnboarding';
import { services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { setVideoSeen, updateUserInfo } from '../../store/actions';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { type HomeNavigation, openSteps } from './contentRouter';
import { noteStepCounting, noteVideo } from './first-steps/firstSteps';
import type { HomeFlags, HomeOperations, HomeVideo } from './home';
import { createLiveSteps } from './liveSteps';
import { loadPage, loadRest } from './loads';
import { startHome } from './startHome';

/** If the meals were changed on another screen, redraws the page behind a short loader. */
function takeNewMeals(): void {
  if (!runtime.updateMealTask) return;
  runtime.updateMealTask = undefined;
  root.dispatch({ type: 'Busy' });
  setTimeout(() => root.dispatch({ type: 'RefreshAll' }), 1000);
}

const isStepsPermitted = () => State.isStepsPermitted() || runtime.isStepsPermitted;

/** Called after the user was asked for access to the phone's steps. Reads them if that is allowed now. */
function takeSteps({ liveSteps }: HomeOperations): void {
  if (!isStepsPermitted()) return;
  void liveSteps.read();
  void services.health.connectHealthStore().then(services.health.recordMilestones);
}

/** The state and the operations of the home tab. It stays mounted as long as the tabs. */
export function useHomeScreen(navigation: HomeNavigation) {
  const [flags, setFlags] = useState<HomeFlags>({});
  const [video, setVideo] = useState<HomeVideo>();
  /** undefined while the program is loading, then whether that worked. */
  const [isLoaded, setLoaded] = useState<boolean>();
  const [liveSteps] = useState(createLiveSteps);
  const scroll = useRef<ScrollView>(null);
  const playing = useRef<HomeVideo>(undefined);

  const home = useMemo((): HomeOperations => {
    const play = (next?: HomeVideo) => {
      playing.current = next;
      setVideo(next);
    };
    const setFlag: HomeOperations['setFlag'] = (flag, value) =>
      setFlags((now) => (now[flag] === value ? now : { ...now, [flag]: value }));
    const own: HomeOperations = {
      showVideo(next) {
        play(next);
        services.FacebookManager.event('reviewvideo', { type: next.type });
      },
      hideVideo() {
        const id = playing.current?.id;
        play();
        // A video from a link has no id to remember.
        if (id !== undefined) root.dispatch(setVideoSeen(id));
        if (State.isPremiumUser()) onFinishedOnboarding();
        else if (State.showBoardingList()) noteVideo(own);
      },
      dropVideo: () => play(),
      setFlag,
      openPermissions: () => setFlag('showPermissionsModal', true),
      closePermissions() {
        setFlag('showPermissionsModal', false);
        takeSteps(own);
        if (State.showBoardingList()) setTimeout(() => isStepsPermitted() && noteStepCounting(own), 500);
      },
      scrollTo: (y) => scroll.current?.scrollTo({ y, animated: false }),
      reload() {
        setLoaded(undefined);
        // If the program couldn't be loaded, the rest of the home has failed as well.
        loadRest(navigation);
        void loadPage().then(setLoaded);
      },
      liveSteps,
    };
    return own;
  }, [navigation, liveSteps]);

  useEffect(() => startHome(navigation, home, setLoaded), [navigation, home]);
  useEffect(() => navigation.addListener('focus', takeNewMeals), [navigation]);

  const inputs = useMemo(
    () => ({
      goalTrackingProps: {
        onPressSteps: () => openSteps(navigation, home),
        onPressEnable: home.openPermissions,
      },
      finishWalkthrough() {
        home.setFlag('startListWalkthrough', false);
        void root.dispatch(updateUserInfo({ checkListTour: true }));
      },
    }),
    [navigation, home],
  );
  return { home, flags, video, isLoaded, scroll, ...inputs };
}
