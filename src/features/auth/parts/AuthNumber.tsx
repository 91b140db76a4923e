import { memo, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '../../../i18n';
import {
  AnnouncedText,
  COLORS,
  LeftToRight,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaTextInput,
  TrivonaTouchableOpacity,
  TrivonaView,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { letters } from '../../../ui/components/letters';
import { fieldLook } from '../../../widgets/inputs/fieldLook';
import { CountryPicker } from './CountryPicker';
import { useTrivonaMobileInput } from './useTrivonaMobileInput';

const { rf, rh, rw } = Responsive;

const styles = StyleSheet.create({
  box: { alignSelf: 'stretch' },
  field: {
    ...fieldLook.frame,
    flexDirection: 'row',
    alignItems: 'center',
    height: Math.max(rh(56), 48),
  },
  wrong: { borderColor: COLORS.red.r500 },
  country: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: rw(6),
    paddingStart: rw(14),
    paddingEnd: rw(8),
  },
  flag: { width: 24, height: 24 },
  code: { ...letters('SemiBold', 17, COLORS.text.t700), fontSize: 17 },
  input: {
    ...letters('SemiBold', 17, COLORS.text.t900),
    // Phone browsers zoom in on fields with letters below 16.
    fontSize: 17,
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    paddingHorizontal: rw(6),
    textAlign: 'left',
    writingDirection: 'ltr',
  },
  // Always takes up its room, so that the button below doesn't move under the thumb.
  error: {
    ...letters('Regular', 14, COLORS.red.r600),
    lineHeight: rf(24),
    minHeight: rf(24),
    marginVertical: rh(4),
    textAlign: 'left',
  },
});

export interface AuthNumberProps {
  /** The number to start with. */
  number?: string | null;
  /** Called after every change with the number in the service's form: "201001234567". */
  setNumber: (number: string) => void;
  /** If this returns a promise, further presses do nothing until it has settled. */
  onPress?: () => unknown;
  actionTitle?: string;
  styleActionButton?: StyleProp<ViewStyle>;
  loading?: boolean;
  autoFocus?: boolean;
}

/** Asks for a mobile number. The button only works with a valid one. */
export const AuthNumber = memo((props: AuthNumberProps) => {
  const { number, setNumber, onPress, actionTitle = translate('Login.title'), loading = false } = props;
  const input = useTrivonaMobileInput({ initialValue: number, setNumber });
  const [isFocused, setFocused] = useState(false);
  const [isChoosing, setChoosing] = useState(false);
  const isReady = input.isValid && !loading;
  const { country, error } = input;
  const isAtWork = useRef(false);

  const confirm = async () => {
    if (!isReady || isAtWork.current) return;
    isAtWork.current = true;
    try {
      await onPress?.();
    } finally {
      isAtWork.current = false;
    }
  };

  return (
    <TrivonaView style={styles.box}>
      <LeftToRight style={[styles.field, error && styles.wrong, isFocused && fieldLook.focused]}>
        <TrivonaPressable
          accessibilityRole="button"
          accessibilityLabel={`${translate('info.mobileNumber.country')}: ${translate(country.name)} +${country.code}`}
          style={styles.country}
          onPress={() => setChoosing(true)}
        >
          <TrivonaImage source={country.flag} style={styles.flag} />
          <SVG.DropDownSVG width={16} height={16} fill={COLORS.text.t500} />
          <TrivonaText style={styles.code}>{`+${country.code}`}</TrivonaText>
        </TrivonaPressable>
        <TrivonaTextInput
          accessibilityLabel={input.placeHolder}
          value={input.value}
          placeholder={input.placeHolder}
          autoFocus={props.autoFocus}
          keyboardType="phone-pad"
          textContentType="telephoneNumber"
          autoComplete="tel"
          returnKeyType="go"
          style={styles.input}
          onChangeText={input.onChangeText}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          onSubmitEditing={confirm}
        />
      </LeftToRight>
      <AnnouncedText kind="notice" style={styles.error}>
        {error && translate('info.mobileNumber.error', true)}
      </AnnouncedText>
      <TrivonaTouchableOpacity
        buttonType="primary"
        buttonEffect="default"
        buttonText={actionTitle}
        disabled={!isReady}
        style={props.styleActionButton}
        onPress={confirm}
      />
      {isChoosing && (
        <CountryPicker chosen={country} onChoose={input.onChangeCountry} onClose={() => setChoosing(false)} />
      )}
    </TrivonaView>
  );
});
