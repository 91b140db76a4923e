/*
 * Draws a card that lists a program's goals as ticked rows, next to a picture chosen by the user's
 * gender. The goals come from the caller, while the gender is read from State on each render.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { State } from '../../../store';
import {
  CardContainer,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;
const text = typography();

/**
 * The picture is taken out of the layout and covers the end half of the card. The 50% end padding
 * keeps the text off it, so the two widths must change together.
 */
const styles = StyleSheet.create({
  card: { minHeight: rh(160), marginBottom: 0, padding: 16, paddingEnd: '50%' },
  picture: { position: 'absolute', top: 0, bottom: 0, end: 0, width: '50%', height: '100%' },
  title: { ...letters('Bold', 16, '#383838'), ...text.alignStart, marginBottom: rh(8) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(8) },
  text: { flex: 1, ...letters('Regular', 14, '#383838'), ...text.alignStart },
});

/**
 * Another gender finds no entry, and the card is then drawn without a picture.
 */
const PICTURES: Record<string, typeof IMAGES.fitGirl> = {
  male: IMAGES.manEatingSalad1,
  female: IMAGES.fitGirl,
};

/**
 * With null or missing goals only the header remains. The goal's text is its key, so goals must
 * differ from each other.
 */
export function ProgramContents({ goals }: { goals?: string[] | null }) {
  const picture = PICTURES[State.getUserGender()];
  return (
    <CardContainer style={styles.card}>
      {picture && <TrivonaImage source={picture} resizeMode="cover" style={styles.picture} />}
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {translate('ProgramDetailsOldOne.programContents')}
      </TrivonaText>
      {goals?.map((goal) => (
        <TrivonaView key={goal} style={styles.row}>
          <SVG.GreenCheckCircle width={rw(16)} height={rw(16)} />
          <TrivonaText style={styles.text}>{goal}</TrivonaText>
        </TrivonaView>
      ))}
    </CardContainer>
  );
}
