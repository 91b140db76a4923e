/*
 * Builds the page of all badges, grouped under category headings in a fixed order. The badges come
 * from the shared state, and each one is given its look, earned or grey, and its title just before
 * it is drawn. Groups without badges are left out, and if none remain a replacement page takes the
 * place of the screen.
 */
import { StyleSheet } from 'react-native';
import { badgeTitle } from '../../../helpers/badges';
import { type TextKey, translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { State } from '../../../store/state';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView, typography } from '../../../ui';
import { MissingPage } from '../../../widgets/pages/MissingPage';
import { Achievement } from '../../../widgets/rewards';
import { Screen } from '../../../widgets/screen';
import { useGameInfo } from '../useGameInfo';
import { lookOf } from './ownBadges';

const { rh, rw } = Responsive;

/**
 * The order here is the order on the page. The first entry must equal the category of a badge
 * exactly, including case: a badge with the category 'water' appears in no group, while 'Water'
 * does. A new category stays invisible until it is added here.
 */
const GROUPS: [category: string, label: TextKey][] = [
  ['Workouts', 'Achievements.category.workout'],
  ['Diet', 'Achievements.category.nutr'],
  ['Water', 'Achievements.category.water'],
  ['Streaks', 'Achievements.category.streaks'],
];

const styles = StyleSheet.create({
  page: { backgroundColor: '#fff' },
  content: { gap: rh(20), paddingTop: rh(16), paddingBottom: rh(32) },
  group: { gap: rh(12), paddingBottom: rh(20), borderBottomWidth: 1, borderColor: COLORS.gray.g200 },
  label: { ...letters('Bold', 18, COLORS.text.t900), ...typography().alignStart },
  badges: { flexDirection: 'row', flexWrap: 'wrap', rowGap: rh(16) },
  badge: { width: '33.33%', paddingHorizontal: rw(2) },
});

/** All badges, with those that the user has earned in colour. */
export function Achievements({ navigation }: ScreenProps<'Achievements'>) {
  // Must stay above the early return, because React needs the same hooks in the same order on each
  // render.
  useGameInfo();
  // Badges keep the order of the table within their group. Empty groups are removed afterwards, so
  // no heading stands without badges below it.
  const groups = GROUPS.map(([category, label]) => ({
    label,
    badges: State.getBadges().filter((badge) => badge.category === category),
  })).filter(({ badges }) => badges.length > 0);
  // Reached when the table is empty, and also when none of its badges has a known category.
  if (!groups.length) return <MissingPage navigation={navigation} />;
  return (
    <Screen
      disableLoading
      navigation={navigation}
      title={translate('Achievements.title')}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      {groups.map(({ label, badges }) => (
        <TrivonaView key={label} style={styles.group}>
          <TrivonaText accessibilityRole="header" style={styles.label}>
            {translate(label)}
          </TrivonaText>
          <TrivonaView style={styles.badges}>
            {badges.map((badge) => (
              <Achievement
                key={badge.id}
                achievement={{ ...lookOf(badge), text: badgeTitle(badge) }}
                containerStyle={styles.badge}
              />
            ))}
          </TrivonaView>
        </TrivonaView>
      ))}
    </Screen>
  );
}
