/*
 * Draws the bar in which a comment is written and sent. It keeps no state: the text comes from the
 * parent, each change goes back through `onChange`, and the parent has to clear the text after
 * sending. The ref is passed on to the field, so that the parent can focus it.
 */
import type { Ref } from 'react';
import { StyleSheet, type TextInput, type TextStyle } from 'react-native';
import { translate } from '../../../i18n';
import { direction } from '../../../platform/direction';
import { AppColors, letters, Responsive, TrivonaPressable, TrivonaTextInput, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;
/**
 * Height of a field with one line: 22 for the line and 11 of padding above and below. The maximum
 * of 110 leaves room for four lines, 4 × 22 + 22, and longer texts scroll.
 */
const HEIGHT = 44;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: rw(8),
    paddingHorizontal: rw(16),
    paddingVertical: rh(10),
    borderTopWidth: 1,
    borderTopColor: AppColors.gray50,
    backgroundColor: AppColors.fullwhite,
  },
  field: {
    ...letters('Regular', 16, AppColors.semiBlack),
    // Below 16, mobile browsers zoom in when the field gets the focus.
    fontSize: 16,
    lineHeight: 22,
    flex: 1,
    minWidth: 0,
    minHeight: HEIGHT,
    maxHeight: 110,
    paddingHorizontal: rw(16),
    paddingVertical: 11,
    borderRadius: HEIGHT / 2,
    backgroundColor: AppColors.gray_5,
    // In browsers the field only grows with its text if it is told to.
    fieldSizing: 'content',
  } as TextStyle,
  button: { alignItems: 'center', justifyContent: 'center', width: HEIGHT, height: HEIGHT },
  mirrored: { transform: [{ scaleX: -1 }] },
});

interface CommentInputProps {
  ref?: Ref<TextInput>;
  text: string;
  onChange: (text: string) => void;
  /**
   * Called without the text, which the parent already holds. It may consist of spaces only, since
   * the button is disabled just for an empty text.
   */
  onSend: () => void;
}

/**
 * The bar aligns its children at the end, so the button stays beside the last line while the field
 * grows. The send icon points in the reading direction, hence the mirroring from right to left.
 */
export const CommentInput = ({ ref, text, onChange, onSend }: CommentInputProps) => (
  <TrivonaView style={styles.bar}>
    <TrivonaTextInput
      ref={ref}
      multiline
      accessibilityLabel={translate('feed.details.writecomment')}
      placeholder={translate('feed.details.writecomment')}
      value={text}
      onChangeText={onChange}
      style={styles.field}
    />
    <TrivonaPressable
      accessibilityRole="button"
      accessibilityLabel={translate('feed.details.send')}
      disabled={!text}
      style={[styles.button, direction.isRightToLeft() && styles.mirrored]}
      onPress={onSend}
    >
      <SVG.SendSVG width={rw(24)} height={rw(24)} fill={text ? AppColors.pumpkinOrange : AppColors.gray} />
    </TrivonaPressable>
  </TrivonaView>
);
