/*
 * Fills the place of the posts with a retry, a short text or nothing.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { AppColors, letters, Responsive, TrivonaText } from '../../../ui';
import { NotLoaded } from '../../../widgets/placeholders';

const styles = StyleSheet.create({
  text: { ...letters('Regular', 15, AppColors.dimGray), padding: Responsive.rw(24), textAlign: 'center' },
});

interface EmptyTimelineProps {
  isEmpty: boolean;
  hasFailed: boolean;
  loadMore: () => void;
}

/** Shown if there are no posts, or if they couldn't be loaded. */
export function EmptyTimeline({ isEmpty, hasFailed, loadMore }: EmptyTimelineProps) {
  // A failure goes first: with both flags set, the user gets the retry and isn't told that there
  // are no posts.
  if (hasFailed) return <NotLoaded onRetry={loadMore} />;
  // Null covers the remaining case, such as a first page that is still loading.
  return isEmpty ? <TrivonaText style={styles.text}>{translate('feed.empty', true)}</TrivonaText> : null;
}
