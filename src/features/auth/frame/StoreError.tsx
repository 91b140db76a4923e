import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { failureWords } from '../../../store/failureWords';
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

/** Tells why the last attempt failed: `own` if the screen knows the reason itself, otherwise the store's error. */
export function StoreError({ own }: { own?: string }) {
  const error = useSelector(({ appState }: RootState) => own ?? appState.error);
  return error && <AnnouncedText style={styles.text}>{failureWords(error)}</AnnouncedText>;
}
