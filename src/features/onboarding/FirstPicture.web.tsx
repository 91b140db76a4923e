import type { DimensionValue, ViewStyle } from 'react-native';
import { appScreens } from '../../ui/assets/appScreens.web';
import { TrivonaView } from '../../ui/basics';

/** The page leaves this room below the picture, which it shows before the app is there. */
export const HEIGHT_BELOW = 'var(--choice)' as unknown as DimensionValue;

/** Phones are turned in a browser: then not even the choice has room enough. */
export const SCROLLING = { overflow: 'auto' } as unknown as ViewStyle;

const picture = {
  backgroundImage: `url("${appScreens.uri}")`,
  backgroundPosition: 'center',
  backgroundSize: 'cover',
} as ViewStyle;

/** Drawn just as the page draws it: nothing moves or flashes when the app takes over. */
export const FirstPicture = ({ style }: { style: ViewStyle }) => <TrivonaView style={[style, picture]} />;
