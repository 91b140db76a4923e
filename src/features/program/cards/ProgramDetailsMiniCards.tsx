/*
 * Shows three small cards for the user's program: goal, level, and days with minutes. Members get
 * the days and duration of their current program, others those of the premium program, and the
 * caller can replace either value. Goal and level come from State in both cases.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { counted, Dict, getIndianNumber, translate } from '../../../i18n';
import { State } from '../../../store';
import { AppColors, letters, Responsive, TrivonaText, TrivonaView, typography } from '../../../ui';
import { type IconKey, type IconProps, SVG } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  title: { ...letters('Bold', 15, '#383838'), ...typography().alignStart, marginBottom: rh(8) },
  cards: { flexDirection: 'row', gap: rw(8) },
  card: {
    flex: 1,
    alignItems: 'center',
    gap: rh(6),
    padding: rw(8),
    borderRadius: rw(8),
    backgroundColor: '#f7f7f7',
  },
  text: { ...letters('SemiBold', 12, '#6d6d6d'), textAlign: 'center' },
});

/** By the goal, or by the level's number. */
const ICONS = new Map<string | number, IconKey>([
  ['estamina', 'RunningSVG'],
  ['gain', 'BicepsOutlinedSVG'],
  [1, 'Level1SVG'],
  [2, 'Level2SVG'],
  [3, 'Level3SVG'],
  [4, 'Level4SVG'],
]);
/**
 * The map compares without conversion, so the number 2 finds its icon but the string '2' doesn't.
 * A goal or level without an entry gets the calorie icon.
 */
const targetIcon = (target: string | number): IconKey => ICONS.get(target) ?? 'CalorieSVG';

interface MiniCardsProps {
  withTitle?: boolean;
  /** Replaces the values of the program. */
  data?: { days?: number; duration?: number | string };
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Like the text, title and card styles below, placed after the component's own style, so it wins
   * where both set the same property.
   */
  cardsContainerStyle?: StyleProp<ViewStyle>;
  cardContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Spread as props after the defaults, so it can replace the icon's width, height and fill, not
   * just its style.
   */
  iconStyle?: IconProps;
  titleStyle?: StyleProp<TextStyle>;
}

/** Goal, level and time of the user's program. */
export const ProgramDetailsMiniCards = memo(({ withTitle = true, data = {}, ...own }: MiniCardsProps) => {
  const isMember = State.isPremiumUser();
  // The defaults work per field: data of { days: 3 } keeps the program's duration. They apply only
  // to undefined, so a 0 from the caller is kept.
  const {
    days = isMember ? State.getUserCurrentProgramDays() : State.getUserPremiumProgramDays(),
    duration = isMember ? State.getUserCurrentProgramDuration() : State.getUserPremiumProgramDuration(),
  } = data;
  const goal = State.getUserChoosenGoal();
  // Chooses the icon by its number, and is turned into words separately for the text.
  const level = State.getUserProgramLevel();
  const week = counted(days, 'day');
  // Pairs each icon with its finished text. The text is also the React key further down, so the
  // three texts must differ.
  const cards: [IconKey, string][] = [
    [targetIcon(goal), Dict.GoalTranslate(goal)],
    [targetIcon(level), Dict.TranslateUserProgramLevel(level)],
    ['TimeSVG', `${week} / ${getIndianNumber(duration)} ${translate('ProgramDetailsMiniCards.minuteAbrev')}`],
  ];
  return (
    <TrivonaView style={own.containerStyle}>
      {withTitle && (
        <TrivonaText accessibilityRole="header" style={[styles.title, own.titleStyle]}>
          {translate('ProgramDetailsMiniCards.programDetails')}
        </TrivonaText>
      )}
      <TrivonaView style={[styles.cards, own.cardsContainerStyle]}>
        {cards.map(([icon, words]) => {
          const Icon = SVG[icon];
          return (
            <TrivonaView key={words} style={[styles.card, own.cardContainerStyle]}>
              <Icon width={rw(20)} height={rw(20)} fill={AppColors.pumpkinOrange} {...own.iconStyle} />
              <TrivonaText style={[styles.text, own.textStyle]}>{words}</TrivonaText>
            </TrivonaView>
          );
        })}
      </TrivonaView>
    </TrivonaView>
  );
});
