/*
 * Edits the setting for voice prompts in a sheet over the player. The switch changes only a local
 * draft; saving writes it to the store, while closing the sheet drops it. Both ways end in
 * `close`, which hides the sheet and lets the workout go on through the player's state.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { setIsAudioCoachEnabled } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import {
  ActionBtn,
  AppColors,
  COLORS,
  letters,
  PopupContainer,
  Responsive,
  TrivonaSwitch,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { usePlayerObject } from '../PlayerContext';

const { rh, rw } = Responsive;

/**
 * `false` and `true` are the keys that the switch expects for the colours of its two positions.
 */
const TRACK = { false: '#f3f3f3', true: AppColors.pumpkinOrange };

const styles = StyleSheet.create({
  content: { gap: rh(24), padding: rw(20) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(12) },
  save: { height: rw(52), borderRadius: rw(26) },
  text: { flex: 1, ...letters('SemiBold', 17, COLORS.text.t900), ...typography().alignStart },
});

/** Switches the voice prompts on or off. The workout is paused meanwhile. Only the button saves the choice. */
export function AudioCoachPopup({ isAudioCoachEnabled }: { isAudioCoachEnabled: boolean }) {
  const { set } = usePlayerObject();
  // The prop gives only the first value. `AudioCoach` mounts the sheet anew for each opening, so
  // an abandoned draft is gone the next time.
  const [isOn, setOn] = useState(isAudioCoachEnabled);
  // Both values change in one call. Clearing just `showAudioCoachPopup` would leave the workout
  // paused with no sheet to be seen. Setting `pause` is not done here, but is up to whatever opens
  // the sheet.
  const close = () => set({ showAudioCoachPopup: false, pause: false });
  const save = () => {
    root.dispatch(setIsAudioCoachEnabled(isOn));
    close();
    // Asks the store rather than `isOn`, so the event names the setting as stored. This has to
    // come after the dispatch above, or it would report the old value.
    services.FacebookManager.event(State.isAudioCoachEnabled() ? 'audiocoachon' : 'audiocoachoff');
  };
  const label = translate('AudioCoach.SettingsPopup.switchText');
  return (
    <PopupContainer
      show
      withCorner
      title={translate('AudioCoach.SettingsPopup.title')}
      subTitle={translate('AudioCoach.SettingsPopup.subtitle')}
      togglePopup={close}
    >
      <TrivonaView style={styles.content}>
        <TrivonaView style={styles.row}>
          <SVG.AudioCoachToggleIconSVG width={rw(26)} height={rw(26)} fill={AppColors.pumpkinOrange} />
          <TrivonaText style={styles.text}>{label}</TrivonaText>
          <TrivonaSwitch
            accessibilityLabel={label}
            trackColor={TRACK}
            thumbColor="#fff"
            value={isOn}
            onValueChange={setOn}
          />
        </TrivonaView>
        <ActionBtn style={styles.save} text={translate('AudioCoach.SettingsPopup.save')} onPress={save} />
      </TrivonaView>
    </PopupContainer>
  );
}
