/*
 * Draws a small dark bubble with a translated hint, and an arrow on top that points up at the
 * chevron of the card's header.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';

const { rh, rw } = Responsive;
/**
 * Shared by arrow and box, so that they look like one shape.
 */
const DARK = '#333132';
/**
 * The arrow is an empty view made of borders. Only the bottom one has a colour, which leaves a
 * triangle this high and twice as wide.
 */
const ARROW = rw(6);

const styles = StyleSheet.create({
  root: { alignSelf: 'flex-end', alignItems: 'flex-end' },
  arrow: {
    // Under the middle of the chevron.
    marginEnd: rw(12) - ARROW,
    borderWidth: ARROW,
    borderTopWidth: 0,
    borderColor: 'transparent',
    borderBottomColor: DARK,
  },
  box: { paddingVertical: rh(2), paddingHorizontal: rw(10), borderRadius: rw(6), backgroundColor: DARK },
  text: letters('SemiBold', 12, 'white'),
});

export const HintBubble = () => (
  <TrivonaView style={styles.root}>
    <TrivonaView style={styles.arrow} />
    <TrivonaView style={styles.box}>
      <TrivonaText style={styles.text}>{translate('goalTracking.toolTip')}</TrivonaText>
    </TrivonaView>
  </TrivonaView>
);
