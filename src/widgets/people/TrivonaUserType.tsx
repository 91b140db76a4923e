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
  /** Of the logo; without it the logo has its own size. */
  tagStyle?: Pick<IconProps, 'width' | 'height'>;
}

/** The small logo that tells what kind of user somebody is; members of the lighter tier have none. */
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
