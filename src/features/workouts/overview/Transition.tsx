/*
 * Shows a modal countdown that moves on once a second and then calls onComplete. The count alone
 * drives the ring, the text and the end, since each new count sets the next timeout.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { letters, RealProgressCircle, Responsive, TrivonaModal, TrivonaText } from '../../../ui';

const { rf, rw } = Responsive;

const SECOND = 1000;
/** Percentage of the ring at each count. */
const SHARES = [0, 35, 65, 100, 100];
/**
 * With five shares this is 4: counts 0 to 3 show as numbers, and 4 shows the go text for a second
 * of its own.
 */
const LAST = SHARES.length - 1;

const styles = StyleSheet.create({
  window: { alignItems: 'center', backgroundColor: 'rgba(0, 0, 0, .85)' },
  text: { ...letters('Bold', 47, '#fff'), lineHeight: rf(47) * 1.5, textAlign: 'center' },
});

const RING = { size: rw(125), thickness: 12, color: '#fff', unfilledColor: 'rgba(255, 255, 255, .2)' };

/** Counts to 3 before the workout's stopwatch starts. */
export function Transition({ onComplete }: { onComplete: () => void }) {
  const [count, setCount] = useState(0);
  const latest = useRef(onComplete);
  // Renewed on each render, so that a new callback is used without restarting the running second.
  latest.current = onComplete;
  useEffect(() => {
    const timer = setTimeout(() => (count < LAST ? setCount(count + 1) : latest.current()), SECOND);
    // Unmounting cancels the pending step, and with it onComplete.
    return () => clearTimeout(timer);
  }, [count]);
  return (
    <TrivonaModal isVisible label={translate('transition.go')} style={styles.window}>
      <RealProgressCircle percentage={SHARES[count]} style={RING} label={translate('transition.go')}>
        <TrivonaText style={styles.text}>{count < LAST ? count : translate('transition.go')}</TrivonaText>
      </RealProgressCircle>
    </TrivonaModal>
  );
}
