import { StyleSheet } from 'react-native';
import type { StepModel } from '../../../helpers/plan/models';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import { COLORS, ImageWithCaching, TrivonaPressable } from '../../../ui';
import { usePlayer, usePlayerObject } from '../PlayerContext';

const styles = StyleSheet.create({
  frame: { borderWidth: 2, borderColor: '#fff', overflow: 'hidden' },
  hint: { borderColor: COLORS.primary.orange },
  picture: { width: '100%', height: '100%' },
});

/** What was logged last, without the unit: "42.5" for "42.5 kg". Null if nothing was logged. */
export const getWorkoutLastValue = (elementId?: number): string | null =>
  elementId === undefined ? null : (State.getWorkoutHistory()[elementId]?.split(' ')[0] ?? null);

interface TrainerPictureProps {
  /** The current exercise. */
  model: StepModel;
  size: number;
}

/** The trainer of the program. The border shows that the exercise was logged before. A touch removes it. */
export function TrainerPicture({ model, size }: TrainerPictureProps) {
  const { set } = usePlayerObject();
  const picture = usePlayer(({ sub }) => sub.program?.trainer?.info?.profile_pic);
  const isHinting = usePlayer((state) => state.showOrangeBorder);
  const lastValue = getWorkoutLastValue(model.element?.id);
  return (
    <TrivonaPressable
      accessibilityRole={lastValue ? 'button' : 'image'}
      accessibilityLabel={translate('player.trainer')}
      disabled={!lastValue}
      style={[
        styles.frame,
        { width: size, height: size, borderRadius: size / 2 },
        isHinting && Number(lastValue) > 0 && styles.hint,
      ]}
      onPress={() => set({ showOrangeBorder: false })}
    >
      <ImageWithCaching source={picture} style={styles.picture} />
    </TrivonaPressable>
  );
}
