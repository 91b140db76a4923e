/*
 * Holds the buttons that can take the place of an answer text, found by name in `controls`. They
 * write through the root store, and two of them also select from it, so their labels follow the
 * stored player or caching flag. Changing the player asks first and ends in a restart of the app;
 * the caching switch acts at once; the workout reset starts two actions and leaves the screen.
 */
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { type TextKey, translate } from '../../../i18n';
import { restartApp } from '../../../platform/restart';
import { services } from '../../../runtime/services';
import { assignRandomFW, loadSubs } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { ActionBtn } from '../../../ui';
import { resetTo, type ScreenNavigation } from '../../../widgets/screen';
import type { ControlName } from './commonQuestions';

const RESTART_AFTER = 3000;

const styles = StyleSheet.create({ button: { minHeight: 44 } });

interface ControlProps {
  navigation: ScreenNavigation;
}

const Button = ({ text, onPress }: { text: TextKey; onPress: () => void }) => (
  <ActionBtn native text={translate(text)} style={[styles.button]} onPress={onPress} />
);

/** The player is only changed by a restart. Stored files can only be played by ExoPlayer. */
function changePlayer(): void {
  // Toggles between two values: whatever isn't 'MediaPlayer' counts as ExoPlayer and becomes
  // 'MediaPlayer'.
  const player = State.getVideoPlayerType() === 'MediaPlayer' ? 'ExoPlayer' : 'MediaPlayer';
  root.dispatch({ type: 'SET_VIDEO_MEDIA_PLAYER', data: player });
  // Caching follows the player and overwrites the user's own choice: a switch to ExoPlayer stores
  // true even if caching had been turned off.
  root.dispatch({ type: 'SET_VIDEO_CACHING', data: player === 'ExoPlayer' });
  root.dispatch({ type: 'Busy' });
  setTimeout(() => {
    // If the restart rejects, the app goes on running, so the error is logged and 'Refresh' is
    // dispatched after the earlier 'Busy'.
    restartApp().catch((error) => {
      services.SentryManager.logError(error);
      root.dispatch({ type: 'Refresh' });
    });
  }, RESTART_AFTER);
}

function VideoPlayerType() {
  const player = useSelector(State.getVideoPlayerType);
  const ask = () =>
    services.alert(
      translate('faq.video.player.type.alert.confirm.text'),
      translate('faq.video.player.type.alert.message.text'),
      [
        { text: translate('faq.cancel'), style: 'cancel' },
        { text: translate('faq.video.player.type.alert.confirm'), onPress: changePlayer },
      ],
    );
  return (
    <Button
      text={
        player === 'MediaPlayer'
          ? 'faq.video.player.type.btn.google.player.text'
          : 'faq.video.player.type.btn.media.player.text'
      }
      onPress={ask}
    />
  );
}

function DisableCache() {
  const isCaching = useSelector(State.isCachingEnabled);
  // The press reads the flag from State again, so it inverts what is stored at that moment, not
  // what was rendered.
  return (
    <Button
      text={isCaching ? 'faq.disable.cache.cancel.save.text' : 'faq.disable.cache.activate.save.text'}
      onPress={() => root.dispatch({ type: 'SET_VIDEO_CACHING', data: !State.isCachingEnabled() })}
    />
  );
}

function ResetWorkout({ navigation }: ControlProps) {
  const reset = () => {
    // Neither action is awaited: the navigation below follows at once, whether or not they have
    // finished.
    void root.dispatch(assignRandomFW('reset', '', ''));
    void root.dispatch(loadSubs(true, true));
    resetTo(navigation, 'Tabbed');
  };
  return <Button text="faq.reset.workout.btn.update.text" onPress={reset} />;
}

export const controls: Record<ControlName, ComponentType<ControlProps>> = {
  VideoPlayerType,
  DisableCache,
  ResetWorkout,
};
