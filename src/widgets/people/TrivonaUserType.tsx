import type { StyleProp, ViewStyle } from 'react-native';
import { USER_TYPES } from '../../store/userTypes';
import { TrivonaView } from '../../ui';
import type { IconComponent, IconProps } from '../../ui/assets';
import { SVG } from '../../ui/assets/SVG';

const TAGS = new Map<string | undefined, IconComponent>([
  [USER_TYPES.premium, SVG.PlusGoldenLogo],
  [USER_TYPES.free, SVG.TrivonaFree],
  [USER_TYPES.undefined, SVG.TrivonaFree],
]);

interface TrivonaUserTypeProps {
  /** One of `USER_TYPES`. */
  type?: string;
  style?: StyleProp<ViewStyle>;
  /** The size of the logo. By default its own. */
  tagStyle?: Pick<IconProps, 'width' | 'height'>;
}

/** A small logo that shows the kind of membership. Members of the lighter tier have none. */
export function TrivonaUserType({ type, style, tagStyle }: TrivonaUserTypeProps) {
  const Logo = TAGS.get(type);
  return (
    Logo && (
      <TrivonaView style={style}>
        <Logo {...tagStyle} />
      </TrivonaView>
    )
  );
}
