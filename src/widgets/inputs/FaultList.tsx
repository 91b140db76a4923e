import { StyleSheet } from 'react-native';
import { getIndianNumber } from '../../i18n';
import { COLORS, letters, TrivonaText, TrivonaView } from '../../ui';

const styles = StyleSheet.create({
  fault: { ...letters('SemiBold', 14, COLORS.red.r600), textAlign: 'center' },
});

/** The errors in a form, shown above it. */
export const FaultList = ({ faults }: { faults: string[] }) =>
  faults.length > 0 && (
    <TrivonaView accessibilityRole="alert">
      {faults.map((fault) => (
        <TrivonaText key={fault} style={styles.fault}>
          {`\u26A0\uFE0F ${getIndianNumber(fault)}`}
        </TrivonaText>
      ))}
    </TrivonaView>
  );
