import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { USER_TYPES } from '../../store/userTypes';
import { Responsive, TrivonaImage, TrivonaPressable, TrivonaView } from '../../ui';
import { IMAGES } from '../../ui/assets/IMAGES';
import { type AvatarLook, TrivonaUserAvatarHook } from './TrivonaUserAvatarHook';
import { TrivonaUserType } from './TrivonaUserType';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  root: { alignItems: 'center', justifyContent: 'center' },
  ring: { alignItems: 'center', justifyContent: 'center', padding: rw(2) },
  shadow: { boxShadow: '0 2px 5px rgba(0, 0, 0, .23)' },
  tag: { position: 'absolute', bottom: -rh(3), pointerEvents: 'none' },
  tagOnDisc: { position: 'absolute', bottom: rh(12.5), pointerEvents: 'none' },
});

/** Narrow enough not to cover the face. */
const TAG = { width: rw(37.6), height: rw(13) };
const TAG_ON_DISC = { width: rh(40.6), height: rh(18.6) };
const GRADIENT = { start: { x: 0, y: 0 }, end: { x: 0.6, y: 0 } };

interface TrivonaUserAvatarProps extends AvatarLook {
  /** The picture's address. */
  image?: string;
  onPress?: () => void;
  /** What the press does, for screen readers. */
  label?: string;
  shadow?: boolean;
}

/** A user's picture in a ring whose colour shows the kind of membership. */
export function TrivonaUserAvatar({ image, onPress, label, shadow, ...look }: TrivonaUserAvatarProps) {
  const { avatarStyle, imageStyle, shadowContainer, imageBorderColor } = TrivonaUserAvatarHook(look);
  const content = (
    <>
      <TrivonaView style={shadow && [avatarStyle, styles.shadow]}>
        <LinearGradient {...GRADIENT} colors={imageBorderColor} style={[styles.ring, avatarStyle]}>
          <TrivonaImage
            source={image ? { uri: image, cache: 'web' } : IMAGES.defaultProfile}
            defaultSource={IMAGES.defaultProfile}
            style={imageStyle}
          />
        </LinearGradient>
      </TrivonaView>
      {look.type !== USER_TYPES.undefined && (
        <TrivonaUserType
          type={look.type}
          style={shadowContainer ? styles.tagOnDisc : styles.tag}
          tagStyle={shadowContainer ? TAG_ON_DISC : TAG}
        />
      )}
    </>
  );
  const style = [styles.root, shadowContainer];
  if (!onPress) return <TrivonaView style={style}>{content}</TrivonaView>;
  return (
    <TrivonaPressable
      accessibilityRole="button"
      accessibilityLabel={label ?? translate('navigation.profile')}
      hitSlop={8}
      style={style}
      onPress={onPress}
    >
      {content}
    </TrivonaPressable>
  );
}
