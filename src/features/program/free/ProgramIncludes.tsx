/*
 * Draws a card that lists the parts of a program, each with a check mark or a lock. The rows come
 * from a constant table, so the card takes no props and reads no user state: whoever renders it
 * decides who sees it.
 */
import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../../i18n';
import {
  AppColors,
  CardContainer,
  letters,
  Responsive,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;
const text = typography();

const styles = StyleSheet.create({
  card: { gap: rh(12), paddingVertical: 14, paddingHorizontal: 16 },
  title: { ...letters('Bold', 15, '#383838'), ...text.alignStart },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(8) },
  text: { flex: 1, ...letters('Regular', 13, AppColors.dimGray), ...text.alignStart },
});

/**
 * An entry without isOpen gets the grey lock, so here the first row has the orange check and the
 * other two are locked. The translation key is also the React key of the row, so no two entries
 * may share one.
 */
const PARTS: { text: TextKey; isOpen?: boolean }[] = [
  { text: 'NewProgramDetails.generalWrokouts', isOpen: true },
  { text: 'NewProgramDetails.properForYourGoal' },
  { text: 'NewProgramDetails.properForYourTools' },
];

/** Which parts of the program are open without a membership. */
export const ProgramIncludes = () => (
  <CardContainer style={styles.card}>
    <TrivonaText accessibilityRole="header" style={styles.title}>
      {translate('NewProgramDetails.programIncludes')}
    </TrivonaText>
    {PARTS.map(({ text: words, isOpen }) => (
      <TrivonaView key={words} style={styles.row}>
        {isOpen ? (
          <SVG.CheckCircleSolidSVG width={rw(18)} height={rw(18)} fill="#FF7E00" />
        ) : (
          <SVG.LockSVG width={rw(18)} height={rw(18)} fill="#ccc" />
        )}
        <TrivonaText style={styles.text}>{translate(words)}</TrivonaText>
      </TrivonaView>
    ))}
  </CardContainer>
);
