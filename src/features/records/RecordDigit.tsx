import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { nounAfter, toEnDecimal, toEnDigit } from '../../i18n';
import {
  AppColors,
  COLORS,
  letters,
  NewResponsive,
  TrivonaText,
  TrivonaTextInput,
  TrivonaView,
} from '../../ui';
import { type RecordUnit, WORKOUT_RECORD_UNITS } from './recordUnits';

const { rf, rw } = NewResponsive;

/** Room for the unit. Counted ones have longer words, and numbers of only two digits. */
const UNIT = { fixed: rw(38), counted: rw(52) };

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: rw(52),
    borderRadius: rw(12),
    borderWidth: 1,
    borderColor: 'transparent',
  },
  focused: { borderWidth: 2, borderColor: COLORS.primary.orange },
  digits: { ...letters('Bold', 16, COLORS.gray.g900), fontSize: rf(26), textAlign: 'center' },
  /** Extends underneath the unit, so that a press there focuses the field too. */
  input: { width: '100%', height: '100%', padding: 0, paddingStart: rw(4) },
  unit: { ...letters('Regular', 13, COLORS.gray.g600), textAlign: 'center' },
  unitOver: { position: 'absolute', end: 0, pointerEvents: 'none' },

  reading: { height: undefined, gap: rw(6) },
  readDigits: {
    ...letters('Bold', 18, AppColors.dimGray),
    minWidth: rw(44),
    paddingHorizontal: rw(8),
    borderRadius: rw(8),
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: COLORS.gray.g100,
  },
});

export interface RecordDigitProps {
  /** Only read when the field is mounted, like `unit`. */
  initialValue?: string;
  /** Kilograms when missing. */
  unit?: RecordUnit;
  placeholder?: string;
  maxLength?: number;
  /** Accepts only digits, no decimal point. */
  isWhole?: boolean;
  disabled?: boolean;
  /** What screen readers call the field. */
  name?: string;
  /** Called with the text in Latin digits, without needless zeros in front. */
  onChange?: (text: string) => void;
  onFocus?: () => void;
  styleContainer?: StyleProp<ViewStyle>;
  styleLabel?: StyleProp<TextStyle>;
  styleDigit?: StyleProp<TextStyle>;
}

/** A field for a short number with its unit, or just the two if it is disabled. */
export function RecordDigit(props: RecordDigitProps) {
  const [text, setText] = useState(toEnDigit(props.initialValue ?? ''));
  const [{ title, noun }] = useState(props.unit ?? WORKOUT_RECORD_UNITS().KG);
  const unit = noun ? nounAfter(Number(text), noun) : title;
  const room = noun ? UNIT.counted : UNIT.fixed;
  const [isFocused, setFocused] = useState(false);

  if (props.disabled)
    return (
      <TrivonaView style={[styles.field, styles.reading, props.styleContainer]}>
        <TrivonaText style={[styles.readDigits, props.styleDigit]}>{text}</TrivonaText>
        <TrivonaText style={[styles.unit, props.styleLabel]}>{unit}</TrivonaText>
      </TrivonaView>
    );

  function change(typed: string): void {
    const number = toEnDecimal(typed);
    const kept = (props.isWhole ? number.replace(/\D/g, '') : number).replace(/^0+/, '').replace(/^\./, '0.');
    setText(kept);
    props.onChange?.(kept);
  }

  return (
    <TrivonaView style={[styles.field, props.styleContainer, isFocused && styles.focused]}>
      <TrivonaTextInput
        accessibilityLabel={props.name ?? title}
        value={text}
        placeholder={props.placeholder ?? '0'}
        maxLength={props.maxLength ?? 4}
        keyboardType="decimal-pad"
        returnKeyType="done"
        autoCapitalize="none"
        underlineColorAndroid="transparent"
        selectTextOnFocus
        style={[styles.digits, styles.input, { paddingEnd: room }, props.styleDigit]}
        onChangeText={change}
        onFocus={() => {
          setFocused(true);
          props.onFocus?.();
        }}
        onBlur={() => setFocused(false)}
      />
      <TrivonaText
        numberOfLines={1}
        style={[styles.unit, styles.unitOver, { width: room }, props.styleLabel]}
      >
        {unit}
      </TrivonaText>
    </TrivonaView>
  );
}
