import type { DimensionValue, ImageStyle, ViewStyle } from 'react-native';
import { appScreens } from '../../ui/assets/appScreens';
import { TrivonaImage } from '../../ui/basics';

/** Minimum height of the content below the picture. */
export const HEIGHT_BELOW: DimensionValue | undefined = undefined;

/** Not needed here: on phones, the app doesn't rotate. */
export const SCROLLING: ViewStyle = {};

export const FirstPicture = ({ style }: { style: ImageStyle }) => (
  <TrivonaImage source={appScreens} resizeMode="cover" style={style} />
);
