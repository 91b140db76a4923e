import { memo, type ReactNode } from 'react';
import { Platform, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { windowSize } from '../../platform/window';
import { COLORS } from '../colors';
import { rh, rw } from '../Responsive';
import { TrivonaView } from '../wrappers/plain';
import { Title, type TitleProps } from './CardTitle';
import { generateShadow } from './generateShadow';

const usual = generateShadow(2);
/** On iOS `overflow: 'hidden'` cuts off the usual shadow, but not a `boxShadow`. */
const shadow: ViewStyle =
  Platform.OS === 'ios'
    ? {
        boxShadow: `0 ${usual.shadowOffset.height}px ${2 * usual.shadowRadius}px rgba(0, 0, 0, ${usual.shadowOpacity})`,
      }
    : usual;

const styles = StyleSheet.create({
  card: {
    marginBottom: rh(12),
    borderRadius: rw(5),
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  // Centred, since the card keeps its width even inside padded content.
  landing: { alignSelf: 'center' },
  shadow,
  divider: { width: '100%', height: 1, backgroundColor: COLORS.gray.g100 },
});

interface CardContainerProps extends TitleProps {
  /** As wide as the cards of the home tab. */
  landing?: boolean;
  style?: StyleProp<ViewStyle>;
  withShadow?: boolean;
  /** A line under the title. */
  withDivider?: boolean;
  dividerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The white card that most content stands on. */
export const CardContainer = memo((props: CardContainerProps) => {
  const { landing = false, withShadow = false, titleInfo, iconBesideTitleInfo, withDivider } = props;
  return (
    <TrivonaView
      style={[
        styles.card,
        landing && [styles.landing, { width: windowSize().width - rw(32) }],
        withShadow && styles.shadow,
        props.style,
      ]}
    >
      {(titleInfo || iconBesideTitleInfo) && (
        <>
          <Title titleInfo={titleInfo} iconBesideTitleInfo={iconBesideTitleInfo} />
          {withDivider && <TrivonaView style={[styles.divider, props.dividerStyle]} />}
        </>
      )}
      {props.children}
    </TrivonaView>
  );
});
