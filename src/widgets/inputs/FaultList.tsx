import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getIndianNumber } from '../../i18n';
import { COLORS, letters, TrivonaText, TrivonaView } from '../../ui';
import { useAnnounced } from '../../ui/useAnnounced';

const styles = StyleSheet.create({
  fault: { ...letters('SemiBold', 14, COLORS.red.r600), textAlign: 'center' },
});

interface FaultListProps {
  /** A new list for each check of the form. */
  faults: string[];
}

const Faults = ({ faults }: FaultListProps) => (
  <TrivonaView {...useAnnounced(getIndianNumber(faults.join('\n')))}>
    {faults.map((fault) => (
      <TrivonaText key={fault} style={styles.fault}>
        {`\u26A0\uFE0F ${getIndianNumber(fault)}`}
      </TrivonaText>
    ))}
  </TrivonaView>
);

/** The errors in a form, shown above it. */
export function FaultList({ faults }: FaultListProps) {
  const [checked, setChecked] = useState({ faults, count: 0 });
  if (checked.faults !== faults) setChecked({ faults, count: checked.count + 1 });
  // Mounted anew for each check, so that screen readers say the same errors again.
  return faults.length > 0 && <Faults key={checked.count} faults={faults} />;
}
