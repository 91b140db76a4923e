import { StyleSheet } from 'react-native';
import { AppColors, TrivonaLoading, TrivonaView } from '../../../ui';
import { NotLoaded } from '../../../widgets/placeholders';

export const FOOT_HEIGHT = 80;

const styles = StyleSheet.create({
  // Keeps the last row clear of a button that floats over the list.
  root: { height: FOOT_HEIGHT, paddingTop: 16 },
});

interface ListFootProps {
  isLoading: boolean;
  /** The next page couldn't be loaded. */
  isCutOff?: boolean;
  loadMore: () => void;
}

/** The end of a list that loads page by page. */
export const ListFoot = ({ isLoading, isCutOff, loadMore }: ListFootProps) => (
  <>
    {isCutOff && <NotLoaded onRetry={loadMore} />}
    <TrivonaView style={styles.root}>
      {isLoading && <TrivonaLoading color={AppColors.pumpkinOrange} />}
    </TrivonaView>
  </>
);
