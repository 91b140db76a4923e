import type { DimensionValue, ViewStyle } from 'react-native';
import { TrivonaView } from '../../ui';

const GREY = '#ebebeb';

/** The placeholder of a line of text. `width` is in percent of the row. */
export const Line = ({ width, height, style }: { width: number; height: number; style?: ViewStyle }) => (
  <TrivonaView
    style={[
      { width: `${width}%` as DimensionValue, height, borderRadius: height / 2, backgroundColor: GREY },
      style,
    ]}
  />
);

/** The placeholder of a picture. */
export const Media = ({ size, isRound, style }: { size: number; isRound?: boolean; style?: ViewStyle }) => (
  <TrivonaView
    style={[
      { width: size, height: size, borderRadius: isRound ? size / 2 : 4, backgroundColor: GREY },
      style,
    ]}
  />
);

/** The placeholder of something inside a ring. */
export const Ring = ({
  size,
  style,
  ...others
}: {
  size: number;
  style?: ViewStyle;
  children?: React.ReactNode;
}) => (
  <TrivonaView
    {...others}
    style={[
      { width: size, height: size, borderRadius: size / 2, borderWidth: size * 0.08, borderColor: GREY },
      { alignItems: 'center', justifyContent: 'center' },
      style,
    ]}
  />
);
