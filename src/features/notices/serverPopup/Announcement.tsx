/*
 * Draws a popup of the service as a card in the middle of a dimmed window. Each part, from the
 * picture down to the note, appears only if the popup has a value for it. Closing and the button's
 * action are left to the parent through two callbacks.
 */
import { StyleSheet } from 'react-native';
import type { ServerPopup } from '../../../api/records';
import {
  ActionBtn,
  AppColors,
  CloseButton,
  ImageWithCaching,
  letters,
  Responsive,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
  Window,
  WindowTitle,
} from '../../../ui';

const { rh, rw } = Responsive;

/**
 * The card's width is capped by the space inside the window's padding: on a screen 320 wide, 320 −
 * 2 × 16 = 288 remain. `flexShrink` keeps a tall card within the window, where its content
 * scrolls.
 */
const styles = StyleSheet.create({
  window: { alignItems: 'center', justifyContent: 'center', padding: 16 },
  card: {
    flexShrink: 1,
    width: 350,
    maxWidth: '100%',
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
  content: {
    alignItems: 'center',
    gap: rh(8),
    paddingHorizontal: rw(24),
    paddingTop: rh(40),
    paddingBottom: rh(24),
  },
  close: {
    position: 'absolute',
    zIndex: 1,
    top: 12,
    end: 12,
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F3F3F3',
  },
  picture: { width: rw(94), height: rw(94), marginBottom: rh(8) },
  header: { ...letters('Bold', 22, AppColors.semiBlack), textAlign: 'center' },
  main: { ...letters('Bold', 15, AppColors.semiBlack), textAlign: 'center' },
  second: { ...letters('Regular', 14, AppColors.dimGray), textAlign: 'center' },
  button: { alignSelf: 'stretch', minHeight: 44, marginTop: rh(12) },
  note: { ...letters('Regular', 11, AppColors.dimGray), textAlign: 'center' },
});

interface AnnouncementProps {
  popup: ServerPopup;
  /**
   * Serves the close button and the back key alike.
   */
  onClose: () => void;
  /**
   * Nothing closes here on a press, so the parent has to do that as well.
   */
  onPress: () => void;
}

/**
 * The conditions are wrapped in `Boolean` because an empty string before `&&` would itself become
 * a child, and React Native doesn't accept bare text outside a text component.
 */
export const Announcement = ({ popup, onClose, onPress }: AnnouncementProps) => (
  <Window
    backdrop="rgba(0, 0, 0, .6)"
    label={popup.header || popup.main_text}
    style={styles.window}
    onBackKey={onClose}
  >
    <TrivonaView style={styles.card}>
      <CloseButton size={18} hitSlop={8} style={styles.close} onPress={onClose} />
      <TrivonaScrollView bounces={false} contentContainerStyle={styles.content}>
        {Boolean(popup.image) && (
          <ImageWithCaching withoutDefault source={popup.image} resizeMode="contain" style={styles.picture} />
        )}
        {Boolean(popup.header) && <WindowTitle style={styles.header}>{popup.header}</WindowTitle>}
        {Boolean(popup.main_text) && <TrivonaText style={styles.main}>{popup.main_text}</TrivonaText>}
        {Boolean(popup.second_text) && <TrivonaText style={styles.second}>{popup.second_text}</TrivonaText>}
        {Boolean(popup.action_text) && (
          <ActionBtn text={popup.action_text} style={[styles.button]} onPress={onPress} />
        )}
        {Boolean(popup.sub_text) && <TrivonaText style={styles.note}>{popup.sub_text}</TrivonaText>}
      </TrivonaScrollView>
    </TrivonaView>
  </Window>
);
