import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { generateRandomValue } from '../../../helpers/numbers';
import { translate } from '../../../i18n';
import { windowSize } from '../../../platform/window';
import { COLORS, Responsive, TrivonaView } from '../../../ui';
import { ProgressBar } from '../../../widgets/gauges/ProgressBar';

const START = 10;
const TICK = 400;
/** Percent. The bar stops here, because it isn't known when the service will be done. */
const MOST = 85;

const styles = StyleSheet.create({
  // Without a height, so that the page doesn't move when the bar comes and goes.
  place: { height: 0, zIndex: 1 },
  bar: { position: 'absolute', top: 0, start: 0, borderRadius: 0 },
});

/** Shows that the service is working. The progress is invented. */
export function ServerProgressBar() {
  const [value, setValue] = useState(START);
  useEffect(() => {
    const timer = setInterval(() => setValue((now) => now + generateRandomValue(0, 15)), TICK);
    return () => clearInterval(timer);
  }, []);
  return (
    <TrivonaView style={styles.place}>
      <ProgressBar
        label={translate('screen.loading')}
        percentage={Math.min(MOST, value)}
        width={windowSize().width}
        height={Responsive.rh(2.5)}
        color={COLORS.primary.orange}
        style={styles.bar}
      />
    </TrivonaView>
  );
}
