import { StyleSheet } from 'react-native';
import { AppColors, TrivonaLoading, TrivonaView } from '../../../ui';
import { NotLoaded } from '../../../widgets/placeholders';

export const FOOT_HEIGHT = 80;

const styles = StyleSheet.create({
  // The last post stays clear of a button that floats over the list.
  root: { height: FOOT_HEIGHT, paddingTop: 16 },
});

interface ListFootProps {
  isLoading: boolean;
  /** The next page couldn't be had. */
  isCutOff?: boolean;
  loadMore: () => void;
}

/** Under a list that comes page by page. */
export const ListFoot = ({ isLoading, isCutOff, loadMore }: ListFootProps) => (
  <>
    {isCutOff && <NotLoaded onRetry={loadMore} />}
    <TrivonaView style={styles.root}>
      {isLoading && <TrivonaLoading color={AppColors.pumpkinOrange} />}
    </TrivonaView>
  </>
);
