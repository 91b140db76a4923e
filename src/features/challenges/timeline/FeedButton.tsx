/*
 * Draws two equally wide buttons, one that toggles a like and one for commenting. No state is held
 * here: `isLiked` picks the callback, the icon, the text colour and the selected state, so a press
 * changes the look only once the parent passes a new value. `memo` can skip a redraw only if the
 * parent keeps its callbacks the same.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '../../../i18n';
import {
  AppColors,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets';

const { rh, rw } = Responsive;

/**
 * The height follows the screen but has a lower limit: if `rh(48)` came to 40, the buttons would
 * still be 44 high.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    marginHorizontal: rw(16),
    borderTopWidth: 1,
    borderTopColor: AppColors.gray50,
  },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rw(8),
    minHeight: Math.max(rh(48), 44),
  },
  icon: { width: rw(22), height: rw(22) },
  text: letters('SemiBold', 14, AppColors.dimGray),
  active: { color: AppColors.pumpkinOrange },
});

interface FeedButtonProps {
  containerStyle?: StyleProp<ViewStyle>;
  onComment?: () => void;
  /**
   * A press runs one of these two, never both: `unlikeAction` if `isLiked` is true, otherwise
   * `likeAction`.
   */
  likeAction: () => void;
  unlikeAction: () => void;
  isLiked: boolean;
}

/** The buttons to like a post and to comment on it. */
export const FeedButton = memo(
  ({ containerStyle, onComment, likeAction, unlikeAction, isLiked }: FeedButtonProps) => (
    <TrivonaView style={[styles.row, containerStyle]}>
      <TrivonaPressable
        accessibilityRole="button"
        accessibilityState={{ selected: isLiked }}
        style={styles.button}
        onPress={isLiked ? unlikeAction : likeAction}
      >
        <TrivonaImage
          source={(isLiked ? IMAGES.feedActiveLikeHand : IMAGES.feedLikeHand) as number}
          resizeMode="contain"
          style={styles.icon}
        />
        <TrivonaText style={[styles.text, isLiked && styles.active]}>{translate('feed.Like')}</TrivonaText>
      </TrivonaPressable>
      <TrivonaPressable accessibilityRole="button" style={styles.button} onPress={onComment}>
        <TrivonaImage source={IMAGES.feedComment as number} resizeMode="contain" style={styles.icon} />
        <TrivonaText style={styles.text}>{translate('feed.comment')}</TrivonaText>
      </TrivonaPressable>
    </TrivonaView>
  ),
);
