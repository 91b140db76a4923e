/*
 * Shows the number of cheers at one end of a row and the number of comments at the other. The
 * comments can be pressed only if `onCommentsPress` is given. Without it the area is disabled and
 * has no button role, so a screen reader doesn't offer an action that isn't there.
 */
import { StyleSheet } from 'react-native';
import { counted } from '../../../i18n';
import { AppColors, letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;

/**
 * The comments are a press target, so they keep a height of 44 however small the screen scale is.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: rw(16),
    minHeight: Math.max(rh(48), 44),
  },
  likes: { flexDirection: 'row', alignItems: 'center', gap: rw(6) },
  comments: { justifyContent: 'center', minHeight: 44 },
  text: letters('Regular', 14, AppColors.dimGray),
});

interface FeedInfoProps {
  /**
   * A count that is left out is shown as 0.
   */
  motivationsCount?: number;
  commentsCount?: number;
  onCommentsPress?: () => void;
}

/** The number of likes and comments of a post. */
export function FeedInfo({ motivationsCount = 0, commentsCount = 0, onCommentsPress }: FeedInfoProps) {
  return (
    <TrivonaView style={styles.row}>
      <TrivonaView style={styles.likes}>
        <SVG.ClapSVG width={rw(20)} height={rw(20)} />
        <TrivonaText style={styles.text}>{counted(motivationsCount, 'cheer')}</TrivonaText>
      </TrivonaView>
      <TrivonaPressable
        accessibilityRole={onCommentsPress && 'button'}
        disabled={!onCommentsPress}
        style={styles.comments}
        onPress={onCommentsPress}
      >
        <TrivonaText style={styles.text}>{counted(commentsCount, 'comment')}</TrivonaText>
      </TrivonaPressable>
    </TrivonaView>
  );
}
