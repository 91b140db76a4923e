/*
 * Celebrates a new level with a medal, the level's name and a tile for each source of points. The
 * level texts and the counts per action come from the info that is passed in, and the action
 * handler supplies what an action is worth. Points are therefore worked out during rendering and
 * not taken from a stored total. The shared celebration frame supplies the modal and the title,
 * and the entrance values bring in the parts one by one.
 */
import { Animated, StyleSheet } from 'react-native';
import { ACTION_IDS, STREAKS } from '../../../api/actionIds';
import type { LevelDetails } from '../../../api/records';
import { counted, getIndianNumber, type TextKey, translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { AppColors, COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { type IconKey, SVG } from '../../../ui/assets/SVG';
import { useEntrance } from '../../../widgets/celebration/useEntrance';
import type { CelebrationProps } from '../../../widgets/featureParts';
import { Celebration, Details, Line, Picture } from './Celebration';

const { rh, rw } = Responsive;

/**
 * The offset of the number is a tenth of this size, so the number stays in place on the medal when
 * the size changes.
 */
const MEDAL = rw(170);

/**
 * The keys return as the names of the animated values used below. The title comes first and the
 * tiles last, at about 633.
 */
const STAGES = {
  title: { delay: 100 },
  picture: { delay: 300 },
  texts: { delay: 500 },
  details: { delay: 1900 / 3 },
};

/**
 * The tiles are defined by these action ids together with the list of streaks. An action that
 * belongs to none of the four sources adds to no tile, even if it has a count, so a new kind of
 * action needs a place in the list below.
 */
const { MEAL, WORKOUT, BODY_MEASURE, ALL_DAY_WATER } = ACTION_IDS;

/** Where points come from, with the actions that belong to each source. */
const CATEGORIES: [name: TextKey, icon: IconKey, colour: string, actions: number[]][] = [
  ['NewLevelPopup.category.nutr', 'EatingToolsSVG', '#00a344', [MEAL]],
  ['NewLevelPopup.category.workout', 'BicepesSVG', AppColors.pumpkinOrange, [WORKOUT]],
  ['NewLevelPopup.category.others', 'TrivonaSlashes', AppColors.pumpkinOrange, [BODY_MEASURE, ...STREAKS]],
  ['NewLevelPopup.category.water', 'GlassCupSVG', '#0097bd', [ALL_DAY_WATER]],
];

const styles = StyleSheet.create({
  // The medal hangs on a ribbon, so its middle is below that of the picture.
  count: {
    ...letters('Bold', 34, '#8a5a00'),
    position: 'absolute',
    transform: [{ translateY: MEDAL * 0.1 }],
  },
  texts: { alignItems: 'center', gap: rh(8) },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: rw(12) },
  tile: {
    flexGrow: 1,
    flexBasis: '40%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(10),
    padding: rw(12),
    borderRadius: rw(12),
    backgroundColor: COLORS.gray.g50,
  },
  tileTexts: { flexShrink: 1 },
  name: letters('Regular', 13, COLORS.text.t500),
  figure: letters('Bold', 15, COLORS.text.t900),
});

/** Counts all actions with the points of the previous level, since most of them were done there. */
const pointsOf = (actions: number[], counts: Record<string, number>): number =>
  actions.reduce((sum, id) => sum + services.ActionHandler.getActionPoints(id, true) * (counts[id] ?? 0), 0);

/** Celebrates a new level, and shows where its points came from. It shows while it is mounted. */
export function NewLevelCelebration({ info, onCloseCelebrationPopup }: CelebrationProps) {
  // The stars are an extra on top of the medal: the flag from the hook decides when they are
  // added, and the medal shows without them.
  const { values, hasStars } = useEntrance(STAGES);
  // The items map an action id to how often it was done. A tile adds up points times count over
  // its actions: with actions worth 5 and 10 points, the first done 3 times and the second without
  // an entry, it shows 15. Without any details the tiles are still drawn, each with 0 points, and
  // the level line is left out.
  const { levelText, pointTextTitle, items } = (info.details ?? {}) as LevelDetails;
  return (
    <Celebration
      type="Level"
      title={translate('NewLevelPopup.newlevel')}
      titleEntrance={values.title}
      onClose={onCloseCelebrationPopup}
    >
      <Picture entrance={values.picture} hasStars={hasStars}>
        <SVG.NewLevelSVG width={MEDAL} height={MEDAL} />
        <TrivonaText style={styles.count}>{getIndianNumber(info.count)}</TrivonaText>
      </Picture>
      <Animated.View style={[styles.texts, { opacity: values.texts }]}>
        {Boolean(levelText) && <Line isHeadline text={`${translate('Profile.currentLevel')} ${levelText}`} />}
        <Line text={pointTextTitle} />
      </Animated.View>
      <Details entrance={values.details}>
        <TrivonaView style={styles.tiles}>
          {CATEGORIES.map(([name, icon, colour, actions]) => {
            // JSX takes a lowercase tag for a built-in element and can't look up a key in
            // brackets, so the component needs a capitalised name first.
            const Icon = SVG[icon];
            // The tile is marked accessible as a whole, so a screen reader treats name and points
            // as one element. The translation key serves as the React key, which requires each
            // source to have its own name.
            return (
              <TrivonaView key={name} accessible style={styles.tile}>
                <Icon width={rw(28)} height={rw(28)} fill={colour} />
                <TrivonaView style={styles.tileTexts}>
                  <TrivonaText style={styles.name}>{translate(name)}</TrivonaText>
                  <TrivonaText style={styles.figure}>
                    {counted(pointsOf(actions, items ?? {}), 'point')}
                  </TrivonaText>
                </TrivonaView>
              </TrivonaView>
            );
          })}
        </TrivonaView>
      </Details>
    </Celebration>
  );
}
