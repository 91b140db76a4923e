import { type ImageStyle, StyleSheet } from 'react-native';
import { getFontByDirection } from '../../i18n';
import {
  COLORS,
  type PictureSource,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../ui/basics';

const { rf, rh, rw } = Responsive;

export interface Option<Id> {
  id: Id;
  text?: string;
  image?: PictureSource;
  badge?: string;
}

interface Props<Id> {
  /** The question that the options answer, for screen readers. */
  label: string;
  data: Option<Id>[];
  selectedId?: Id;
  pictureStyle?: ImageStyle;
  onPress: (id: Id) => void;
}

const styles = StyleSheet.create({
  list: { flexDirection: 'row', gap: rw(16) },
  card: {
    flex: 1,
    alignItems: 'center',
    paddingTop: rh(20),
    paddingBottom: rh(14),
    gap: rh(8),
    borderRadius: 16,
    borderWidth: 2,
    borderColor: COLORS.gray.g200,
    backgroundColor: COLORS.primary.white,
  },
  chosen: { borderColor: COLORS.primary.orange, backgroundColor: COLORS.orange.o50 },
  picture: { width: rw(64), height: rw(64) },
  text: {
    fontFamily: getFontByDirection('Bold', 'Bold'),
    fontSize: rf(18),
    textAlign: 'center',
    color: COLORS.text.t900,
  },
  badge: {
    position: 'absolute',
    bottom: -rh(12),
    paddingHorizontal: rw(10),
    borderRadius: rh(12),
    overflow: 'hidden',
    fontFamily: getFontByDirection('SemiBold', 'SemiBold'),
    fontSize: rf(12),
    lineHeight: rh(24),
    color: COLORS.primary.white,
    backgroundColor: COLORS.primary.orange,
  },
});

/** Options side by side, of which one may be chosen. */
export const Selector = <Id extends string | number>({
  label,
  data,
  selectedId,
  pictureStyle,
  onPress,
}: Props<Id>) => (
  <TrivonaView role="radiogroup" aria-label={label} style={styles.list}>
    {data.map(({ id, text = '', image, badge }) => (
      <TrivonaPressable
        key={id}
        role="radio"
        aria-checked={id === selectedId}
        style={[styles.card, id === selectedId && styles.chosen]}
        onPress={() => onPress(id)}
      >
        {image && <TrivonaImage source={image} resizeMode="contain" style={[styles.picture, pictureStyle]} />}
        <TrivonaText style={styles.text}>{text}</TrivonaText>
        {badge && <TrivonaText style={styles.badge}>{badge}</TrivonaText>}
      </TrivonaPressable>
    ))}
  </TrivonaView>
);
