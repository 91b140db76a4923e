import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { shownNumber, translate } from '../../../i18n';
import { AppColors, LeftToRight, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets';
import { HoldButton } from './HoldButton';
import { StepperPart } from './StepperPart';
import { stepFrom, twoDecimals } from './steps';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // As high as the large letters, whichever side of the point has them.
  number: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'center',
    height: Responsive.rf(108),
  },
  point: letters('Bold', 56, '#000'),
  // The large letters have much air below them.
  caption: {
    ...letters('Regular', 15, AppColors.gray90),
    marginTop: -Responsive.rf(16),
    textAlign: 'center',
  },
});

export interface NumericStepperProps {
  value?: number;
  step?: number;
  /** Shows what follows the point, and lets the user step it too. */
  isFractional?: boolean;
  fractionStep?: number;
  min?: number;
  max?: number;
  /** The text that the number is shown by. */
  format?: (value?: number) => string | number;
  /** With each new number; it shows once it comes back as `value`. */
  onChange?: (value: number) => void;
  /** The unit. */
  gran?: string;
  period?: string;
  textStyle?: StyleProp<TextStyle>;
}

/** A number between a minus and a plus, in this order in every language. They go on while they are held. */
export function NumericStepper(props: NumericStepperProps) {
  const { value = 0, step = 1, isFractional = false, fractionStep = 0.1, min = 0, max = 10_000 } = props;
  const { format = twoDecimals, onChange, gran = '', period = '', textStyle } = props;
  const [part, setPart] = useState<'whole' | 'fraction'>('whole');
  /** A held button goes on from here: the owner may answer late. */
  const sent = useRef(value);

  const isWhole = part === 'whole';
  const size = isWhole ? step : fractionStep;
  const next = (from: number, way: 1 | -1) =>
    isWhole || isFractional ? stepFrom(from, way * size, { min, max }) : undefined;
  const button = (way: 1 | -1) => ({
    disabled: next(value, way) === undefined,
    onStep(isOn: boolean): boolean {
      const result = next(isOn ? sent.current : value, way);
      if (result === undefined) return false;
      sent.current = result;
      onChange?.(result);
      return true;
    },
  });

  const [whole, fraction = '0'] = shownNumber(format(value)).split('.');
  return (
    <TrivonaView>
      <LeftToRight style={styles.row}>
        <HoldButton label={translate('less.text')} SVGIcon={SVG.MinusOutlineSvg} {...button(-1)} />
        <TrivonaView style={styles.number} aria-live="polite">
          <StepperPart
            text={whole}
            isSelected={isWhole}
            onSelect={isFractional ? () => setPart('whole') : undefined}
            style={textStyle}
          />
          {isFractional && (
            <>
              <TrivonaText style={[styles.point, textStyle]}>.</TrivonaText>
              <StepperPart
                text={fraction}
                isSelected={!isWhole}
                onSelect={() => setPart('fraction')}
                style={textStyle}
              />
            </>
          )}
        </TrivonaView>
        <HoldButton label={translate('text.more')} SVGIcon={SVG.PlusOutlineSvg} {...button(1)} />
      </LeftToRight>
      <TrivonaText style={styles.caption}>{`${gran} ${period}`}</TrivonaText>
    </TrivonaView>
  );
}
