import { type ReactNode, type Ref, useState } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { State } from '../../store/state';
import { AppColors, COLORS, Responsive, TrivonaView } from '../../ui';
import { SettingsTopView } from '../basics';
import { NoInternetConnection } from '../popups';
import { BusyScreen, type ScreenNavigation, type ScreenPopup } from '../screen';
import { BottomButton } from './BottomButton';

const { rh } = Responsive;

const styles = StyleSheet.create({
  page: { backgroundColor: AppColors.white },
  root: { flex: 1, backgroundColor: COLORS.primary.white },
  content: { paddingBottom: rh(24) },
});

export interface SettingsPageProps {
  title: string;
  /** Shown at the top of the page, with `explanation`. */
  headline: string;
  explanation: string;
  saveText: string;
  /** The text of the success banner. */
  messageText: string;
  navigation: ScreenNavigation;
  popup: ScreenPopup;
  isBusy: boolean;
  canSave: boolean;
  onSave: () => void;
  /** Shows the success banner. The caller has to reset this in `onSuccessFinish`. */
  success: boolean;
  onSuccessFinish: () => void;
  scrollRef?: Ref<ScrollView>;
  scrollEnabled?: boolean;
  children: ReactNode;
}

/** The frame of the settings screens. A program can only be changed online, and the page says so. */
export function SettingsPage(props: SettingsPageProps) {
  const { headline, explanation, saveText, canSave, onSave, isBusy, children, ...screen } = props;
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
        // The busy overlay of what loads after a save would darken the banner.
        disableLoading={props.success}
        contentContainerStyle={styles.content}
      >
        <SettingsTopView title={headline} subtitle={explanation} />
        {children}
      </BusyScreen>
      <BottomButton
        text={saveText}
        isOn={canSave}
        onPress={() => {
          onSave();
          if (isOffline()) setTellsOffline(true);
        }}
      />
      <NoInternetConnection
        isVisible={tellsOffline}
        noInternetDescription={translate('internet.not.connected.edit.program.desc.text', true)}
        onPress={() => setTellsOffline(false)}
      />
    </TrivonaView>
  );
}
