/*
 * Shows two horizontal rows of tool tiles and works out the next choice when one is pressed. It
 * keeps no state: `tools` decides which tiles look chosen, a press sends the result of
 * `toggleAdvancedTool` to both callbacks, and the tiles change once the caller passes new `tools`.
 * Both rows share one choice, so a press in either starts from the tools of both.
 */
import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../i18n';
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
import {
  isRequired,
  NO_EQUIPMENT,
  OTHER_TOOLS,
  REQUIRED_TOOLS,
  type Tool,
  type ToolTile,
  toggleAdvancedTool,
} from './workoutTools';

const { rh, rw } = Responsive;

// Text doesn't shrink with the screen, so its line mustn't either.
const LINE = Math.max(rh(20), 18);

/**
 * The least height of a tile grows with `LINE`, so that two lines of label fit below the picture:
 * a `LINE` of 18 makes it rw(50) + 2 * 18 + 16, which is rw(50) + 52.
 */
const styles = StyleSheet.create({
  root: { gap: rh(12) },
  title: { ...letters('Bold', 16, AppColors.semiBlack), textAlign: 'left' },
  subtitle: { ...letters('Regular', 14, AppColors.dimGray), textAlign: 'left' },
  tiles: { gap: rw(8), paddingTop: rh(8) },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: rh(4),
    width: Math.max(rw(84), 76),
    height: Math.max(rh(104), rw(50) + 2 * LINE + 16),
    padding: rw(5),
    borderWidth: 1,
    borderRadius: rw(8),
    borderColor: 'rgba(193, 193, 193, 1)',
  },
  chosen: { borderColor: 'rgba(255, 105, 4, 1)', backgroundColor: 'rgba(255, 242, 229, 1)' },
  faded: { opacity: 0.5 },
  picture: { width: rw(73), height: rw(50) },
  label: { ...letters('SemiBold', 14, AppColors.semiBlack), lineHeight: LINE, textAlign: 'center' },
});

interface TileProps {
  tile: ToolTile;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * Without a picture the label stands alone. The fading is on the picture and the label, not on the
 * tile, so the border of an unchosen tile keeps its full strength.
 */
const Tile = ({ tile: { label, picture }, isChosen, onPress }: TileProps) => (
  <TrivonaPressable
    role="checkbox"
    aria-checked={isChosen}
    style={[styles.tile, isChosen && styles.chosen]}
    onPress={onPress}
  >
    {picture !== undefined && (
      <TrivonaImage
        source={picture}
        resizeMode="contain"
        style={[styles.picture, !isChosen && styles.faded]}
      />
    )}
    <TrivonaText numberOfLines={2} style={[styles.label, !isChosen && styles.faded]}>
      {translate(label)}
    </TrivonaText>
  </TrivonaPressable>
);

interface AdvancedWorkoutToolsProps {
  /** The chosen tools. */
  tools?: readonly Tool[];
  /**
   * Gets the whole new choice, not just the pressed tool, and is called before `getRequiredTools`.
   */
  selectedTools?: (tools: Tool[]) => void;
  /** Called with the chosen ones of `REQUIRED_TOOLS`. A program needs at least one of those. */
  getRequiredTools?: (tools: Tool[]) => void;
  /**
   * Only hides tiles: a hidden tool that is in `tools` still goes to `toggleAdvancedTool` with the
   * rest of the choice.
   */
  ignoreTools?: readonly Tool[];
  /** Hides the choice of no equipment. */
  NoBodyWeightOption?: boolean;
}

/** The user's equipment in two groups. The caller holds the choice. */
export function AdvancedWorkoutTools(props: AdvancedWorkoutToolsProps) {
  const { tools, ignoreTools = [], NoBodyWeightOption = false } = props;
  const chosen = tools ?? [];
  function toggle(tool: Tool): void {
    const next = toggleAdvancedTool(chosen, tool, NoBodyWeightOption);
    props.selectedTools?.(next);
    // An empty list tells the caller that no required tool is chosen.
    props.getRequiredTools?.(next.filter(isRequired));
  }
  // Called as a plain function. A component defined in here would be a new type on each render, so
  // React would mount the row anew and lose its scroll position.
  const group = (title: TextKey, subtitle: TextKey, tiles: readonly ToolTile[]) => (
    <TrivonaView>
      <TrivonaText style={styles.title}>{translate(title)}</TrivonaText>
      <TrivonaText style={styles.subtitle}>{translate(subtitle)}</TrivonaText>
      <TrivonaScrollView horizontal contentContainerStyle={styles.tiles}>
        {tiles
          .filter(({ value }) => !ignoreTools.includes(value))
          .filter(({ value }) => !(NoBodyWeightOption && value === NO_EQUIPMENT))
          .map((tile) => (
            <Tile
              key={tile.value}
              tile={tile}
              isChosen={chosen.includes(tile.value)}
              onPress={() => toggle(tile.value)}
            />
          ))}
      </TrivonaScrollView>
    </TrivonaView>
  );
  return (
    <TrivonaView style={styles.root}>
      {group('required.tools.title', 'required.tools.subtitle', REQUIRED_TOOLS)}
      {group('other.tools.title', 'other.tools.subtitle', OTHER_TOOLS)}
    </TrivonaView>
  );
}
