/*
 * Draws a titled band of challenge cards to page through, with a button that opens the feeds. The
 * cards come ready-made from useChallengeCards and go straight into CardsPager, so this component
 * decides only whether the band appears and how it is framed.
 */
import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import {
  COLORS,
  letters,
  Responsive,
  Shade,
  ThemeContext,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import { CardsPager, useChallengeCards } from '../../challenges';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  band: { gap: rh(12), paddingVertical: rh(16) },
  under: { position: 'absolute', inset: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: rw(16),
  },
  title: { flexShrink: 1, ...letters('Bold', 18, COLORS.text.t900), ...typography().alignStart },
  all: { flexDirection: 'row', alignItems: 'center', gap: rw(4) },
  allText: letters('SemiBold', 14, COLORS.orange.o700),
});

/** The user's group challenges. Hidden if there are none. */
export function ChallengesStrip({ style }: { style?: StyleProp<ViewStyle> }) {
  // Taken from context and not from a prop, so the strip must be rendered inside a navigator.
  const navigation = useNavigation();
  const { common } = use(ThemeContext);
  const cards = useChallengeCards();
  // The hooks stay above this return so that their order is the same with and without cards.
  // displayChallenges is a plain read made only when there are cards; a change in it alone doesn't
  // draw the strip again.
  if (!cards.length || !State.displayChallenges()) return null;
  // The shade comes first and is positioned absolutely over the whole band, so it lies beneath the
  // title and the cards without taking up room in the column.
  return (
    <TrivonaView style={[styles.band, style]}>
      <Shade colors={[COLORS.orange.o100, COLORS.gray.g50]} style={styles.under} />
      <TrivonaView style={styles.row}>
        <TrivonaText accessibilityRole="header" style={styles.title}>
          {translate('More.challenges.text')}
        </TrivonaText>
        <FadingButton hitSlop={12} style={styles.all} onPress={() => navigation.navigate('FeedsNavigator')}>
          <TrivonaText style={styles.allText}>{translate('More.showAll.text')}</TrivonaText>
          <SVG.ChallengeRankedListChevronRight width={rw(16)} height={rw(16)} style={common.switchReverse} />
        </FadingButton>
      </TrivonaView>
      <CardsPager>{cards}</CardsPager>
    </TrivonaView>
  );
}
