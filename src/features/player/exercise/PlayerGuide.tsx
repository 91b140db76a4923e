import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { ActionBtn, letters, Responsive, TrivonaText, Window } from '../../../ui';
import { usePlayer, usePlayerObject } from '../PlayerContext';
import { finishGuide } from '../pauses';

const styles = StyleSheet.create({
  window: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Responsive.rh(24),
    padding: Responsive.rw(32),
  },
  text: { ...letters('Bold', 24, '#fff'), textAlign: 'center' },
});

/** Explains the player to whoever opens it for the first time. */
export function PlayerGuide() {
  const player = usePlayerObject();
  if (!usePlayer((state) => state.showGuideLine)) return null;
  const finish = () => finishGuide(player);
  const texts = [
    translate('workout.tutorial.pointerRight', true),
    translate('workout.tutorial.pointerLeft', true),
  ];
  return (
    <Window
      motion="fade"
      backdrop="rgba(0, 0, 0, .8)"
      label={texts[0]}
      style={styles.window}
      onBackKey={finish}
    >
      {texts.map((text) => (
        <TrivonaText key={text} style={styles.text}>
          {text}
        </TrivonaText>
      ))}
      <ActionBtn native text={translate('WorkoutVertical.guide.btn.text')} onPress={finish} />
    </Window>
  );
}
