/*
 * Lays a nearly opaque layer with a text and a button over its content, which is handed to
 * `Covered` whether it is locked or not. `guard` brings the unlocking layer, whose button either
 * calls `onUnlock` or shows `reason` in a balloon; `guardGoalTracking` brings the invitation, with
 * a callback of its own. The parent owns both flags, so a press doesn't open the content until the
 * parent changes them. The only state kept here is whether the balloon is showing.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ActionBtn, AnnouncedText, AppColors, letters, Responsive, TrivonaText, TrivonaView } from '../ui';
import { Covered } from '../ui/windows/Covered';

const { rh, rw } = Responsive;

/** Milliseconds that `reason` stays visible. */
const REASON_TIME = 3000;

/**
 * Both layers fill the wrapper, so they are as large as the content beneath. `balloon` has a
 * `zIndex` to stay above them. `caret` has no size of its own: its coloured bottom border between
 * two transparent ones forms a triangle that points up from the balloon's upper edge.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: rw(8),
    backgroundColor: 'rgba(255, 255, 255, 0.95)',
  },
  title: { ...letters('Bold', 17, AppColors.semiBlack), textAlign: 'center' },
  subtitle: { ...letters('SemiBold', 13, AppColors.dimGray), textAlign: 'center' },
  unlockFrame: { width: rw(300), maxWidth: '100%' },
  unlock: { height: rh(45) },
  locked: { height: rh(45), backgroundColor: '#f6f6f6' },
  lockedText: { color: AppColors.dimGray },
  start: { ...letters('Bold', 15, AppColors.semiBlack), textAlign: 'center' },
  // No fixed width: the text is longer in some languages.
  startFrame: { width: 'auto', minWidth: rw(119) },
  startButton: { minHeight: 44, paddingHorizontal: rw(20) },
  balloon: {
    position: 'absolute',
    zIndex: 1,
    start: '20%',
    bottom: '-4%',
    maxWidth: '75%',
    marginBottom: rh(16),
    padding: rw(10),
    borderRadius: 6,
    backgroundColor: AppColors.semiBlack,
  },
  reason: { ...letters('Regular', 12, '#fff'), textAlign: 'left' },
  caret: {
    position: 'absolute',
    end: '10%',
    bottom: '100%',
    borderStartWidth: rw(7),
    borderEndWidth: rw(7),
    borderBottomWidth: rw(8),
    borderStartColor: 'transparent',
    borderEndColor: 'transparent',
    borderBottomColor: AppColors.semiBlack,
  },
});

interface GuardedViewProps {
  children?: ReactNode;
  /** Locks the content. */
  guard?: boolean;
  /**
   * Drawn only by the `guard` layer. The invitation uses `subtitle` as its one text, and both
   * layers take `unlockText` for their button.
   */
  title?: string;
  subtitle?: string;
  unlockText?: string;
  /**
   * Counts as false when left out. Give a `reason` in that case, or the balloon opens without
   * text.
   */
  canUnlock?: boolean;
  onUnlock?: () => void;
  /** Why the content can't be unlocked yet. Shown when the locked button is pressed. */
  reason?: string;
  /** Covers the content with an invitation to start something new. */
  guardGoalTracking?: boolean;
  /**
   * Called on a press in the invitation, whatever `canUnlock` says.
   */
  onPressGoalTrackingGuradedView?: () => void;
}

/** Locks its content and says how to open it. */
export function GuardedView(props: GuardedViewProps) {
  const { canUnlock = false, subtitle, unlockText } = props;
  const [isExplaining, setExplaining] = useState(false);
  // The button of a locked view looks inactive but still takes presses, since a press is what
  // brings up the reason.
  const unlock = () => {
    if (canUnlock) return props.onUnlock?.();
    // Flips the current value, not the one from the render in which the press happened, because
    // the second call comes `REASON_TIME` later. One press on a view without a balloon shows it at
    // once and hides it after 3000 milliseconds.
    const turn = () => setExplaining((value) => !value);
    turn();
    setTimeout(turn, REASON_TIME);
  };
  return (
    <TrivonaView>
      <Covered isCovered={Boolean(props.guard || props.guardGoalTracking)}>{props.children}</Covered>
      {props.guard && (
        <TrivonaView style={styles.layer}>
          <TrivonaText style={styles.title}>{props.title}</TrivonaText>
          <TrivonaText style={styles.subtitle}>{subtitle}</TrivonaText>
          <ActionBtn
            native
            text={unlockText}
            containerStyle={styles.unlockFrame}
            style={canUnlock ? styles.unlock : styles.locked}
            textStyle={!canUnlock && styles.lockedText}
            onPress={unlock}
          />
        </TrivonaView>
      )}
      {props.guardGoalTracking && (
        <TrivonaView style={styles.layer}>
          <TrivonaText style={styles.start}>{subtitle}</TrivonaText>
          <ActionBtn
            native
            text={unlockText}
            containerStyle={styles.startFrame}
            style={styles.startButton}
            onPress={props.onPressGoalTrackingGuradedView}
          />
        </TrivonaView>
      )}
      {isExplaining && (
        <TrivonaView style={styles.balloon}>
          <TrivonaView style={styles.caret} />
          <AnnouncedText kind="notice" style={styles.reason}>
            {props.reason}
          </AnnouncedText>
        </TrivonaView>
      )}
    </TrivonaView>
  );
}
