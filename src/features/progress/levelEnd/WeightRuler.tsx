/*
 * Wraps a line gauge for picking a weight. Its ends come from the configured range of the weight
 * metric, narrowed to the weights that `isValidWeight` accepts, and a text explains the limit if
 * anything was cut off.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { METRIC_IDS } from '../../../api/metricIds';
import { isValidWeight } from '../../../helpers/isValidWeight';
import { translate } from '../../../i18n';
import { METRIC_CONFIGS } from '../../../services/metrics/catalogue';
import { AppColors, letters, Responsive, TrivonaText } from '../../../ui';
import { LineGauge } from '../../../widgets/gauges';

const { rh, rw } = Responsive;

const { min, max } = METRIC_CONFIGS[METRIC_IDS.WEIGHT];
/**
 * Both ends are included, hence the `+ 1`: a range from 40 to 42 gives three weights.
 */
const ALL = Array.from({ length: max - min + 1 }, (_, place) => min + place);

const RULER = {
  container: { borderColor: 'transparent', backgroundColor: 'transparent' },
  intervalValue: { opacity: 1 },
};

const styles = StyleSheet.create({
  limit: {
    ...letters('Regular', 14, AppColors.dimGray),
    marginTop: rh(12),
    marginHorizontal: rw(20),
    textAlign: 'center',
  },
});

interface WeightRulerProps {
  weight: number;
  onChange: (weight: number) => void;
}

/** In whole kilograms. Limited to what a running challenge accepts. */
export function WeightRuler({ weight, onChange }: WeightRulerProps) {
  // Worked out once per mount, so the ends can't move while the user picks. Only the first and
  // last entries reach the gauge. With a last weight of 80.4 and a limit of 5 kg either way, the
  // whole kilograms run from 76 to 85.
  const [valid] = useState(() => ALL.filter(isValidWeight));
  return (
    <>
      <LineGauge
        label={translate('levelEnd.weight.title')}
        unit={translate('Profile.units.kg')}
        min={valid[0]}
        max={valid[valid.length - 1]}
        value={weight}
        largeInterval={5}
        styles={RULER}
        onChange={onChange}
      />
      {valid.length < ALL.length && (
        <TrivonaText style={styles.limit}>{translate('update.weight.error', true)}</TrivonaText>
      )}
    </>
  );
}
