/*
 * Draws one button for each choice of the step and sends the answer at the press itself, so it
 * keeps no state and has no send button. The choice serves as value and as text in its raw form;
 * getIndianNumber is applied only to the label. It is also the React key, so the choices of a step
 * must differ from each other. A step without choices gives an empty column.
 */
import { StyleSheet } from 'react-native';
import { getIndianNumber, translate } from '../../../i18n';
import { direction } from '../../../platform/direction';
import { AppColors, letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../../ui';
import { CHAT_MODELS } from '../models';
import type { InputProps } from './types';

const { rh, rw } = Responsive;

/**
 * The height has a floor of 46: if rh(54) came to 40, a row would still be 46 high. As it is a
 * minimum, a long choice can wrap and make its row taller, and flexShrink on the text leaves room
 * for the badge.
 */
const styles = StyleSheet.create({
  choices: { gap: rh(10) },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rw(8),
    minHeight: Math.max(rh(54), 46),
    paddingHorizontal: rw(16),
    paddingVertical: rh(8),
    borderWidth: 1.5,
    borderRadius: rw(27),
    borderColor: AppColors.pumpkinOrange,
  },
  pressed: { backgroundColor: AppColors.offWhite },
  text: { ...letters('SemiBold', 17, AppColors.pumpkinOrange), flexShrink: 1, textAlign: 'center' },
  badge: letters('Bold', 13, AppColors.pumpkinOrange),
  // In English the label is an emoji, which needs no background.
  label: {
    color: AppColors.fullwhite,
    paddingHorizontal: rw(8),
    borderRadius: rw(10),
    overflow: 'hidden',
    backgroundColor: AppColors.pumpkinOrange,
  },
});

/** The answers that the script offers. A press sends one. */
export const ChoicesInput = ({ step, onAnswer }: InputProps) => (
  <TrivonaView style={styles.choices}>
    {step.choices?.map((choice, place) => (
      <TrivonaPressable
        key={choice}
        accessibilityRole="button"
        style={({ pressed }) => [styles.choice, pressed && styles.pressed]}
        onPress={() => onAnswer({ value: choice, text: choice })}
      >
        <TrivonaText style={styles.text}>{getIndianNumber(choice)}</TrivonaText>
        {step.model === CHAT_MODELS.TrainingTarget && place === 1 && (
          <TrivonaText style={[styles.badge, direction.isRightToLeft() && styles.label]}>
            {translate('Chat.recommended')}
          </TrivonaText>
        )}
      </TrivonaPressable>
    ))}
  </TrivonaView>
);
