/*
 * Fading blocks that hold the place of meals while these load, with a label that tells screen
 * readers so.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { Responsive } from '../../../ui';
import { Media } from '../../../widgets/placeholders/blocks';
import { Fading } from '../../../widgets/placeholders/Fading';

const { rh, scwidth } = Responsive;

const styles = StyleSheet.create({ list: { gap: rh(16) }, block: { width: '100%', borderRadius: 8 } });

/**
 * A block for the summary, then two of half of scwidth for meals. Worked out once, when the module
 * loads.
 */
const HEIGHTS = [rh(120), scwidth / 2, scwidth / 2];

/** Placeholders for the day's summary and its first meals. */
export const WaitingMeals = () => (
  <Fading aria-label={translate('screen.loading')} style={styles.list}>
    {HEIGHTS.map((height, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they never change
      <Media key={at} size={height} style={styles.block} />
    ))}
  </Fading>
);
