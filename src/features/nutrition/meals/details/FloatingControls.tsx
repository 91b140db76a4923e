/*
 * Lays a strip with up to two buttons over the bottom of the recipe: one to change the meal, one
 * to finish it. `FloatingControls` decides which of them appear and gives each its text, colours
 * and handler, and `Control` draws them alike. The exported height lets the sheet and the screen
 * keep their own content clear of the strip.
 */
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../../../i18n';
import type { GenderedKey } from '../../../../i18n/keys';
import { AppColors, COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../../ui';
import type { IconProps } from '../../../../ui/assets';
import { SVG } from '../../../../ui/assets/SVG';
import { generateShadow, Shade } from '../../../../ui/components';
import { Pressing } from '../../../../ui/components/Pressing';

const { rh, rw } = Responsive;

/**
 * A minimum in the style but taken as the real height in `CONTROLS_HEIGHT`, so labels should stay
 * short enough not to make a button taller.
 */
const BUTTON = rh(56);
/**
 * Used above and below the buttons. Before scaling, the strip is 24 + 56 + 24 = 104 high, and the
 * safe area comes on top of that.
 */
const AROUND = rh(24);

/** Their height, without the safe area below. */
export const CONTROLS_HEIGHT = AROUND + BUTTON + AROUND;

/** The recipe fades out under the buttons. */
const FADE = ['rgba(255, 255, 255, 0)', 'white', 'white', 'white', 'white'] as const;

/**
 * With `box-none` the strip itself takes no touches, though its children still can. `flex: 1` on
 * the buttons gives a single one the whole row and two of them half each.
 */
const styles = StyleSheet.create({
  strip: { position: 'absolute', start: 0, end: 0, bottom: 0, pointerEvents: 'box-none' },
  row: {
    marginHorizontal: rw(16),
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    gap: rw(12),
  },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rw(8),
    minHeight: BUTTON,
    paddingHorizontal: rw(12),
    borderRadius: rw(28),
    ...generateShadow(4),
  },
  text: letters('Bold', 16, ''),
});

interface ControlProps {
  text: GenderedKey;
  /**
   * Used for the label and the icon alike. It comes after `styles.text` in the style list, so it
   * wins over the colour there.
   */
  color: string;
  backgroundColor: string;
  Icon?: ComponentType<IconProps>;
  /** Without this the control is only a label. */
  onPress?: () => void;
}

function Control({ text, color, backgroundColor, Icon, onPress }: ControlProps) {
  const look = [styles.button, { backgroundColor }];
  const content = (
    <>
      {Icon && <Icon width={rw(22)} height={rw(22)} fill={color} />}
      <TrivonaText style={[styles.text, { color }]}>{translate(text, true)}</TrivonaText>
    </>
  );
  // Without a handler there is nothing to press, so a plain view with the same look is drawn. This
  // is how a finished meal shows its state without offering to finish it again.
  if (!onPress) return <TrivonaView style={look}>{content}</TrivonaView>;
  return (
    <Pressing style={look} onPress={onPress}>
      {content}
    </Pressing>
  );
}

interface FloatingControlsProps {
  canChange: boolean;
  /**
   * Governs the finish button and the finished label together: if it is false, `isFinished` has no
   * effect.
   */
  isFinishable: boolean;
  isFinished: boolean;
  onChange: () => void;
  onFinish: () => void;
}

export function FloatingControls(props: FloatingControlsProps) {
  const { bottom } = useSafeAreaInsets();
  // The safe area goes into the padding rather than the position, so the shade reaches the edge of
  // the screen while the buttons stay above the system's area.
  return (
    <TrivonaView style={[styles.strip, { paddingTop: AROUND, paddingBottom: AROUND + bottom }]}>
      <Shade colors={FADE} style={StyleSheet.absoluteFill} />
      <TrivonaView style={styles.row}>
        {props.canChange && (
          <Control
            text="Nutrition.MealDetails.changeMeal"
            color={COLORS.text.t900}
            backgroundColor="white"
            Icon={SVG.ChangeSVG}
            onPress={props.onChange}
          />
        )}
        {props.isFinishable &&
          (props.isFinished ? (
            <Control
              text="Nutrition.MealDetails.mealIsFinished"
              color="white"
              backgroundColor={AppColors.green}
              Icon={SVG.CheckSvg}
            />
          ) : (
            <Control
              text="Nutrition.MealDetails.finishMeal"
              color={AppColors.pumpkinOrange}
              backgroundColor="#fdf2e6"
              onPress={props.onFinish}
            />
          ))}
      </TrivonaView>
    </TrivonaView>
  );
}
