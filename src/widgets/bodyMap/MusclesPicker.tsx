/*
 * Puts together the body map from the figure, its controls and the footer. One call of
 * `useMusclesPickerHooks` holds the scale, the side and the selection, and its result is handed to
 * all three parts, so a touch on the figure shows up in the footer at once.
 */
import { StyleSheet } from 'react-native';
import { TrivonaView } from '../../ui';
import { BodyFigure } from './BodyFigure';
import { MusclePickerControls } from './MusclePickerControls';
import { MusclePickerFooter } from './MusclePickerFooter';
import type { BodyMapPath } from './types';
import { type MusclesPickerState, useMusclesPickerHooks } from './useMusclesPickerHooks';

/**
 * The body is also the frame in which the controls are placed absolutely, so they keep to its
 * corners and off the footer.
 */
const styles = StyleSheet.create({
  root: { flexGrow: 1, alignSelf: 'stretch', justifyContent: 'flex-end' },
  body: { alignItems: 'center' },
});

/**
 * Adds to the hook's own settings those that merely decide what is shown around the figure.
 */
export interface MusclesPickerProps extends MusclesPickerState {
  enableScale?: boolean;
  enableRotation?: boolean;
  /** Shows the legend of the colours. */
  enableActiveBar?: boolean;
  hideFooter?: boolean;
  /**
   * Called with the selected shape when the footer's button is pressed, not when the muscle is
   * touched.
   */
  goToMuscleDetails?: (shape: BodyMapPath) => void;
}

/** The body map: a body from the front or the back, with coloured muscles, one of which can be picked. */
export function MusclesPicker(props: MusclesPickerProps) {
  const picker = useMusclesPickerHooks(props);
  return (
    <TrivonaView style={styles.root}>
      <TrivonaView style={styles.body}>
        <BodyFigure picker={picker} disabled={props.disabled} />
        <MusclePickerControls
          enableActiveBar={props.enableActiveBar}
          enableScale={props.enableScale}
          increaseScale={picker.increaseScale}
          decreaseScale={picker.decreaseScale}
          enableRotation={props.enableRotation}
          onRotate={picker.onRotate}
          minMaxColors={props.minMaxColors}
        />
      </TrivonaView>
      <MusclePickerFooter
        hideFooter={props.hideFooter}
        selectedMuscles={picker.selectedMuscles}
        goToMuscleDetails={props.goToMuscleDetails}
      />
    </TrivonaView>
  );
}
