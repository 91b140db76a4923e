/*
 * Shows the tools of `TOOLS` as tiles and keeps the chosen ones in its own state. That list starts
 * from `preChoices` by way of `startOf` and is rebuilt during rendering when another list comes
 * in. A tap runs through `choose`, which lets `toggleTool` work out the next list, stores it and
 * hands it to `getTools`. The tiles are built once for both layouts, a wrapping grid or a single
 * scrolling row.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { translate } from '../../i18n';
import {
  AppColors,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { SVG } from '../../ui/assets';
import { NO_EQUIPMENT, TOOLS, type Tool, type ToolTile, toggleTool } from './workoutTools';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  title: { ...letters('Bold', 16, AppColors.semiBlack), textAlign: 'left', marginBottom: rh(8) },
  strip: { gap: rw(10) },
  inverted: { flexDirection: 'row-reverse' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: rw(5) },
  tile: {
    width: rw(90),
    height: rw(90),
    borderWidth: 1,
    borderRadius: rw(8),
    borderColor: AppColors.gray50,
  },
  gridTile: { width: rw(110), height: rw(110) },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: rw(4) },
  faded: { opacity: 0.5 },
  picture: { width: rw(56), height: rw(37) },
  gridPicture: { width: rw(88), height: rw(66) },
  fill: { width: '100%', height: '100%' },
  badge: { position: 'absolute', top: rw(3), end: rw(3) },
  label: { ...letters('SemiBold', 13, AppColors.semiBlack), textAlign: 'center' },
});

interface WorkoutToolsCarouselProps {
  /** What is chosen at the start. A new list replaces what the user has chosen since. */
  preChoices?: readonly Tool[];
  /**
   * Gets the whole new list after a tap, also when the tap changed nothing. The list at the start
   * is not reported.
   */
  getTools?: (tools: Tool[]) => void;
  disabled?: boolean;
  /** Large tiles in several rows instead of a single row. */
  grid?: boolean;
  withTitle?: boolean;
  /** Hides the choice of no equipment. */
  NoBodyWeightOption?: boolean;
  ignoreTools?: readonly Tool[];
  /** Shows only the chosen tools. */
  exclusionMode?: boolean;
  /**
   * Turns the single row around. It has no effect on the grid.
   */
  inverted?: boolean;
  /** What "no equipment" is called. */
  noToolsText?: string;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  /**
   * Goes on the box around the picture, which the picture fills, so a size set here resizes the
   * picture.
   */
  imgStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  noEquTextStyle?: StyleProp<TextStyle>;
  flatListContentContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * One shared list as the default. A literal `[]` in its place would be new in each render, would
 * never equal `given`, and would make the component set its state without end.
 */
const NOTHING: readonly Tool[] = [];

/**
 * The order is that of `TOOLS`, and unknown names are dropped: ['Bar', 'Spoon', 'Dumbbells'] gives
 * ['Dumbbells', 'Bar']. Only an empty list stands for no equipment; ['Spoon'] gives an empty
 * result.
 */
function startOf(preChoices: readonly Tool[]): Tool[] {
  if (!preChoices.length) return [NO_EQUIPMENT];
  return TOOLS.map(({ value }) => value).filter((value) => preChoices.includes(value));
}

/** Equipment as tiles, to choose from or to look at. */
export function WorkoutToolsCarousel(props: WorkoutToolsCarouselProps) {
  const { preChoices = NOTHING, disabled = false, grid = false, exclusionMode = false } = props;
  const [chosen, setChosen] = useState(() => startOf(preChoices));
  const [given, setGiven] = useState(preChoices);
  // Lists are compared by identity, not by content. A caller that builds an equal list anew for
  // each render resets the user's choice each time.
  if (given !== preChoices) {
    setGiven(preChoices);
    setChosen(startOf(preChoices));
  }
  // Has to stay below the hooks, which must run in the same order in each render.
  if (disabled && !chosen.length) return null;

  function choose(tool: Tool): void {
    const next = toggleTool(chosen, tool);
    setChosen(next);
    // Passes `next`, since `chosen` still holds the old list until the next render.
    props.getTools?.(next);
  }
  // Filters the tiles only. A hidden tool can still be in `chosen` and is then reported with the
  // rest.
  const isShown = ({ value }: ToolTile) =>
    !(props.NoBodyWeightOption && value === NO_EQUIPMENT) &&
    !props.ignoreTools?.includes(value) &&
    (!exclusionMode || chosen.includes(value));

  const tiles = TOOLS.filter(isShown).map(({ value, label, picture }) => {
    const isChosen = chosen.includes(value);
    const isNone = value === NO_EQUIPMENT;
    return (
      <TrivonaPressable
        key={value}
        role="checkbox"
        aria-checked={isChosen}
        disabled={disabled}
        style={[styles.tile, grid && styles.gridTile, props.itemStyle]}
        onPress={() => choose(value)}
      >
        <TrivonaView style={[styles.content, !isChosen && styles.faded]}>
          {picture !== undefined && (
            <TrivonaView style={[grid ? styles.gridPicture : styles.picture, props.imgStyle]}>
              <TrivonaImage source={picture} resizeMode="contain" style={styles.fill} />
            </TrivonaView>
          )}
          <TrivonaText style={[styles.label, props.textStyle, isNone && props.noEquTextStyle]}>
            {(isNone && props.noToolsText) || translate(label)}
          </TrivonaText>
        </TrivonaView>
        {isChosen && !exclusionMode && (
          <SVG.CheckCircleSVG width={rw(15)} height={rw(15)} style={styles.badge} />
        )}
      </TrivonaPressable>
    );
  });

  return (
    <TrivonaView style={props.containerStyle}>
      {props.withTitle !== false && (
        <TrivonaText style={[styles.title, props.titleStyle]}>
          {translate('WorkoutToolsCarousel.title')}
        </TrivonaText>
      )}
      {grid ? (
        <TrivonaView style={styles.grid}>{tiles}</TrivonaView>
      ) : (
        <TrivonaScrollView
          horizontal
          contentContainerStyle={[
            styles.strip,
            props.inverted && styles.inverted,
            props.flatListContentContainerStyle,
          ]}
        >
          {tiles}
        </TrivonaScrollView>
      )}
    </TrivonaView>
  );
}
