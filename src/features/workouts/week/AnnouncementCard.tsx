/*
 * Shows a centered card with a clapping picture, a title, a message and one button. Texts, action
 * and busy state all come from the parent; the card itself holds no state.
 */
import type { Ref } from 'react';
import { StyleSheet, type View } from 'react-native';
import {
  ActionBtn,
  AppColors,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets';

const { rh, rw } = Responsive;

/**
 * Side of the white disc; half of it as the border radius makes the square round.
 */
const CIRCLE = rw(65);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: rh(8),
    marginTop: rh(16),
    padding: rw(20),
    borderRadius: 8,
    backgroundColor: 'rgba(255, 185, 4, 0.1)',
  },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
    backgroundColor: 'white',
  },
  picture: { width: rw(55), height: rw(55) },
  title: { ...letters('Bold', 18, AppColors.semiBlack), textAlign: 'center' },
  message: { ...letters('Regular', 14, 'rgba(27, 27, 27, 0.7)'), textAlign: 'center' },
  frame: { marginTop: rh(8), borderRadius: 4 },
});

/**
 * The scaled height gives way to minHeight on small screens: where rh(42) comes to 38, the button
 * is still 44 high.
 */
const BUTTON = { height: rh(42), minHeight: 44, borderRadius: 4 };

interface AnnouncementCardProps {
  /**
   * Points to the card's outer view, so a parent can measure or locate the whole card.
   */
  ref?: Ref<View>;
  title?: string;
  message?: string;
  buttonTitle?: string;
  /**
   * Called without the press event. If it is left out, a press does nothing.
   */
  onAction?: () => void;
  isBusy?: boolean;
}

export const AnnouncementCard = ({
  ref,
  title,
  message,
  buttonTitle,
  onAction,
  isBusy,
}: AnnouncementCardProps) => (
  <TrivonaView ref={ref} style={styles.card}>
    <TrivonaView style={styles.circle}>
      <TrivonaImage source={IMAGES.clap} resizeMode="contain" style={styles.picture} />
    </TrivonaView>
    <TrivonaText accessibilityRole="header" style={styles.title}>
      {title}
    </TrivonaText>
    <TrivonaText style={styles.message}>{message}</TrivonaText>
    <ActionBtn
      native
      text={buttonTitle}
      loading={isBusy}
      containerStyle={styles.frame}
      style={BUTTON}
      onPress={() => onAction?.()}
    />
  </TrivonaView>
);
