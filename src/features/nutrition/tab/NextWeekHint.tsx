/*
 * Remembers for each user whether the hint about next week is done with, and draws it until then.
 * The hook reads the stored flag when its owner mounts and hands out the state with a way to end
 * it. The component takes both, so the owner can also close the hint from elsewhere.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { getDataFromLocalStorage, setDataToLocalStorage, userKey } from '../../../store/localStorage';
import { State } from '../../../store/state';
import { letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { Pressing } from '../../../ui/components/Pressing';
import { isTourDone } from './tour/isTourDone';

const { rh, rw } = Responsive;

const COLOR = '#111827';
const POINTER = 12;

/**
 * The pointer is a square turned by 45 degrees. Its top is -12 / 2 = -6, so half of it stands out
 * above the box as a tip.
 */
const styles = StyleSheet.create({
  hint: {
    alignSelf: 'flex-end',
    marginTop: rh(8),
    paddingVertical: rh(8),
    paddingHorizontal: rw(16),
    borderRadius: 8,
    backgroundColor: COLOR,
  },
  pointer: {
    position: 'absolute',
    top: -POINTER / 2,
    end: rw(4),
    width: POINTER,
    height: POINTER,
    backgroundColor: COLOR,
    transform: [{ rotate: '45deg' }],
  },
  text: { ...letters('Bold', 14, 'white'), textAlign: 'center' },
});

const flag = () => userKey('seenNextWeekTooltip', State.getUser().id);

/** Whether the user has seen the hint about next week's meals. It is shown only once. */
export function useNextWeekHint() {
  // Counts as seen until the stored flag says otherwise.
  const [isSeen, setSeen] = useState(true);
  // A missing flag brings up the hint. A failed read leaves isSeen true, so the hint stays hidden.
  useEffect(() => {
    getDataFromLocalStorage<boolean>(flag()).then(
      (seen) => setSeen(seen === true),
      () => undefined,
    );
  }, []);
  const noteSeen = () => {
    if (isSeen) return;
    // The state changes first, so the hint goes at once even if storing the flag fails.
    setSeen(true);
    setDataToLocalStorage(flag(), true).catch(() => undefined);
  };
  return { isSeen, noteSeen };
}

/** Tells once, after the tour, where next week's meals are. */
export function NextWeekHint({ isSeen, noteSeen }: ReturnType<typeof useNextWeekHint>) {
  if (isSeen || !isTourDone()) return null;
  return (
    <Pressing style={styles.hint} onPress={noteSeen}>
      <TrivonaView style={styles.pointer} />
      <TrivonaText style={styles.text}>{translate('nextWeek.tooltip.text', true)}</TrivonaText>
    </Pressing>
  );
}
