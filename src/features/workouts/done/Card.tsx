import { StyleSheet, type ViewProps } from 'react-native';
import { generateShadow, Responsive, TrivonaView } from '../../../ui';

const { rh } = Responsive;

const styles = StyleSheet.create({
  card: {
    ...generateShadow(2),
    shadowOpacity: 0.08,
    padding: 16,
    borderRadius: 8,
    marginHorizontal: 28,
    marginBottom: rh(16),
    backgroundColor: '#fff',
  },
});

/** The white panel of the sheet after a workout. */
export const Card = ({ style, ...others }: ViewProps) => (
  <TrivonaView {...others} style={[styles.card, style]} />
);
