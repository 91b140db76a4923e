/*
 * Draws a column of explained choices of which one can be picked, and sends the picked one with
 * its translated title. The caller supplies the choices and the earlier value; the pick is local
 * state until the send button is pressed. A press on a row only moves the mark, so the user can
 * change their mind before sending.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../../i18n';
import { AppColors, letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../../ui';
import type { IconComponent } from '../../../ui/assets';
import { SendButton } from '../../../widgets/inputs';
import type { InputProps } from './types';

const { rh, rw } = Responsive;
/**
 * The ring and its dot both derive from this size: with 16, the ring has a radius of 8, and the
 * dot is 8 wide with a radius of 4, so both are round.
 */
const RADIO = rw(17);

const styles = StyleSheet.create({
  rows: { gap: rh(10) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(12),
    minHeight: rh(72),
    paddingHorizontal: rw(14),
    paddingVertical: rh(8),
    borderWidth: 1.5,
    borderRadius: rw(12),
    borderColor: AppColors.gray30,
  },
  chosen: { borderColor: AppColors.pumpkinOrange90, backgroundColor: AppColors.OrangeTransparant30 },
  words: { flex: 1 },
  title: { ...letters('Bold', 17, AppColors.semiBlack), textAlign: 'left' },
  subTitle: { ...letters('Regular', 14, AppColors.dimGray), textAlign: 'left' },
  radio: {
    alignItems: 'center',
    justifyContent: 'center',
    width: RADIO,
    height: RADIO,
    borderRadius: RADIO / 2,
    borderWidth: 2,
    borderColor: AppColors.gray30,
  },
  chosenRadio: { borderColor: AppColors.pumpkinOrange90 },
  dot: {
    width: RADIO / 2,
    height: RADIO / 2,
    borderRadius: RADIO / 4,
    backgroundColor: AppColors.pumpkinOrange90,
  },
});

export interface RadioChoice {
  /**
   * Sent as the answer, compared with the earlier one and used as React key, so it must be unique
   * among the choices.
   */
  value: string;
  title: TextKey;
  subTitle: TextKey;
  /**
   * Without an icon its place in the row is left out, and the words take the space.
   */
  Icon?: IconComponent;
}

/**
 * Takes just two of the input props, so this component can't depend on the step or on other
 * answers.
 */
interface RadioQuestionProps extends Pick<InputProps, 'value' | 'onAnswer'> {
  choices: readonly RadioChoice[];
  /** The icon stands first and the radio mark last. */
  isIconFirst?: boolean;
}

/** One of a few choices, each with a line that explains it. */
export function RadioQuestion({ choices, isIconFirst = false, value, onAnswer }: RadioQuestionProps) {
  // The state holds the choice object, not its value. A value that matches no choice leaves it
  // undefined, which keeps the send button disabled.
  const [chosen, setChosen] = useState(() => choices.find((choice) => choice.value === value));
  return (
    <>
      <TrivonaView role="radiogroup" style={styles.rows}>
        {choices.map((choice) => {
          const { Icon, title, subTitle } = choice;
          // Compares objects, so the caller has to pass the same choice objects on each render.
          // With a newly built array the mark would vanish after the next render, though the old
          // pick could still be sent.
          const isChosen = choice === chosen;
          // The mark and the icon are built before the row, because isIconFirst decides which of
          // them stands at which end.
          const radio = (
            <TrivonaView style={[styles.radio, isChosen && styles.chosenRadio]}>
              {isChosen && <TrivonaView style={styles.dot} />}
            </TrivonaView>
          );
          const icon = Icon && (
            <Icon
              width={rw(32)}
              height={rw(32)}
              fill={isChosen ? AppColors.pumpkinOrange90 : AppColors.gray30}
            />
          );
          return (
            <TrivonaPressable
              key={choice.value}
              role="radio"
              aria-checked={isChosen}
              style={[styles.row, isChosen && styles.chosen]}
              onPress={() => setChosen(choice)}
            >
              {isIconFirst ? icon : radio}
              <TrivonaView style={styles.words}>
                <TrivonaText style={styles.title}>{translate(title)}</TrivonaText>
                <TrivonaText style={styles.subTitle}>{translate(subTitle)}</TrivonaText>
              </TrivonaView>
              {isIconFirst ? radio : icon}
            </TrivonaPressable>
          );
        })}
      </TrivonaView>
      <SendButton
        disabled={!chosen}
        onPress={() => chosen && onAnswer({ value: chosen.value, text: translate(chosen.title) })}
      />
    </>
  );
}
