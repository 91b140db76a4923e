/*
 * Shows a question's answers as a row of radio buttons with pictures. It keeps no state: the
 * parent passes `chosen`, a press hands the option's value to `onChoose`, and the mark moves only
 * when the parent renders again with the new value.
 */
import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../../i18n';
import {
  COLORS,
  letters,
  type PictureSource,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';

const { rh, rw } = Responsive;
const SIZE = rw(50);
/**
 * The picture plus a margin of `rw(5)` on both sides. Half of this as the radius makes the frame a
 * circle.
 */
const FRAME = SIZE + 2 * rw(5);

/**
 * The frame has a transparent border from the start, so choosing an answer only recolours it and
 * the picture doesn't shift.
 */
const styles = StyleSheet.create({
  options: { flexDirection: 'row', justifyContent: 'space-between' },
  option: { flex: 1, alignItems: 'center', gap: rh(6) },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: FRAME,
    height: FRAME,
    borderRadius: FRAME / 2,
    borderWidth: 2,
    borderColor: 'transparent',
    backgroundColor: COLORS.gray.g50,
  },
  white: { borderColor: COLORS.gray.g100, backgroundColor: '#fff' },
  chosenFrame: { borderColor: COLORS.primary.orange, backgroundColor: COLORS.orange.o100 },
  picture: { width: SIZE, height: SIZE },
  label: { ...letters('SemiBold', 12, COLORS.text.t700), textAlign: 'center' },
  chosenLabel: { color: COLORS.orange.o600 },
});

export interface PictureChoice<Value> {
  /**
   * Also serves as the React key, so it must be unique among the options.
   */
  value: Value;
  picture: PictureSource;
  label: TextKey;
}

interface PictureChoicesProps<Value> {
  /** The question, for screen readers. */
  label?: string;
  options: PictureChoice<Value>[];
  /**
   * The empty string or 0 stands for no answer yet, so neither should be the value of an option.
   */
  chosen: Value | '' | 0;
  /**
   * Also called when the chosen answer is pressed again.
   */
  onChoose: (value: Value) => void;
  /** White circles in place of grey ones. */
  white?: boolean;
}

/** Answers side by side, each a round picture over its name. */
export function PictureChoices<Value extends string | number>(props: PictureChoicesProps<Value>) {
  return (
    <TrivonaView accessibilityRole="radiogroup" accessibilityLabel={props.label} style={styles.options}>
      {props.options.map(({ value, picture, label }) => {
        // Strict comparison: 2 and '2' don't match. With `chosen` at 0 and values from 1 up, no
        // option is marked.
        const isChosen = value === props.chosen;
        return (
          <TrivonaPressable
            key={value}
            accessibilityRole="radio"
            accessibilityLabel={translate(label)}
            aria-checked={isChosen}
            style={styles.option}
            onPress={() => props.onChoose(value)}
          >
            <TrivonaView style={[styles.frame, props.white && styles.white, isChosen && styles.chosenFrame]}>
              <TrivonaImage source={picture} resizeMode="contain" style={styles.picture} />
            </TrivonaView>
            <TrivonaText style={[styles.label, isChosen && styles.chosenLabel]}>
              {translate(label)}
            </TrivonaText>
          </TrivonaPressable>
        );
      })}
    </TrivonaView>
  );
}
