/*
 * Draws a card with a title and a list of texts, each beside a circle with its number. The numbers
 * come from the position in the array, so a new order of the items also renumbers them.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { getIndianNumber } from '../../i18n';
import { AppColors, CardContainer, Responsive, TrivonaText, TrivonaView } from '../../ui';
import { letters } from '../../ui/components/letters';

const { rh, rw } = Responsive;
/**
 * At least 22, so that the digit keeps its room on narrow windows: an rw(24) of 18 gives 22, one
 * of 30 stays 30. Half of it is the radius, which keeps the shape round.
 */
const CIRCLE = Math.max(rw(24), 22);
const GREY = AppColors.dimGray;

const styles = StyleSheet.create({
  content: { gap: rh(8), padding: rw(16) },
  title: { ...letters('Bold', 15, '#333132'), textAlign: 'left' },
  item: { flexDirection: 'row', gap: rw(8) },
  number: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    backgroundColor: '#f3f3f3',
  },
  digit: letters('SemiBold', 12, GREY),
  text: { ...letters('Regular', 14, GREY), flex: 1, textAlign: 'left' },
});

interface InformartionCardProps {
  /**
   * Comes without a colon, as one is added when it is drawn.
   */
  title: string;
  /**
   * Each text is also the React key of its row, so no two may be equal.
   */
  informationItems: readonly string[];
  containerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** Numbered tips. */
export const InformartionCard = (props: InformartionCardProps) => (
  <CardContainer style={props.containerStyle}>
    <TrivonaView style={[styles.content, props.contentContainerStyle]}>
      <TrivonaText style={[styles.title, props.titleStyle]}>{`${props.title}:`}</TrivonaText>
      {props.informationItems.map((item, place) => (
        <TrivonaView key={item} style={styles.item}>
          <TrivonaView style={styles.number}>
            <TrivonaText style={styles.digit}>{getIndianNumber(place + 1)}</TrivonaText>
          </TrivonaView>
          <TrivonaText style={styles.text}>{item}</TrivonaText>
        </TrivonaView>
      ))}
    </TrivonaView>
  </CardContainer>
);
