import { StyleSheet } from 'react-native';
import { AppColors, TrivonaLoading, TrivonaView } from '../../../ui';

export const FOOT_HEIGHT = 80;

const styles = StyleSheet.create({
  // The last post stays clear of a button that floats over the list. The height never changes: a list takes each
  // change for new content, and asks for more.
  root: { height: FOOT_HEIGHT, paddingTop: 16 },
});

/** Under a list that comes page by page. */
export const ListFoot = ({ isLoading }: { isLoading: boolean }) => (
  <TrivonaView style={styles.root}>
    {isLoading && <TrivonaLoading color={AppColors.pumpkinOrange} />}
  </TrivonaView>
);
