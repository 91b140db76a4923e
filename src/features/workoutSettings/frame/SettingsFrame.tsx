import { type ReactNode, type Ref, useState } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { runtime } from '../../../runtime/values';
import { State } from '../../../store/state';
import { ActionBtn, AppColors, COLORS, Responsive, TrivonaView } from '../../../ui';
import { SettingsTopView } from '../../../widgets/basics';
import { NoInternetConnection } from '../../../widgets/popups';
import { BusyScreen, type ScreenNavigation, type ScreenPopup } from '../../../widgets/screen';

const { rh, rw } = Responsive;
const BUTTON = 52;

const styles = StyleSheet.create({
  page: { backgroundColor: AppColors.white },
  root: { flex: 1, backgroundColor: COLORS.primary.white },
  // Room for the floating button.
  content: { paddingBottom: BUTTON + 2 * rh(16) + rh(24) },
  bottom: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    paddingHorizontal: rw(16),
    paddingVertical: rh(12),
    borderTopWidth: 1,
    borderTopColor: COLORS.gray.g100,
    backgroundColor: COLORS.primary.white,
  },
  wide: { width: '100%' },
});

interface SettingsFrameProps {
  navigation: ScreenNavigation;
  popup: ScreenPopup;
  isBusy: boolean;
  canSave: boolean;
  onSave: () => void;
  /** The banner shows until `onSuccessFinish`. */
  success: boolean;
  onSuccessFinish: () => void;
  scrollRef?: Ref<ScrollView>;
  scrollEnabled?: boolean;
  children: ReactNode;
}

/** What both screens of workout settings stand in: a program can only change online, and says so. */
export function SettingsFrame(props: SettingsFrameProps) {
  const { canSave, onSave, onSuccessFinish, isBusy, children, ...screen } = props;
  const isOffline = () => !State.getNetworkState().isConnected;
  const [tellsOffline, setTellsOffline] = useState(isOffline);
  return (
    <TrivonaView style={styles.root}>
      <BusyScreen
        {...screen}
        disablePadding
        fluidHeader
        style={styles.page}
        active={isBusy}
        title={translate('WorkoutSetting.title')}
        contentContainerStyle={styles.content}
        messageText={translate('Profile.WS.successAlert')}
        onSuccessFinish={() => {
          runtime.comingFrom = 'WorkoutSettings';
          onSuccessFinish();
        }}
      >
        <SettingsTopView
          title={translate('Workouts.topView.title', true)}
          subtitle={translate('Workouts.topView.subtitle', true)}
        />
        {children}
      </BusyScreen>
      <TrivonaView style={styles.bottom}>
        <ActionBtn
          native
          negative={!canSave}
          disabled={!canSave}
          text={translate('Workouts.saveBtn.title')}
          style={{ height: BUTTON }}
          containerStyle={styles.wide}
          onPress={() => {
            onSave();
            if (isOffline()) setTellsOffline(true);
          }}
        />
      </TrivonaView>
      <NoInternetConnection
        isVisible={tellsOffline}
        noInternetDescription={translate('internet.not.connected.edit.program.desc.text', true)}
        onPress={() => setTellsOffline(false)}
      />
    </TrivonaView>
  );
}
