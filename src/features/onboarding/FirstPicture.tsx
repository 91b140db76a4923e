import type { DimensionValue, ImageStyle, ViewStyle } from 'react-native';
import { appScreens } from '../../ui/assets/appScreens';
import { TrivonaImage } from '../../ui/basics';

/** How high at least is what stands below the picture. */
export const HEIGHT_BELOW: DimensionValue | undefined = undefined;

/** An app on a phone isn't turned. */
export const SCROLLING: ViewStyle = {};

/** The picture of the first screen. */
export const FirstPicture = ({ style }: { style: ImageStyle }) => (
  <TrivonaImage source={appScreens} resizeMode="cover" style={style} />
);
