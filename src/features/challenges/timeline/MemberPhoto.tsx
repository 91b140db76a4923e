import type { ImageStyle } from 'react-native';
import { imageURL } from '../../../helpers/challenges';
import { fillIn, translate } from '../../../i18n';
import type { PictureSource } from '../../../ui';
import { IMAGES } from '../../../ui/assets';
import { Pressing } from '../../../ui/components/Pressing';
import { RoundedImage } from '../../../widgets/basics';

/** Of a member's picture, or the one that stands for those without. */
export const photoOf = (path?: string | null): PictureSource =>
  path ? { uri: imageURL(path) } : (IMAGES.defaultProfile as number);

interface MemberPhotoProps {
  source: PictureSource;
  name: string;
  size: number;
  onPress?: () => void;
}

/** A member's face, which may lead to the member's page. */
export function MemberPhoto({ source, name, size, onPress }: MemberPhotoProps) {
  const round: ImageStyle = { width: size, height: size, borderRadius: size / 2 };
  const photo = <RoundedImage source={source} resizeMode="cover" imageStyle={round} />;
  if (!onPress) return photo;
  return (
    <Pressing accessibilityLabel={fillIn(translate('feed.profile'), '###', name)} onPress={onPress}>
      {photo}
    </Pressing>
  );
}
