/*
 * Shows a tip in one of four forms, held in a single state. It starts `small`, with the face and
 * the first words, or `aside`, with the face alone, if this text has stepped aside before. A press
 * on either leads to `whole`, a layer over the surrounding view, and closing that leads to
 * `closed`, which draws nothing. The module `tipAside` decides when a small tip steps aside, and
 * `roomForTip` tells pages how much space to leave for the face.
 */
import { useState } from 'react';
import { type ImageRequireSource, Pressable, StyleSheet, TouchableOpacity } from 'react-native';
import { truncate } from '../../helpers/texts';
import { translate } from '../../i18n';
import { AppColors } from '../AppColors';
import { IMAGES } from '../assets/IMAGES';
import { SVG } from '../assets/SVG';
import { rh, rw } from '../Responsive';
import { useBackKey } from '../windows/useBackKey';
import { useSecondTap } from '../windows/useSecondTap';
import { TrivonaView } from '../wrappers/plain';
import { TrivonaImage } from '../wrappers/TrivonaImage';
import { TrivonaText } from '../wrappers/TrivonaText';
import { generateShadow } from './generateShadow';
import { letters } from './letters';
import { hasSteppedAside, useSteppingAside } from './tipAside';

/**
 * How much of the text the small bubble shows; the whole text appears only in `WholeTip`.
 */
const WORDS = 6;
/**
 * Side of the face before scaling. `roomForTip` adds 4 to it for the `paddingTop` of `avatar`, so
 * a change of that padding has to be made there too.
 */
const PICTURE = 42;
const BLACK = AppColors.semiBlack;

/**
 * Shared by the small tip and the full layer. Being absolute, they take no room in the page's
 * layout, which is why a page has to add `roomForTip` itself.
 */
const place = { position: 'absolute', zIndex: 1000 } as const;

const styles = StyleSheet.create({
  small: {
    ...place,
    start: rw(16),
    end: rw(16),
    flexDirection: 'row',
    alignItems: 'flex-end',
    pointerEvents: 'box-none',
  },
  // Closer to the edge, since the links of most cards begin beside the coach's face.
  aside: { start: rw(6) },
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  avatar: {
    paddingTop: rw(4),
    paddingHorizontal: rw(4),
    borderRadius: rw(25),
    overflow: 'hidden',
    backgroundColor: AppColors.pumpkinOrange,
  },
  picture: { width: rw(PICTURE), height: rw(PICTURE) },
  tail: {
    borderBottomWidth: rw(8),
    borderStartWidth: rw(8),
    borderColor: 'transparent',
    borderBottomColor: 'white',
  },
  bubble: {
    flexShrink: 1,
    gap: rh(10),
    paddingHorizontal: rw(14),
    paddingVertical: rh(10),
    borderRadius: rw(10),
    borderBottomStartRadius: 0,
    backgroundColor: 'white',
    ...generateShadow(4),
  },
  beginning: { ...letters('Regular', 13, BLACK), maxWidth: rw(270), textAlign: 'left' },
  more: { ...letters('Bold', 11, AppColors.pumpkinOrange), textAlign: 'left' },
  layer: {
    ...place,
    inset: 0,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: rh(32),
    paddingHorizontal: rw(16),
    backgroundColor: '#00000026',
  },
  card: {
    minWidth: '90%',
    alignItems: 'center',
    gap: rh(10),
    paddingTop: rh(16),
    paddingHorizontal: rw(16),
    borderRadius: rw(10),
    backgroundColor: 'white',
  },
  title: { ...letters('Bold', 13, AppColors.pumpkinOrange), textAlign: 'center' },
  text: { ...letters('Regular', 15, BLACK), textAlign: 'center' },
  disc: {
    width: rw(46),
    height: rw(46),
    borderRadius: rw(23),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
    transform: [{ translateY: rh(20) }],
  },
  close: {
    width: rw(36),
    height: rw(36),
    borderRadius: rw(18),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#C7C7C7',
  },
});

/**
 * The default for both `roomForTip` and the `bottom` of `TooltipBubble`. A caller that gives one
 * of them another distance has to give it to the other as well, or the padding no longer fits the
 * place of the face.
 */
const ABOVE_EDGE = rh(32);

/** The padding at the end of a page with a tip, so that the coach's face doesn't cover its last lines. */
export const roomForTip = (bottom = ABOVE_EDGE): number => bottom + rw(PICTURE + 4) + rh(16);

/** The full tip, over its whole screen. A tap anywhere closes it. */
function WholeTip({ text, onClose }: { text: string; onClose: () => void }) {
  // The back key closes the tip just as a tap does. Returning true follows React Native's
  // convention for a back press that has been dealt with.
  useBackKey(() => {
    onClose();
    return true;
  });
  // Asked at each press: if it answers true, the press is dropped and `onClose` isn't called.
  const isSecondTap = useSecondTap();
  return (
    <Pressable accessibilityRole="button" onPress={() => isSecondTap() || onClose()} style={styles.layer}>
      <TrivonaView style={styles.card}>
        <TrivonaText style={styles.title}>{translate('tooltip.bubble.today.advice.text')}</TrivonaText>
        <TrivonaText style={styles.text}>{text}</TrivonaText>
        <TrivonaView style={styles.disc}>
          <TrivonaView style={styles.close}>
            <SVG.CloseIconSVG width={rw(10)} height={rw(10)} fill="white" strokeWidth={4} />
          </TrivonaView>
        </TrivonaView>
      </TrivonaView>
    </Pressable>
  );
}

interface TooltipBubbleProps {
  text: string;
  avatar?: ImageRequireSource;
  /** The distance from the lower edge. */
  bottom?: number;
  /** Called when the user opens the whole tip. */
  onPress?: () => void;
  /** Called when the user has closed the full tip. */
  onClose?: () => void;
}

/**
 * A tip of the coach at the lower edge of its screen. After a few seconds only the coach's face is left, which still
 * opens the tip.
 */
export function TooltipBubble(props: TooltipBubbleProps) {
  const { text, avatar = IMAGES.CoachAvatar, bottom = ABOVE_EDGE, onPress, onClose } = props;
  // The initial form is worked out only when the component mounts. Another `text` in the same
  // instance keeps the current form, so a closed tip stays closed.
  const [form, setForm] = useState<'small' | 'aside' | 'whole' | 'closed'>(() =>
    hasSteppedAside(text) ? 'aside' : 'small',
  );
  // The updater looks at the form at the moment of the call. Only a small tip shrinks to the face;
  // one that the user has opened or closed meanwhile is left as it is.
  useSteppingAside(text, () => setForm((now) => (now === 'small' ? 'aside' : now)));
  // The returns for `closed` and `whole` come after all hooks, so that their order is the same in
  // each form.
  if (form === 'closed') return null;
  if (form === 'whole') {
    // Nothing leads out of `closed` again, so `onClose` is called after the last change of form.
    // Both the back key and a tap end up here.
    const close = () => {
      setForm('closed');
      onClose?.();
    };
    return <WholeTip text={text} onClose={close} />;
  }
  const open = () => {
    setForm('whole');
    onPress?.();
  };
  // With the bubble gone the button holds no text, so it gets a label for screen readers. In the
  // small form the label is left undefined, since the texts inside can be read.
  const isAside = form === 'aside';
  return (
    <TrivonaView style={[styles.small, isAside && styles.aside, { bottom }]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={isAside ? translate('tooltip.bubble.today.advice.text') : undefined}
        activeOpacity={0.8}
        onPress={open}
        style={styles.row}
      >
        <TrivonaView style={styles.avatar}>
          <TrivonaImage source={avatar as number} style={styles.picture} />
        </TrivonaView>
        {!isAside && (
          <>
            <TrivonaView style={styles.tail} />
            <TrivonaView style={styles.bubble}>
              <TrivonaText style={styles.beginning}>{truncate(text, WORDS)}</TrivonaText>
              <TrivonaText style={styles.more}>
                {translate('tooltip.bubble.more.information.text', true)}
              </TrivonaText>
            </TrivonaView>
          </>
        )}
      </TouchableOpacity>
    </TrivonaView>
  );
}
