/*
 * Takes the user's name from a text field and sends it by the button or by the send key of the
 * keyboard. Both ways run the same function, which ignores a blank name.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { direction } from '../../../platform/direction';
import {
  AppColors,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaTextInput,
  TrivonaView,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets';
import type { InputProps } from './types';

const { rw } = Responsive;
/**
 * The field and the button share this size, and half of it as radius gives the field round ends
 * and makes the button a circle. It never falls below 46: if rw(52) came to 40, the size would be
 * 46 and the radius 23.
 */
const SIZE = Math.max(rw(52), 46);

/**
 * In the field, fontSize has to stay below the spread of letters, or the size from there would
 * win. The mirrored style flips the send sign where the text runs from right to left.
 */
const styles = StyleSheet.create({
  root: { flexDirection: 'row', alignItems: 'center', gap: rw(10) },
  field: {
    ...letters('Regular', 16, AppColors.semiBlack),
    // Below 16, browsers on phones zoom into the field.
    fontSize: 16,
    flex: 1,
    minWidth: 0,
    height: SIZE,
    paddingHorizontal: rw(18),
    borderRadius: SIZE / 2,
    backgroundColor: AppColors.gray_5,
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
  },
  off: { opacity: 0.4 },
  sign: { width: rw(24), height: rw(24) },
  mirrored: { transform: [{ scaleX: -1 }] },
});

export function NameInput({ value, onAnswer }: InputProps) {
  const [name, setName] = useState(String(value));
  // Trimming serves only this test. The name is sent as typed, so " x " keeps its spaces.
  const isBlank = !name.trim();
  // The disabled button doesn't stop the send key of the keyboard, so the blank test is needed
  // here too.
  const send = () => !isBlank && onAnswer({ value: name, text: name });
  return (
    <TrivonaView style={styles.root}>
      <TrivonaTextInput
        autoFocus
        autoCorrect={false}
        spellCheck={false}
        autoComplete="name"
        returnKeyType="send"
        accessibilityLabel={translate('Chat.questions.name.summary')}
        placeholder={translate('Chat.inputs.writeHerePlaceHolder')}
        value={name}
        onChangeText={setName}
        onSubmitEditing={send}
        style={styles.field}
      />
      <TrivonaPressable
        accessibilityRole="button"
        accessibilityLabel={translate('Chat.buttons.send')}
        disabled={isBlank}
        style={isBlank && styles.off}
        onPress={send}
      >
        <LinearGradient colors={['#ff6d38', '#e02f52']} style={styles.button}>
          <TrivonaImage
            source={IMAGES.send}
            resizeMode="contain"
            style={[styles.sign, direction.isRightToLeft() && styles.mirrored]}
          />
        </LinearGradient>
      </TrivonaPressable>
    </TrivonaView>
  );
}
