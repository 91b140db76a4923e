import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, StyleSheet, type TextInput } from 'react-native';
import { digitsIn, translate } from '../../../i18n';
import {
  COLORS,
  fading,
  LeftToRight,
  Responsive,
  TrivonaText,
  TrivonaTextInput,
  TrivonaView,
} from '../../../ui';
import { letters } from '../../../ui/components/letters';

const { rw } = Responsive;

const CELL = Math.max(rw(60), 48);
const GAP = rw(14);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', gap: GAP },
  cell: {
    width: CELL,
    height: CELL * 1.1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rw(12),
    borderWidth: 1.5,
    borderColor: COLORS.gray.g300,
    backgroundColor: COLORS.primary.white,
  },
  active: { borderColor: COLORS.primary.orange },
  wrong: { borderColor: COLORS.red.r500, backgroundColor: COLORS.red.r50 },
  digit: letters('Bold', 26, COLORS.text.t900),
  cursor: { width: 2, height: CELL * 0.45, backgroundColor: COLORS.primary.orange },
  // Lies over the cells, nearly invisible, and takes the input: from the keyboard, the phone's suggestion, or pasted.
  field: { position: 'absolute', inset: 0, opacity: 0.02, fontSize: 16, color: 'transparent' },
});

function Cursor() {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    fading(opacity, 0, 1, 500);
    return () => opacity.stopAnimation();
  }, [opacity]);
  return <Animated.View style={[styles.cursor, { opacity }]} />;
}

export interface CodeHandle {
  value: string;
  setValue(value: string): void;
  /** Clears the cells for another try. */
  reset(): void;
}

interface CodeInputsProps {
  ref?: Ref<CodeHandle>;
  cellCount: number;
  /** Called each time the last missing digit is entered. */
  onFinish?: (code: string) => void;
  error?: boolean;
}

export function CodeInputs({ ref, cellCount, onFinish, error }: CodeInputsProps) {
  const [value, setValue] = useState('');
  const [isFocused, setFocused] = useState(false);
  const field = useRef<TextInput>(null);

  const reset = () => {
    setValue('');
    // Right now the busy overlay may still prevent the focus.
    setTimeout(() => field.current?.focus());
  };
  useImperativeHandle(ref, () => ({ value, setValue, reset }));

  const change = (text: string) => {
    const code = digitsIn(text).slice(0, cellCount);
    setValue(code);
    if (code.length < cellCount || code === value) return;
    field.current?.blur();
    onFinish?.(code);
  };

  /** A touch on a cell deletes its digit and all after it. */
  const cutBack = ({ nativeEvent }: GestureResponderEvent) => {
    const index = Math.floor(nativeEvent.locationX / (CELL + GAP));
    setValue((code) => code.slice(0, Math.max(0, index)));
    return false;
  };

  return (
    <LeftToRight testID="codeCells" style={styles.row} onStartShouldSetResponderCapture={cutBack}>
      {Array.from({ length: cellCount }, (_, index) => {
        const isNext = isFocused && index === value.length;
        return (
          <TrivonaView
            // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
            key={index}
            style={[styles.cell, isNext && styles.active, error && styles.wrong]}
          >
            {isNext ? <Cursor /> : <TrivonaText style={styles.digit}>{value[index]}</TrivonaText>}
          </TrivonaView>
        );
      })}
      <TrivonaTextInput
        ref={field}
        accessibilityLabel={translate('login.byNumber.code')}
        value={value}
        autoFocus
        caretHidden
        keyboardType="number-pad"
        autoComplete="one-time-code"
        style={styles.field}
        onChangeText={change}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
      />
    </LeftToRight>
  );
}
