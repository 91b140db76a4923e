import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { type Unit, unitAfter } from '../../../helpers/withUnit';
import { shownNumber, translate } from '../../../i18n';
import { AppColors, LeftToRight, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets';
import { useAnnounced } from '../../../ui/useAnnounced';
import { HoldButton } from './HoldButton';
import { StepperPart } from './StepperPart';
import { stepFrom, twoDecimals } from './steps';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // As high as the large digits, on whichever side of the point they are.
  number: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'center',
    height: Responsive.rf(108),
  },
  point: letters('Bold', 56, '#000'),
  // Makes up for the empty space below the large digits.
  caption: {
    ...letters('Regular', 15, AppColors.dimGray),
    marginTop: -Responsive.rf(16),
    textAlign: 'center',
  },
});

export interface NumericStepperProps {
  value?: number;
  step?: number;
  /** Shows the decimals too, and lets the user change them. */
  isFractional?: boolean;
  fractionStep?: number;
  min?: number;
  max?: number;
  /** Turns the number into the text that is shown. */
  format?: (value?: number) => string | number;
  /** Called with each new number. The caller has to return it as `value`. */
  onChange?: (value: number) => void;
  /** The unit. */
  gran?: Unit;
  period?: string;
  textStyle?: StyleProp<TextStyle>;
}

/** A number between a minus and a plus button, in this order in every language. A held button repeats its step. */
export function NumericStepper(props: NumericStepperProps) {
  const { value = 0, step = 1, isFractional = false, fractionStep = 0.1, min = 0, max = 10_000 } = props;
  const { format = twoDecimals, onChange, period = '', textStyle } = props;
  const [part, setPart] = useState<'whole' | 'fraction'>('whole');
  /** A held button continues from this number, because the new `value` may come late. */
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

  const shown = shownNumber(format(value));
  const [whole, fraction = '0'] = shown.split('.');
  const unit = unitAfter(isFractional ? value : Math.trunc(value), props.gran);
  const announced = useAnnounced(`${isFractional ? shown : whole} ${unit}`.trim(), 'value');
  return (
    <TrivonaView>
      <LeftToRight style={styles.row}>
        <HoldButton label={translate('less.text')} SVGIcon={SVG.MinusOutlineSvg} {...button(-1)} />
        <TrivonaView {...announced} style={styles.number}>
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
      <TrivonaText style={styles.caption}>{`${unit} ${period}`}</TrivonaText>
    </TrivonaView>
  );
}
