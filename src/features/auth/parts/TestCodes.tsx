import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { NormalBtn, TrivonaView } from '../../../ui';

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });

/**
 * For the stand-in service: lists its codes, since there are no printed ones. A touch on a code counts as scanning it.
 */
export function TestCodes({ onChoose }: { onChoose: (code: string) => void }) {
  const [codes, setCodes] = useState<string[]>([]);
  useEffect(() => {
    import('../../../services/testAccounts')
      .then(({ readTestData }) => readTestData())
      .then(({ qrCodes }) => setCodes(qrCodes))
      .catch(() => undefined);
  }, []);
  return (
    <TrivonaView style={styles.row}>
      {codes.map((code) => (
        <NormalBtn key={code} text={code} withArrow={false} onPress={() => onChoose(code)} />
      ))}
    </TrivonaView>
  );
}
