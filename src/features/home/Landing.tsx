import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../runtime/routes';
import { State } from '../../store/state';
import {
  COLORS,
  putTipAside,
  roomForTip,
  TrivonaRefreshControl,
  TrivonaScrollView,
  TrivonaView,
  useBackKey,
} from '../../ui';
import { laterPart, useLater } from '../../widgets/useLater';
import { Header } from './Header';
import { HomeContext } from './home';
import { refresh } from './loads';
import { FacebookBanner } from './popups/FacebookBanner';
import { ServerProgressBar } from './popups/ServerProgressBar';
import { Posts } from './posts/Posts';
import { userHasValidInfo } from './startHome';
import { TodayPanel } from './today/TodayPanel';
import { useHomeScreen } from './useHomeScreen';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.gray.g50 },
  first: { backgroundColor: COLORS.primary.white },
  content: { flexGrow: 1, paddingBottom: roomForTip() },
});

/** Loaded later. When the code arrives, only this part is redrawn, not the page. */
const HomePopups = laterPart(async () => (await import('./popups/HomePopups')).HomePopups);

const loadFirstSteps = async () => (await import('./first-steps/FirstSteps')).FirstSteps;

function NewPeople() {
  const FirstSteps = useLater(loadFirstSteps);
  return FirstSteps ? <FirstSteps /> : null;
}

function Progress() {
  const isWorking = useSelector(() => Boolean(State.getBusy2() || State.getBusy() || State.getSilentBusy()));
  return isWorking && <ServerProgressBar />;
}

/** The home tab. */
export function Landing({ navigation }: ScreenProps<'Landing'>) {
  const { home, flags, video, isLoaded, scroll, goalTrackingProps, finishWalkthrough } =
    useHomeScreen(navigation);
  const isReady = useSelector(userHasValidInfo);
  const isFirst = State.showBoardingList();
  // The back key does nothing: no page comes before this one.
  useBackKey(() => true);
  if (!isReady) return null;
  return (
    <HomeContext value={home}>
      <TrivonaView style={[styles.screen, isFirst && styles.first]}>
        <Header navigation={navigation} />
        <Progress />
        <TrivonaScrollView
          // Lets keyboards reach the page while it is loading and has nothing to focus.
          tabIndex={0}
          ref={scroll}
          contentContainerStyle={styles.content}
          onScroll={putTipAside}
          // Never `refreshing`, because the page itself shows that it is loading.
          refreshControl={
            isFirst ? undefined : <TrivonaRefreshControl refreshing={false} onRefresh={refresh} />
          }
        >
          {isFirst ? (
            <NewPeople />
          ) : (
            <>
              <TodayPanel
                goalTrackingProps={goalTrackingProps}
                startWalkthrough={flags.startListWalkthrough === true}
                finishWalkthrough={finishWalkthrough}
                isLoaded={isLoaded}
                onRetry={home.reload}
              />
              <FacebookBanner />
              <Posts />
            </>
          )}
        </TrivonaScrollView>
        <HomePopups navigation={navigation} flags={flags} video={video} />
      </TrivonaView>
    </HomeContext>
  );
}
