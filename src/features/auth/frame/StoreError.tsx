import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { failureWords } from '../../../store/failureWords';
import { root } from '../../../store/root';
import type { RootState } from '../../../store/types';
import { AnnouncedText, COLORS, letters, Responsive } from '../../../ui';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  text: {
    ...letters('SemiBold', 14, COLORS.red.r700),
    alignSelf: 'stretch',
    paddingVertical: rh(8),
    paddingHorizontal: rw(12),
    borderRadius: rw(12),
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: COLORS.red.r50,
  },
});

/** Also counts an error that returns before the screen was drawn without it. */
function useErrorCount(): number {
  const [count, setCount] = useState(0);
  useEffect(() => {
    let { error: known } = root.state.appState;
    return root.subscribe(() => {
      const { error } = root.state.appState;
      if (error && !known) setCount((before) => before + 1);
      known = error;
    });
  }, []);
  return count;
}

/** Tells why the last attempt failed: `own` if the screen knows the reason itself, otherwise the store's error. */
export function StoreError({ own }: { own?: string }) {
  const error = useSelector(({ appState }: RootState) => own ?? appState.error);
  const count = useErrorCount();
  // Mounted anew for each error, so that screen readers say the same one again.
  return (
    error && (
      <AnnouncedText key={count} style={styles.text}>
        {failureWords(error)}
      </AnnouncedText>
    )
  );
}
