import type { DimensionValue, ImageStyle } from 'react-native';
import { appScreens } from '../../ui/assets/appScreens';
import { TrivonaImage } from '../../ui/basics';

/** How high at least is what stands below the picture. */
export const HEIGHT_BELOW: DimensionValue | undefined = undefined;

/** The picture of the first screen. */
export const FirstPicture = ({ style }: { style: ImageStyle }) => (
  <TrivonaImage source={appScreens} resizeMode="cover" style={style} />
);
