/*
 * Chooses the picture source for a member and draws it as a circle, which can be pressed if there
 * is a handler.
 */
import type { ImageStyle } from 'react-native';
import { imageURL } from '../../../helpers/challenges';
import { fillIn, translate } from '../../../i18n';
import { type PictureSource, TrivonaPressable } from '../../../ui';
import { IMAGES } from '../../../ui/assets';
import { RoundedImage } from '../../../widgets/basics';

/** The member's picture, or the placeholder if `path` is missing. */
export const photoOf = (path?: string | null): PictureSource =>
  path ? { uri: imageURL(path) } : (IMAGES.defaultProfile as number);

interface MemberPhotoProps {
  source: PictureSource;
  name: string;
  /**
   * Side of the picture. The press area reaches 4 further on each side, so a size of 40 reacts
   * within 48.
   */
  size: number;
  onPress?: () => void;
}

export function MemberPhoto({ source, name, size, onPress }: MemberPhotoProps) {
  // Half the side as radius makes a circle: 40 gives 20.
  const round: ImageStyle = { width: size, height: size, borderRadius: size / 2, alignSelf: 'auto' };
  const photo = <RoundedImage source={source} resizeMode="cover" imageStyle={round} />;
  // Without a handler there is no button for a screen reader to announce.
  if (!onPress) return photo;
  return (
    <TrivonaPressable
      accessibilityRole="button"
      hitSlop={4}
      accessibilityLabel={fillIn(translate('feed.profile'), '###', name)}
      onPress={onPress}
    >
      {photo}
    </TrivonaPressable>
  );
}
