import type { DimensionValue, ViewStyle } from 'react-native';
import { appScreens } from '../../ui/assets/appScreens.web';
import { TrivonaView } from '../../ui/basics';

/** `public/index.html` shows the picture before the app has loaded, and leaves this space below it. */
export const HEIGHT_BELOW = 'var(--choice)' as unknown as DimensionValue;

/** In a browser, the phone can be rotated. Then the choice alone is higher than the screen. */
export const SCROLLING = { overflow: 'auto' } as unknown as ViewStyle;

const picture = {
  backgroundImage: `url("${appScreens.uri}")`,
  backgroundPosition: 'center',
  backgroundSize: 'cover',
} as ViewStyle;

/** Looks exactly as in `public/index.html`, so that nothing moves or flashes when the app takes over. */
export const FirstPicture = ({ style }: { style: ViewStyle }) => <TrivonaView style={[style, picture]} />;
