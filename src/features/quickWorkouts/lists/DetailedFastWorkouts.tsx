/*
 * Lists the cards of one feed category below its description and a row of figures. The category
 * comes whole in the route parameters, so nothing is loaded here. Its type decides the order of
 * the cards, their icon and the screen a press leads to.
 */
import { StyleSheet } from 'react-native';
import type { FastWorkoutCard, FastWorkoutCategory } from '../../../api/records';
import { fillIn, getIndianNumber, translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView, typography } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { FAST_WORKOUTS_TYPES, FeedCard, orderCards } from '../../../widgets/quickWorkouts';
import { Screen } from '../../../widgets/screen';
import { FiguresRow } from '../../../widgets/workouts/FiguresRow';
import { WorkoutMetric } from '../../../widgets/workouts/WorkoutMetric';
import { MissingPage } from '../MissingPage';

const { rh, rw, scwidth } = Responsive;
/**
 * The first decides where a card leads, the second only which icon the cards carry.
 */
const { CHALLENGES, NO_EQUIPMENT } = FAST_WORKOUTS_TYPES;

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.gray.g50 },
  content: { paddingBottom: rh(24) },
  desc: {
    ...letters('Regular', 14, COLORS.text.t700),
    ...typography().alignStart,
    padding: rw(16),
  },
  figures: { paddingHorizontal: rw(16), backgroundColor: '#fff' },
  cards: { alignItems: 'center', gap: rh(12), paddingTop: rh(16) },
  card: { width: scwidth - rw(32) },
});

/**
 * Takes the tags of the category one by one. Tags may be missing altogether: the three figures
 * still appear, with empty text where a value is absent. The difficulty takes the place of '###'
 * in the translated text.
 */
function Figures({ mode, time, diff }: Partial<FastWorkoutCategory['meta_tags']>) {
  return (
    <FiguresRow style={styles.figures}>
      <WorkoutMetric text={mode ?? ''} SVGIcon={SVG.WorkoutSVG} />
      <WorkoutMetric text={String(getIndianNumber(time ?? ''))} SVGIcon={SVG.ClockOutlineSVG} />
      <WorkoutMetric
        text={fillIn(translate('quickWorkout.difficulty'), '###', diff ?? '')}
        SVGIcon={SVG.Level1SVG}
      />
    </FiguresRow>
  );
}

/** All the cards of one category of the quick-workout feed. */
export function DetailedFastWorkouts({ navigation, route: { params } }: ScreenProps<'DetailedFastWorkouts'>) {
  const category = params?.item;
  // Without a category, as when the screen is opened with no parameters, there is nothing to list.
  if (!category) return <MissingPage navigation={navigation} />;
  const { type, items } = category;
  // A challenge opens the page with its days and any other card the page of its group. Both get
  // the type of the category along with the card.
  const open = (card: FastWorkoutCard) =>
    navigation.navigate(type === CHALLENGES ? 'Singleworkouts' : 'WorkoutsGroup', { type, card });
  return (
    <Screen
      disableLoading
      disablePadding
      fluidHeader
      withHeaderSeprator
      style={styles.page}
      navigation={navigation}
      title={category.title}
      contentContainerStyle={styles.content}
    >
      <TrivonaText style={styles.desc}>{category.desc}</TrivonaText>
      <Figures {...category.meta_tags} />
      <TrivonaView style={styles.cards}>
        {orderCards(items ?? [], type).map((card, position) => (
          <FeedCard
            // biome-ignore lint/suspicious/noArrayIndexKey: the More tab joins two categories, whose cards share ids
            key={position}
            card={card}
            type={type}
            SVGIcon={type === NO_EQUIPMENT ? SVG.ClockOutlineSVG : SVG.ChallangesSVG}
            style={styles.card}
            onPress={open}
          />
        ))}
      </TrivonaView>
    </Screen>
  );
}
