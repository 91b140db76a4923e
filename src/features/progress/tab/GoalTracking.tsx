/*
 * Draws the progress screen around one tab at a time, chosen by index from `TABS`.
 * `useGoalTracking` supplies the selection, scrolling, refreshing and membership, while the
 * success banners and the photo button are kept here, outside the scrolled content. The open tab
 * reaches them through callbacks: it registers what the button does and reports photos that were
 * added or deleted. A refresh travels down as the `refetch` count, both as a prop and through the
 * context that `useRefetch` reads. Two exports wrap the same screen, one for the bottom tabs and
 * one over them.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { toggleRefreshTooltip } from '../../../store/actions/metrics';
import { AppColors, COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { Separator, TabsHeader } from '../../../widgets/basics';
import { SuccessPopupV2 } from '../../../widgets/popups';
import type { ScreenNavigation } from '../../../widgets/screen';
import { InfoTooltip } from '../../../widgets/tooltips';
import { RefreshScreen } from '../RefreshScreen';
import { RefetchContext } from './RefetchContext';
import { TABS } from './tabs';
import { useGoalTracking } from './useGoalTracking';
import { WeeklyPhotoButton } from './WeeklyPhotoButton';

const { rh, rw } = Responsive;

/**
 * The negative margin of `tabs` widens the bar by 16 on each side. Only members get it; the
 * guarded view uses just the background colour.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  screen: { backgroundColor: AppColors.white },
  tabs: { marginHorizontal: -16, backgroundColor: AppColors.athensGray },
  content: { paddingHorizontal: 16, paddingTop: rh(16), paddingBottom: rh(24) },
  invitation: {
    ...letters('Bold', 24, AppColors.primaryJetBlack),
    paddingHorizontal: rw(24),
    textAlign: 'center',
  },
  members: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rw(8),
    marginTop: rh(12),
  },
  membersText: letters('SemiBold', 16, COLORS.text.t700),
  banner: { height: rh(70), justifyContent: 'center' },
});

interface GoalTrackingProps {
  navigation: ScreenNavigation;
  /** The tab to open. `onTabTaken` is called afterwards, so that the same tab can be requested again. */
  activeTab?: number;
  /**
   * The screen in the bottom tabs clears its route parameter here. Going from 2 to undefined makes
   * a later request for tab 2 a change again; left at 2, it would look the same as before.
   */
  onTabTaken?: () => void;
  /** Shows the back button, which is needed over the tabs. */
  hasWayBack?: boolean;
}

/** The member's progress: the day, the measurements and the photos. Others see what they would get. */
function GoalTracking({ navigation, activeTab, onTabTaken, hasWayBack = false }: GoalTrackingProps) {
  const page = useGoalTracking(activeTab, onTabTaken);
  // Kept here rather than in the photo tab, so an upload that ends after the user has moved to
  // another tab can still show its banner. The banner's `onFinish` sets it back, which lets the
  // next photo show it again.
  const [isPhotoAdded, setPhotoAdded] = useState(false);
  const [isPhotoDeleted, setPhotoDeleted] = useState(false);
  // Set by the photo tab when it mounts and cleared when it unmounts. The floating button depends
  // on it, so it is gone while no tab has registered an action.
  const [selectPhoto, setSelectPhoto] = useState<() => void>();
  // Choosing an index with a different component makes React unmount the previous tab. Its local
  // state is lost and its effects are cleaned up, which is how the photo tab withdraws its button.
  const { Content } = TABS[page.selected];

  return (
    <TrivonaView style={styles.page}>
      <RefreshScreen
        disableLoading
        disablePadding
        fluidHeader
        withNotificationCenterBtn
        withSupport
        withoutRightIcon={!hasWayBack}
        navigation={navigation}
        title={translate('goal.tracking.header.title')}
        style={styles.screen}
        scrollRef={page.scroll}
        scrollEnabled={page.isMember}
        onScroll={page.onScroll}
        scrollEventThrottle={100}
        refreshEnabled={page.canRefresh}
        onRefresh={page.refresh}
        guardScreen={!page.isMember}
        gaurdedViewContent={
          <>
            <TrivonaText style={styles.invitation}>
              {translate('GoalTracking.freeUser.title', true)}
            </TrivonaText>
            <TrivonaView style={styles.members}>
              <SVG.LockSVG width={rw(16)} height={rw(16)} fill={COLORS.text.t700} />
              <TrivonaText style={styles.membersText}>{translate('quickWorkout.locked')}</TrivonaText>
            </TrivonaView>
          </>
        }
        subHeader={
          <TabsHeader
            TABS={TABS.map(({ label }) => ({ screenName: translate(label) }))}
            selectedTab={page.selected}
            setSelectedTab={page.select}
            tabBarContainer={page.isMember ? styles.tabs : { backgroundColor: AppColors.athensGray }}
          />
        }
      >
        <Separator />
        {page.showsHint && (
          <InfoTooltip text={translate('GoalTracking.Refresh', true)} onDismiss={toggleRefreshTooltip} />
        )}
        <TrivonaView style={styles.content}>
          <RefetchContext value={page.refetch}>
            <Content
              navigation={navigation}
              refetch={page.refetch}
              screenfuls={page.screenfuls}
              imagesFound={page.photoCount}
              setProgressImageSuccess={setPhotoAdded}
              setProgressImageDeleted={setPhotoDeleted}
              // Wrapped, because the state's setter would call a function.
              onPressSelectPhotoRef={(select) => setSelectPhoto(() => select)}
            />
          </RefetchContext>
        </TrivonaView>
      </RefreshScreen>
      {page.isMember && selectPhoto && <WeeklyPhotoButton onPress={selectPhoto} />}
      {isPhotoAdded && (
        <SuccessPopupV2
          title={translate('progress.upload.weekly.image.success.message')}
          style={styles.banner}
          onFinish={() => setPhotoAdded(false)}
        />
      )}
      {isPhotoDeleted && (
        <SuccessPopupV2
          title={translate('progress.delete.photo.success.message')}
          style={styles.banner}
          onFinish={() => setPhotoDeleted(false)}
        />
      )}
    </TrivonaView>
  );
}

/** In the bottom tabs. It stays as the user left it, unless a tab is requested. */
export const GoalTrackingPerUserSub = ({ navigation, route }: ScreenProps<'GoalTrackingPerUserSub'>) => (
  <GoalTracking
    navigation={navigation}
    activeTab={route.params?.activeTab}
    onTabTaken={() => navigation.setParams({ activeTab: undefined })}
  />
);

/**
 * Passes neither a requested tab nor a callback, so the choice of the first tab is left to
 * `useGoalTracking`.
 */
export const GoalTrackingOverTabs = ({ navigation }: ScreenProps<'GoalTracking'>) => (
  <GoalTracking hasWayBack navigation={navigation} />
);
