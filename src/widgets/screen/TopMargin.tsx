import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TrivonaView } from '../../ui';

/** Keeps the top of a screen without a header clear of the phone's own bar, as far as the root view doesn't. */
export const TopMargin = () => <TrivonaView style={{ height: useSafeAreaInsets().top }} />;
