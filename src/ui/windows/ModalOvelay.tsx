/*
 * Turns a plain message object into a bottom sheet with a round picture, texts, bullet points and
 * buttons. `ModalOvelay` passes the label, the closing handler and the children to `OverlaySheet`,
 * which mounts them only while `show` and `model` are both set. The texts lie in a scroll view and
 * the buttons below it, so a long message doesn't push the buttons away. Nothing here remembers a
 * choice: the handlers report it, and the parent closes the sheet.
 */
import { StyleSheet, View } from 'react-native';
import { AppColors } from '../AppColors';
import { type IconKey, SVG } from '../assets/SVG';
import { COLORS } from '../colors';
import { letters } from '../components/letters';
import { StickyBottomButton } from '../components/StickyBottomButton';
import { rh, rw } from '../Responsive';
import { TrivonaScrollView } from '../wrappers/TrivonaScrollView';
import { TrivonaText } from '../wrappers/TrivonaText';
import { OverlaySheet } from './OverlaySheet';

const { darkgrey, dimGray, pumpkinOrange } = AppColors;

/**
 * `colour` fills the icon and `face` the disc behind it. The keys are strings, so a result such as
 * `true` has to arrive as "true" to get the check mark.
 */
const PICTURES: Record<string, { icon: IconKey; colour: string; face: string }> = {
  first: { icon: 'ChangeSVG', colour: pumpkinOrange, face: COLORS.orange.o50 },
  false: { icon: 'WarningSVG', colour: COLORS.yellow.y500, face: COLORS.yellow.y50 },
  true: { icon: 'CheckMark', colour: COLORS.green.g500, face: COLORS.green.g50 },
};

/**
 * `panel` goes to the sheet and keeps a tenth of the height free above a long message, where the
 * backdrop can still be touched. In `picture` the radius is half the width, which makes a circle.
 */
const styles = StyleSheet.create({
  panel: { maxHeight: '90%' },
  content: { alignItems: 'center', gap: rh(12), paddingHorizontal: rw(24), paddingVertical: rh(24) },
  picture: {
    width: rw(100),
    height: rw(100),
    borderRadius: rw(50),
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { ...letters('Bold', 24, darkgrey), textAlign: 'center' },
  description: { ...letters('Regular', 14, dimGray), textAlign: 'center' },
  items: { alignSelf: 'stretch', gap: rh(8) },
  item: { flexDirection: 'row', alignItems: 'center', gap: rw(10) },
  bullet: { width: rw(8), height: rw(8), borderRadius: rw(4), backgroundColor: darkgrey },
  itemText: { ...letters('Bold', 13, dimGray), flexShrink: 1, textAlign: 'left' },
  // The buttons are almost as wide as the window, but the parent may be narrower.
  buttons: { gap: rh(8), paddingBottom: rh(16), paddingHorizontal: 10 },
});

function Picture({ icon }: { icon: string }) {
  // A key that isn't in the table, such as "done", gives undefined. Without the check below,
  // reading `picture.icon` would throw; with it the message just has no picture.
  const picture = PICTURES[icon];
  if (!picture) return null;
  const Icon = SVG[picture.icon];
  return (
    <View style={[styles.picture, { backgroundColor: picture.face }]}>
      <Icon width={rw(48)} height={rw(48)} fill={picture.colour} />
    </View>
  );
}

interface ChoiceProps {
  text?: string;
  /**
   * Comes from comparing `defaultButton` with "ok" and with "close", so one button at most is
   * filled. Any other value leaves both white.
   */
  isDefault: boolean;
  onPress?: () => void;
}

/**
 * Fill and text swap their two colours with `isDefault`, while the border stays orange and so
 * stands out only on the white button. A missing handler makes the press do nothing.
 */
const Choice = ({ text, isDefault, onPress }: ChoiceProps) => (
  <StickyBottomButton
    text={text}
    borderColor={pumpkinOrange}
    bgColor={isDefault ? pumpkinOrange : 'white'}
    textColor={isDefault ? 'white' : pumpkinOrange}
    onPress={() => onPress?.()}
  />
);

export interface OverlayMessage {
  /** A key of `PICTURES`: "first", "false" or "true". */
  icon: string;
  /**
   * Also the label of the sheet for screen readers.
   */
  title?: string;
  description?: string;
  /**
   * Each text is the React key of its row as well, so no two may be equal.
   */
  items?: string[];
  ok?: string;
  close?: string;
  /**
   * Leaving out `ok` or `close` doesn't remove a button; only this flag and `hideclose` do.
   */
  hideok?: boolean;
  hideclose?: boolean;
  /** The filled button: "ok" or "close". */
  defaultButton?: string;
}

interface ModalOvelayProps {
  show?: boolean;
  /** Without it nothing shows. */
  model?: OverlayMessage | null;
  onOk?: () => void;
  /**
   * Called by the close button, by a touch on the backdrop and by the back key.
   */
  onClose?: () => void;
}

/** A sheet over its parent with a message and up to two buttons. */
export const ModalOvelay = ({ show, model, onOk, onClose }: ModalOvelayProps) => (
  <OverlaySheet isShown={Boolean(show && model)} label={model?.title} style={styles.panel} onClose={onClose}>
    {model && (
      <>
        <TrivonaScrollView contentContainerStyle={styles.content}>
          <Picture icon={model.icon} />
          <TrivonaText accessibilityRole="header" style={styles.title}>
            {model.title}
          </TrivonaText>
          <TrivonaText style={styles.description}>{model.description}</TrivonaText>
          <View style={styles.items}>
            {model.items?.map((item) => (
              <View key={item} style={styles.item}>
                <View style={styles.bullet} />
                <TrivonaText style={styles.itemText}>{item}</TrivonaText>
              </View>
            ))}
          </View>
        </TrivonaScrollView>
        <View style={styles.buttons}>
          {!model.hideok && (
            <Choice text={model.ok} isDefault={model.defaultButton === 'ok'} onPress={onOk} />
          )}
          {!model.hideclose && (
            <Choice text={model.close} isDefault={model.defaultButton === 'close'} onPress={onClose} />
          )}
        </View>
      </>
    )}
  </OverlaySheet>
);
