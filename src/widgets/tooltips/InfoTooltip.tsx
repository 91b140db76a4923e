/*
 * Renders a full-width block with an icon, a text and a close button in one row, and an optional
 * description below. It keeps no state: a press on the button only calls the parent, which has to
 * take the notice away.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { CloseButton, Responsive, TrivonaText, TrivonaView } from '../../ui';
import { SVG } from '../../ui/assets';
import { letters } from '../../ui/components/letters';

const { rh, rw } = Responsive;

/**
 * `start` may take at most 90% of the row and its text may shrink, so a long text wraps and leaves
 * room for the close button.
 */
const styles = StyleSheet.create({
  block: { width: '100%', gap: rw(10), marginBottom: rh(8), padding: rw(10), backgroundColor: '#0070E0' },
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
  start: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', maxWidth: '90%' },
  icon: { width: rw(24), marginEnd: rw(6) },
  text: { ...letters('SemiBold', 15, 'white'), flexShrink: 1, textAlign: 'left' },
  close: { width: rw(24), marginEnd: rw(8) },
  description: { ...letters('Regular', 13, 'white'), textAlign: 'left' },
});

export interface InfoTooltipProps {
  text?: string;
  /**
   * Left out when empty. `Boolean` matters there: a bare empty string must not become a child of a
   * view.
   */
  description?: string;
  /**
   * Called without the press event. It may be missing; the button is drawn all the same.
   */
  onDismiss?: () => void;
  /** The colour of both icons. */
  closeColor?: string;
  /**
   * The caller's styles come last in each list, so they win over the ones above.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  closeStyle?: StyleProp<ViewStyle>;
}

/** A notice above a screen's content. */
export function InfoTooltip(props: InfoTooltipProps) {
  const { text, description, onDismiss, closeColor = '#fff' } = props;
  return (
    <TrivonaView style={[styles.block, props.style]}>
      <TrivonaView style={styles.row}>
        <TrivonaView style={styles.start}>
          <TrivonaView style={styles.icon}>
            <SVG.ChallengeInfoSVG width={rw(20)} height={rw(20)} fill={closeColor} />
          </TrivonaView>
          <TrivonaText style={[styles.text, props.textStyle]}>{text}</TrivonaText>
        </TrivonaView>
        <CloseButton
          size={rw(24)}
          color={closeColor}
          style={[styles.close, props.closeStyle]}
          onPress={() => onDismiss?.()}
        />
      </TrivonaView>
      {Boolean(description) && <TrivonaText style={styles.description}>{description}</TrivonaText>}
    </TrivonaView>
  );
}
