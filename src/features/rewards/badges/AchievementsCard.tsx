/*
 * Shows a short row of badges as one large button. The badges that the user has earned come first,
 * and grey ones fill the places that are left. The row is worked out again from the shared state
 * on each render, and the card vanishes when there is nothing to show.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import {
  CardContainer,
  COLORS,
  letters,
  Responsive,
  ThemeContext,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { Achievement } from '../../../widgets/rewards';
import { useGameInfo } from '../useGameInfo';
import { firstBadges, lookOf } from './ownBadges';

const { rh, rw } = Responsive;

/**
 * An upper limit: a table with fewer badges gives a shorter row.
 */
const SHOWN = 6;

const styles = StyleSheet.create({
  card: { marginBottom: 0, borderRadius: rw(12) },
  press: { gap: rh(12), padding: rw(16) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: letters('Bold', 18, COLORS.text.t900),
});

/** The first badges of the user. A press opens all of them. */
export function AchievementsCard({ onPress }: { onPress: () => void }) {
  useGameInfo();
  const { common } = use(ThemeContext);
  // With 22, 99 and 3 earned and no badge 99 in the table, the row is 22, 3, 1, 2, 4, 5: the
  // unknown id takes up no place.
  const badges = firstBadges(SHOWN).map(lookOf);
  // Comes after the hooks, so that their order stays the same when badges appear later.
  if (!badges.length) return null;
  return (
    <CardContainer withShadow style={styles.card}>
      <TrivonaPressable accessibilityRole="button" style={styles.press} onPress={onPress}>
        <TrivonaView style={styles.row}>
          <TrivonaText style={styles.title}>{translate('AchievementCard.title')}</TrivonaText>
          <TrivonaView style={common.reverse}>
            <SVG.ChevronLeftSVG width={rw(25)} height={rw(25)} fill="#CCC" />
          </TrivonaView>
        </TrivonaView>
        <TrivonaView style={styles.row}>
          {badges.map(({ id, ...look }) => (
            <Achievement key={id} fullname={false} achievement={look} />
          ))}
        </TrivonaView>
      </TrivonaPressable>
    </CardContainer>
  );
}
