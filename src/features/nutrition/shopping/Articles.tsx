/*
 * Renders a horizontal pager of cards, each of which opens a help article in the app's `Browser`
 * screen. The cards come from a fixed table that ties texts, picture and address together.
 * `ShoppingList` places the pager between its categories, and the styles here rely on that list's
 * side padding of 16.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { settings } from '../../../api/settings';
import { type TextKey, translate } from '../../../i18n';
import {
  letters,
  Responsive,
  ThemeContext,
  TrivonaImage,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import type { ScreenNavigation } from '../../../widgets/screen/goBack';

const { rh, rw, scwidth } = Responsive;
const text = typography();

/**
 * Paging stops at multiples of the scroll view's width, so `row` and `page` must be equally wide
 * or the cards drift off centre. The padding of `page` then sets the card's size: with a `scwidth`
 * of 386 the card is 386 - 32 = 354 wide and, by its aspect ratio, 156 high.
 */
const styles = StyleSheet.create({
  // Ignores the margins of the list, to fill the whole width.
  row: { width: scwidth, marginHorizontal: -16, marginVertical: rh(12) },
  page: { width: scwidth, paddingHorizontal: 16 },
  card: { aspectRatio: 354 / 156, borderRadius: rw(12), overflow: 'hidden' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  // Leaves the last third free, where the picture has its motif.
  words: { flex: 1, width: '68%', justifyContent: 'center', gap: rh(4), paddingStart: rw(16) },
  title: { ...letters('Bold', 16, '#16213a'), ...text.alignStart },
  description: { ...letters('Regular', 14, '#383838'), ...text.alignStart },
});

interface Article {
  title: TextKey;
  description: TextKey;
  /**
   * Names the entry in `IMAGES` and is also the React key, so two articles can't share a picture.
   */
  picture: 'sliderOne' | 'sliderTwo' | 'sliderThree';
  /**
   * Written unencoded, because `encodeURI` runs on the whole address at the tap. A path that is
   * already percent-encoded would be encoded twice, "%" becoming "%25".
   */
  path: string;
}

/**
 * Holds text keys instead of texts, since the table is built once when the module loads, while
 * `translate` runs at each render. The order here is the order of the pages.
 */
const ARTICLES: readonly Article[] = [
  {
    title: 'shopping.list.slider.data.slide.one.title',
    description: 'shopping.list.slider.data.slide.one.description',
    picture: 'sliderOne',
    path: '6324164-توقيت-الوجبات',
  },
  {
    title: 'shopping.list.slider.data.slide.two.title',
    description: 'shopping.list.slider.data.slide.two.description',
    picture: 'sliderTwo',
    path: '3316627-حساب-جرامات-الأكل-باليد',
  },
  {
    title: 'shopping.list.slider.data.slide.three.title',
    description: 'shopping.list.slider.data.slide.three.description',
    picture: 'sliderThree',
    path: '4807871-أضرار-الوجبات-السريعة',
  },
];

/** Links to articles about food in the help centre. */
export function Articles({ navigation }: { navigation: ScreenNavigation }) {
  const { common } = use(ThemeContext);
  return (
    <TrivonaScrollView horizontal pagingEnabled style={styles.row}>
      {ARTICLES.map(({ title, description, picture, path }) => (
        <TrivonaView key={picture} style={styles.page}>
          <FadingButton
            accessibilityRole="link"
            style={styles.card}
            onPress={() =>
              navigation.navigate('Browser', { url: encodeURI(`${settings.helpCentre}ar/articles/${path}`) })
            }
          >
            <TrivonaImage source={IMAGES[picture]} style={[styles.picture, common.reverse]} />
            <TrivonaView style={styles.words}>
              <TrivonaText style={styles.title}>{translate(title)}</TrivonaText>
              <TrivonaText style={styles.description}>{translate(description)}</TrivonaText>
            </TrivonaView>
          </FadingButton>
        </TrivonaView>
      ))}
    </TrivonaScrollView>
  );
}
