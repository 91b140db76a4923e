/*
 * Draws a labelled box that looks like a text field but is a button, and leaves it to the caller
 * what a press opens.
 */
import { StyleSheet } from 'react-native';
import { getIndianNumber } from '../../../i18n';
import { COLORS, Glyph, Responsive, TrivonaText } from '../../../ui';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import { fieldLook } from '../../../widgets/inputs/fieldLook';
import { LabelledBox } from './LabelledBox';

const { rw } = Responsive;

const styles = StyleSheet.create({ arrow: { fontSize: rw(20), color: COLORS.text.t400 } });

interface InfoEntryProps {
  title: string;
  value?: number | string;
  onPressed: () => void;
}

/** A value that a popup changes. */
export function InfoEntry({ title, value = '', onPressed }: InfoEntryProps) {
  // Used for the text and for the spoken label alike, so a screen reader hears title and value
  // together, as in "Height: 100". The default replaces undefined only, so a 0 is shown.
  const shown = getIndianNumber(value);
  return (
    <LabelledBox label={title}>
      {(box) => (
        <FadingButton accessibilityLabel={`${title}: ${shown}`} style={box} onPress={onPressed}>
          <TrivonaText style={fieldLook.text}>{shown}</TrivonaText>
          <Glyph name="chevron-down" style={styles.arrow} />
        </FadingButton>
      )}
    </LabelledBox>
  );
}
