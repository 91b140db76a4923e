/*
 * Draws the bar over the cover of a card's page, with the back button at the start, the title in
 * the middle and the leave button, free tag or lock at the end. It keeps no scroll state: the page
 * passes `isOverContent`, and a change of it fades the background and the title together through
 * one shared opacity. The same flag frames the white controls at the end. Presses are only
 * reported to the page, which decides what to do.
 */
import { use, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { letters, Responsive, ThemeContext, TrivonaText, TrivonaView, useNativeDriver } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import { LockBadge } from '../LockBadge';
import { shortened } from './shortened';

const { rh, rw } = Responsive;
const FADE_MS = 100;
/**
 * Counted in characters, without the two dots that follow a cut title.
 */
const TITLE_LENGTH = 18;

const circle = {
  width: rw(32),
  height: rw(32),
  borderRadius: rw(16),
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: '#fff',
} as const;

/**
 * The header lies over the scrolling content. With 'box-none' its empty areas let touches through
 * to that content while the buttons still take theirs, and the background and title, set to
 * 'none', never take any, even when faded in.
 */
const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, start: 0, end: 0, pointerEvents: 'box-none' },
  background: {
    position: 'absolute',
    inset: 0,
    borderBottomWidth: 1,
    borderBottomColor: '#EEE',
    backgroundColor: '#fff',
    pointerEvents: 'none',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rw(8),
    height: Math.max(rh(45), 45),
    paddingHorizontal: rw(16),
    pointerEvents: 'box-none',
  },
  side: { flexDirection: 'row', alignItems: 'center', gap: rw(8) },
  title: { flex: 1, pointerEvents: 'none' },
  titleText: { ...letters('Bold', 15, '#383838'), textAlign: 'center' },
  circle,
  // Sets the button off from the content that scrolls below it.
  back: { ...circle, borderWidth: 1, borderColor: '#EEE' },
  framed: { borderWidth: 1, borderColor: '#DFDFDF' },
  action: {
    minHeight: rw(32),
    justifyContent: 'center',
    paddingHorizontal: rw(14),
    borderRadius: rw(16),
    backgroundColor: '#fff',
  },
  actionText: letters('SemiBold', 13, '#383838'),
  free: {
    ...letters('Bold', 12, '#fff'),
    paddingVertical: rh(2),
    paddingHorizontal: rw(12),
    borderRadius: rw(14),
    overflow: 'hidden',
    backgroundColor: '#00C853',
  },
  spacer: { width: rw(32) },
});

export interface HeaderProps {
  /** Whether the cover has scrolled away: then the header gets a background and the title. */
  isOverContent: boolean;
  /**
   * Without it the title stays empty, but its box still fills the middle and keeps the sides
   * apart.
   */
  stickyTitle?: string;
  /** Shown with `showFinishChallangeButton`. */
  leftButtonTitle?: string;
  /**
   * Called at once on a press. Asking for confirmation is up to the parent.
   */
  onPressHeaderLeft: () => void;
  onPressBack?: () => void;
  showFinishChallangeButton?: boolean;
  isLocked?: boolean;
  /**
   * Independent of `isLocked` and the leave button: whichever are set appear side by side.
   */
  isFree?: boolean;
}

/**
 * Gives an opacity that moves to 1 while `isShown` is true and to 0 while it is false. It starts
 * at 0, so a header that is first rendered with true still fades in.
 */
function useFade(isShown: boolean): Animated.Value {
  // The initializer function creates the value once, so renders during a fade keep the same one.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const run = Animated.timing(opacity, { toValue: Number(isShown), duration: FADE_MS, useNativeDriver });
    run.start();
    // Stops a fade that is still running when the flag flips, so that the next one starts from the
    // opacity reached so far and the two don't compete.
    return () => run.stop();
  }, [isShown, opacity]);
  return opacity;
}

/** Stays at the top while the content scrolls under it. */
export function Header(props: HeaderProps) {
  const { isOverContent, showFinishChallangeButton, isFree, isLocked } = props;
  const { common } = use(ThemeContext);
  const opacity = useFade(isOverContent);
  // The leave button and the lock get an outline once the header's background is white, where a
  // white button would have no visible edge.
  const frame = isOverContent && styles.framed;
  return (
    <TrivonaView style={styles.header}>
      <Animated.View style={[styles.background, { opacity }]} />
      <TrivonaView style={styles.row}>
        <FadingButton
          accessibilityLabel={translate('screen.back')}
          style={styles.back}
          onPress={props.onPressBack}
        >
          <SVG.ChevronRightSVG width={rw(20)} height={rw(20)} stroke="#383838" style={common.reverse} />
        </FadingButton>
        {/* Hidden from screen readers, because the content has the same title. */}
        <Animated.View aria-hidden style={[styles.title, { opacity }]}>
          <TrivonaText numberOfLines={1} style={styles.titleText}>
            {shortened(props.stickyTitle ?? '', TITLE_LENGTH, '..')}
          </TrivonaText>
        </Animated.View>
        <TrivonaView style={styles.side}>
          {showFinishChallangeButton && (
            <FadingButton style={[styles.action, frame]} onPress={props.onPressHeaderLeft}>
              <TrivonaText style={styles.actionText}>{props.leftButtonTitle}</TrivonaText>
            </FadingButton>
          )}
          {isFree && <TrivonaText style={styles.free}>{translate('LiveClasses.MetaData.free')}</TrivonaText>}
          {isLocked && <LockBadge style={frame} />}
          {!showFinishChallangeButton && !isFree && !isLocked && <TrivonaView style={styles.spacer} />}
        </TrivonaView>
      </TrivonaView>
    </TrivonaView>
  );
}
