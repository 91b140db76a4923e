import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../i18n';
import { State } from '../../store/state';
import { Responsive, TrivonaImage, TrivonaText } from '../../ui';
import { IMAGES } from '../../ui/assets';
import { letters } from '../../ui/components';
import { Bubble } from './Bubble';

const { rh, rw } = Responsive;

const SHOWN_MS = 3000;
const COLOR = '#333132';

const styles = StyleSheet.create({
  box: { width: rw(200), paddingVertical: rh(8), paddingHorizontal: rw(12), borderRadius: rw(8) },
  text: { ...letters('SemiBold', 13, 'white'), textAlign: 'center' },
  info: { width: rw(24), height: rw(24) },
});

const BUTTON = { accessibilityRole: 'button', hitSlop: rw(12) } as const;
/** The control inside already has a name for screen readers. */
const HIDDEN = { accessible: false, focusable: false };

interface BubbleTipProps {
  localizationKey: TextKey;
  /** A press on this opens the bubble. If it is a control, it has to be disabled for that. */
  children?: ReactNode;
}

/** Explains for a moment, at a tap, why something can't be done here. */
export function BubbleTip({ localizationKey, children }: BubbleTipProps) {
  const day = State.getActiveDay('Nutration');
  const [openedOn, setOpenedOn] = useState<number>();
  // The bubble belongs to the meals of a day that is no longer shown.
  if (openedOn !== undefined && openedOn !== day) setOpenedOn(undefined);
  const isOpen = openedOn === day;
  const close = () => setOpenedOn(undefined);

  useEffect(() => {
    if (!isOpen) return undefined;
    const timer = setTimeout(() => setOpenedOn(undefined), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [isOpen]);

  const text = translate(localizationKey);
  return (
    <Bubble
      isVisible={isOpen}
      label={text}
      color={COLOR}
      insets={{ left: rw(16), right: rw(16) }}
      boxStyle={styles.box}
      onClose={close}
      onPressBubble={close}
      onPressBackground={close}
      content={<TrivonaText style={styles.text}>{text}</TrivonaText>}
    >
      <Pressable
        {...(children ? HIDDEN : { ...BUTTON, accessibilityLabel: text })}
        onPress={() => setOpenedOn(day)}
      >
        {children ?? <TrivonaImage source={IMAGES.info} style={styles.info} />}
      </Pressable>
    </Bubble>
  );
}
