/*
 * Stands in for the slider until the articles are there, with the same band, title and card size,
 * so that the page keeps its shape when the posts arrive.
 */
import { translate } from '../../../i18n';
import { Responsive, TrivonaImage, TrivonaScrollView, TrivonaText, TrivonaView } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { Sweep } from '../../../widgets/placeholders/Sweep';
import { postStyles } from './postStyles';

const { rw } = Responsive;

/**
 * Only the count matters; the numbers serve as keys.
 */
const CARDS = [1, 2, 3, 4];

/**
 * The sweep is rw(20) wide and goes from -rw(20) to rw(80), the logo's width, so it begins and
 * ends just outside the logo.
 */
const PostCardPlaceHolder = () => (
  <TrivonaView style={postStyles.card}>
    <TrivonaView style={postStyles.middle}>
      <TrivonaImage source={IMAGES.placeHolderImage} resizeMode="contain" style={postStyles.logo}>
        <Sweep width={rw(20)} height={rw(45)} start={-rw(20)} end={rw(80)} style={postStyles.logo} />
      </TrivonaImage>
    </TrivonaView>
  </TrivonaView>
);

export const ArticlesSliderPlaceHolder = () => (
  <TrivonaView style={postStyles.band}>
    <TrivonaText accessibilityRole="header" style={postStyles.title}>
      {translate('Landing.ArticlesSlider.title')}
    </TrivonaText>
    <TrivonaScrollView horizontal contentContainerStyle={postStyles.row}>
      {CARDS.map((card) => (
        <PostCardPlaceHolder key={card} />
      ))}
    </TrivonaScrollView>
  </TrivonaView>
);
