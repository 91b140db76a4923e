import { StyleSheet } from 'react-native';
import { getIndianNumber, translate } from '../../../i18n';
import { AppColors, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: rw(16),
    paddingVertical: rh(10),
  },
  likes: { flexDirection: 'row', alignItems: 'center', gap: rw(6) },
  text: letters('Regular', 14, AppColors.dimGray),
});

interface FeedInfoProps {
  motivationsCount?: number;
  commentsCount?: number;
  onCommentsPress?: () => void;
}

/** How many liked a post, and how many had something to say. */
export function FeedInfo({ motivationsCount = 0, commentsCount = 0, onCommentsPress }: FeedInfoProps) {
  const comments = translate(commentsCount === 1 ? 'feedInfo.comment' : 'feedInfo.comments');
  return (
    <TrivonaView style={styles.row}>
      <TrivonaView style={styles.likes}>
        <SVG.ClapSVG width={rw(20)} height={rw(20)} />
        <TrivonaText style={styles.text}>
          {`${getIndianNumber(motivationsCount)} ${translate('UserProgress.3a4')}`}
        </TrivonaText>
      </TrivonaView>
      <FadingButton disabled={!onCommentsPress} onPress={onCommentsPress}>
        <TrivonaText style={styles.text}>{`${getIndianNumber(commentsCount)} ${comments}`}</TrivonaText>
      </FadingButton>
    </TrivonaView>
  );
}
