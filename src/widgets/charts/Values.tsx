import { StyleSheet } from 'react-native';
import { FontFamilies } from '../../i18n';
import { COLORS, NewResponsive, TrivonaText } from '../../ui';
import type { Point } from './geometry';

const FONT = NewResponsive.rf(10);
export const VALUE_HEIGHT = Math.ceil(FONT * 1.6);

const styles = StyleSheet.create({
  value: {
    position: 'absolute',
    textAlign: 'center',
    color: COLORS.text.t400,
    fontFamily: FontFamilies.CairoRegular,
    fontSize: FONT,
    lineHeight: VALUE_HEIGHT,
    // Keeps the value readable if the line runs behind it.
    textShadowColor: '#fff',
    textShadowRadius: 3,
  },
});

/** The width of the longest of these texts. */
export const widthOfValues = (texts: string[]): number =>
  Math.max(0, ...texts.map(({ length }) => length * FONT * 0.6)) + 4;

interface ValuesProps {
  texts: string[];
  points: Point[];
  /** Which texts have enough room to be shown. */
  shown: boolean[];
  /** Between a text and its point. */
  gap: number;
}

/** The values of a chart, each above its point. */
export function Values({ texts, points, shown, gap }: ValuesProps) {
  const width = widthOfValues(texts);
  return texts.map(
    (text, index) =>
      shown[index] && (
        <TrivonaText
          // biome-ignore lint/suspicious/noArrayIndexKey: two days may have the same value
          key={index}
          numberOfLines={1}
          style={[
            styles.value,
            { width, left: points[index].x - width / 2, top: points[index].y - gap - VALUE_HEIGHT },
          ]}
        >
          {text}
        </TrivonaText>
      ),
  );
}
