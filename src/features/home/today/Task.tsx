/*
 * Draws the common card of the check list from its props and keeps no state. `Task` wraps both
 * press handlers so that they are recorded first, then draws the check mark and either `customUI`
 * or `Body`. `Body` lays out the texts, with `Progress` and `Action` among them, and puts
 * `Picture` beside them. The card with the steps has a wide form for users without a membership,
 * and `isWideCard` decides this for both `Body` and `Progress`, so that they agree.
 */
import type { ReactElement, ReactNode } from 'react';
import {
  type ImageRequireSource,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Dict, percent, translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import {
  CloseButton,
  COLORS,
  letters,
  Responsive,
  TrivonaImage,
  type TrivonaImageProps,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { type IconComponent, SVG } from '../../../ui/assets/SVG';
import { ProgressCircle } from '../../../ui/components';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import { ProgressBar } from '../../../widgets/gauges/ProgressBar';

/** Also the names of the cards in analytics. */
export type ChecklistTaskKind =
  | 'Workout'
  | 'Premiumworkouts'
  | 'Meal'
  | 'Water'
  | 'Steps'
  | 'Addchallenge'
  | 'checkchallenge'
  | 'referfriend'
  | 'enablenotifications';

/**
 * Every field is optional. Defaults are set where a value is used, not here.
 */
export interface TaskProps {
  /**
   * Recorded with each press, as an empty string if absent. `Steps` also selects the wide form.
   */
  type?: ChecklistTaskKind;
  title?: string;
  TitleIconSVG?: IconComponent;
  titleIconFill?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** A built-in picture, or a path or URL of the content host. */
  image?: ImageRequireSource | string;
  imageResizeMode?: TrivonaImageProps['resizeMode'];
  /** In place of a picture. */
  ImageSVG?: IconComponent;
  /**
   * Width and height are given before scaling by `rw`, and are 24 if absent.
   */
  ImageSVGWidth?: number;
  ImageSVGHight?: number;
  imageBackground?: string;
  /** The large text. */
  mainText?: ReactNode;
  /**
   * Shares a line with `mainText` and is aligned to its far end.
   */
  subMainText?: string;
  underMainText?: string;
  /**
   * If this is empty or absent there is no link, and the card itself becomes the button for screen
   * readers.
   */
  actionText?: string;
  ActionPrefixSVG?: IconComponent;
  /** Called when the link is pressed. */
  action?: () => void;
  /** Called when the rest of the card is pressed. */
  onPress?: () => void;
  /**
   * true if absent. With false the card ignores presses, but its link still works.
   */
  isCardClickable?: boolean;
  /** From 0 to 100; -1 if there is none yet. */
  progress?: number;
  /**
   * Colors the bar and the ring alike.
   */
  progressColor?: string;
  /**
   * On the wide card this removes the bar but leaves the award icon.
   */
  hideProgressBar?: boolean;
  /** "circle" draws a ring in place of the picture. */
  progressType?: 'circle' | '';
  /** How much of the ring is filled, from 0 to 1. */
  circleProgress?: number;
  /** Shown below the progress bar. */
  ExtraContent?: ReactNode;
  /**
   * Decides only whether `goalText` may be shown; the steps card sets the other texts to match.
   */
  isStepsPermitted?: boolean;
  /** Shown while steps are counted and the goal isn't reached. */
  goalText?: string;
  /**
   * Replaces the link and `goalText` with the finished text. The card can still be pressed.
   */
  isCompleted?: boolean;
  completedText?: string;
  /**
   * Draws a lock on the picture and blocks nothing: what a press does is up to the handlers. The
   * wide card has no picture and so no lock.
   */
  isLocked?: boolean;
  /**
   * Only an explicit false removes the check mark; undefined keeps it.
   */
  hasCheckIcon?: boolean;
  showClose?: boolean;
  /**
   * Called without recording an event, unlike the two other handlers.
   */
  onCloseTask?: () => void;
  /** Replaces the content of the card. */
  customUI?: () => ReactElement;
  /**
   * Applies to the outer frame, whereas `containerStyle` applies to the bordered body and has no
   * effect with `customUI`.
   */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** The test id of `mainText`. */
  testID?: string;
}

const { rh, rw } = Responsive;
const text = typography();
const DONE = '#00C853';
const ACCENT = '#FF6904';
/**
 * Shared by the frame, the image inside it and the minimum height of the texts, so these have to
 * change together.
 */
const PICTURE = { width: rw(125), height: rw(95) };
/**
 * A size of 90 leaves the ring room within the picture's height of 95, as both are scaled by `rw`.
 */
const RING = { size: rw(90), thickness: rw(10), unfilledColor: '#EFF1F4' };
/** How far around a small button it can still be pressed. */
const AROUND = 12;

/**
 * `texts` is limited to 56% of the width to leave room for the picture. `wide` lifts this limit
 * and the minimum height, so it has to come after `texts` in a style array.
 */
const styles = StyleSheet.create({
  card: { marginBottom: rh(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(10) },
  body: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rw(8),
    padding: rw(10),
    borderWidth: 1,
    borderRadius: rw(16),
    borderColor: COLORS.gray.g200,
    backgroundColor: COLORS.primary.white,
  },
  custom: { flex: 1 },
  texts: { flex: 1, maxWidth: '56%', minHeight: PICTURE.height, justifyContent: 'center', gap: rh(4) },
  wide: { maxWidth: '100%', minHeight: 0 },
  line: { flexDirection: 'row', alignItems: 'center', gap: rw(6) },
  title: { flexShrink: 1, ...letters('Bold', 12, COLORS.text.t500), ...text.alignStart },
  main: { flexShrink: 1, ...letters('Bold', 16, COLORS.text.t900), ...text.alignStart },
  subMain: { flexGrow: 1, ...letters('Regular', 12, COLORS.text.t500), ...text.alignEnd },
  small: { ...letters('Regular', 12, COLORS.text.t500), ...text.alignStart },
  done: { ...letters('Bold', 13, DONE), ...text.alignStart },
  action: { alignSelf: 'flex-start', paddingVertical: rh(2) },
  actionText: { flexShrink: 1, ...letters('Bold', 13, ACCENT), ...text.alignStart },
  picture: {
    ...PICTURE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rw(12),
    overflow: 'hidden',
  },
  image: { position: 'absolute', ...PICTURE },
  lock: {
    position: 'absolute',
    top: rw(4),
    end: rw(4),
    width: rw(24),
    height: rw(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rw(12),
    backgroundColor: COLORS.primary.white,
    boxShadow: '0 1px 4px rgba(16, 24, 40, 0.2)',
  },
  unchecked: { width: 20, height: 20, margin: 2, borderWidth: 2, borderRadius: 10, borderColor: '#DFDFDF' },
  close: {
    position: 'absolute',
    zIndex: 1,
    top: -rw(8),
    end: -rw(8),
    width: rw(24),
    height: rw(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rw(12),
    backgroundColor: COLORS.primary.white,
    boxShadow: '0 1px 4px rgba(16, 24, 40, 0.2)',
  },
});

/**
 * Stands in for absent handlers, so that a press is recorded even if nothing follows and
 * `recorded` needs no check.
 */
const nothing = () => undefined;

/**
 * Stacks its layers in the order in which they are drawn: picture, icon, ring, lock. The image is
 * positioned absolutely, so it takes no room from the icon or ring centered over it.
 */
function Picture(props: TaskProps) {
  // The ring gets the exact share, but its text is rounded: a `circleProgress` of 0.375 fills 37.5
  // percent and reads as 38.
  const { image, ImageSVG, imageBackground = '#FFFFFF', circleProgress = 0, progressColor = DONE } = props;
  return (
    <TrivonaView style={[styles.picture, { backgroundColor: imageBackground }]}>
      {Boolean(image) && (
        <TrivonaImage
          source={typeof image === 'string' ? { uri: Dict.Image(image) } : image}
          resizeMode={props.imageResizeMode}
          style={styles.image}
        />
      )}
      {ImageSVG && (
        <ImageSVG
          width={rw(props.ImageSVGWidth ?? 24)}
          height={rw(props.ImageSVGHight ?? 24)}
          fill={COLORS.primary.white}
        />
      )}
      {props.progressType === 'circle' && (
        <ProgressCircle
          label={props.title}
          percentage={circleProgress * 100}
          text={percent(Math.round(circleProgress * 100))}
          style={{ ...RING, color: progressColor }}
        />
      )}
      {props.isLocked && (
        <TrivonaView style={styles.lock}>
          <SVG.LockSVG width={rw(14)} height={rw(14)} fill="#666666" />
        </TrivonaView>
      )}
    </TrivonaView>
  );
}

/** Without a membership, the card with the steps has a wide progress bar instead of a picture. */
const isWideCard = ({ type }: TaskProps) => type === 'Steps' && !State.isPremiumUser();

function Progress(props: TaskProps) {
  // The -1 for no progress is raised to 0 for the bar, which is then empty but still there.
  const { hideProgressBar, progress = -1, progressColor = DONE } = props;
  const isWide = isWideCard(props);
  // The wide card goes on even if the bar is hidden, because its award icon is drawn here too.
  if (hideProgressBar && !isWide) return null;
  return (
    <TrivonaView style={styles.line}>
      {!hideProgressBar && (
        <ProgressBar
          percentage={Math.max(progress, 0)}
          color={progressColor}
          width={rw(isWide ? 320 : 144)}
          style={{ flexShrink: 1 }}
        />
      )}
      {isWide && <SVG.AchievementSVG width={rw(20)} height={rw(20)} fill={COLORS.yellow.y500} />}
    </TrivonaView>
  );
}

function Action({ text: label, Icon, onPress }: { text: string; Icon?: IconComponent; onPress: () => void }) {
  // Returning here also drops the icon, so it never stands without a label.
  if (!label) return null;
  return (
    <FadingButton hitSlop={AROUND} style={[styles.line, styles.action]} onPress={onPress}>
      {Icon && <Icon width={rw(18)} height={rw(18)} fill={ACCENT} />}
      <TrivonaText style={styles.actionText}>{label}</TrivonaText>
    </FadingButton>
  );
}

/**
 * Takes the recorded handler as `onAction`, because `Task` has already removed `action` from the
 * props it passes on.
 */
function Body(props: TaskProps & { onAction: () => void }) {
  const { TitleIconSVG = SVG.OverViewWorkoutsSVG, titleIconFill = '#848484A6', isCompleted } = props;
  // Lets the texts use the full width and leaves out `Picture`, along with the ring and lock that
  // it would draw.
  const isWide = isWideCard(props);
  return (
    <TrivonaView style={[styles.body, props.containerStyle]}>
      <TrivonaView style={[styles.texts, isWide && styles.wide]}>
        <TrivonaView style={styles.line}>
          <TitleIconSVG width={rw(16)} height={rw(16)} fill={titleIconFill} />
          <TrivonaText
            adjustsFontSizeToFit
            numberOfLines={1}
            minimumFontScale={0.7}
            style={[styles.title, props.titleStyle]}
          >
            {props.title}
          </TrivonaText>
        </TrivonaView>
        <TrivonaView style={styles.line}>
          <TrivonaText testID={props.testID} numberOfLines={2} style={styles.main}>
            {props.mainText}
          </TrivonaText>
          {Boolean(props.subMainText) && (
            <TrivonaText style={styles.subMain}>{props.subMainText}</TrivonaText>
          )}
        </TrivonaView>
        {Boolean(props.underMainText) && (
          <TrivonaText style={styles.small}>{props.underMainText}</TrivonaText>
        )}
        <Progress {...props} />
        {props.ExtraContent}
        {!isCompleted && props.isStepsPermitted && (
          <TrivonaText style={styles.small}>{props.goalText}</TrivonaText>
        )}
        {isCompleted ? (
          <TrivonaText style={styles.done}>{props.completedText ?? translate('task.finished')}</TrivonaText>
        ) : (
          <Action text={props.actionText ?? ''} Icon={props.ActionPrefixSVG} onPress={props.onAction} />
        )}
      </TrivonaView>
      {!isWide && <Picture {...props} />}
    </TrivonaView>
  );
}

/** A task of today's check list. Each task decides what to show; this card draws it and records each press. */
export function Task({ onPress = nothing, action = nothing, ...props }: TaskProps) {
  // These stay in `props` as well, since `Body` needs `type` and `isCompleted` again.
  const { type = '', isCardClickable = true, isCompleted } = props;
  // Returns a handler that sends the event and then runs `then`. A press on the link of the water
  // card sends the type `Water` before the popup opens.
  const recorded = (then: () => void) => () => {
    services.FacebookManager.event('Clickonchecklist', { type });
    then();
  };
  // Screen readers and keyboards use the link. On a card without one, they use the card itself.
  const hasLink = !isCompleted && Boolean(props.actionText) && !props.customUI;
  // An accessible parent groups its children into one element, which would hide a link inside it.
  // So an open card with `actionText` is skipped in favor of its link, while the same card is a
  // button once completed.
  const isFound = isCardClickable && !hasLink;
  // The close button is a sibling of the pressable area, not a child, so closing doesn't count as
  // a press on the card. The check mark has its own label for cards that aren't grouped into one
  // element.
  return (
    <TrivonaView style={[styles.card, props.style]}>
      <TrivonaPressable
        accessible={isFound}
        focusable={isFound}
        accessibilityRole={isFound ? 'button' : undefined}
        disabled={!isCardClickable}
        style={styles.row}
        onPress={recorded(onPress)}
      >
        {props.hasCheckIcon !== false &&
          (isCompleted ? (
            <TrivonaView accessible={!isFound} role="img" aria-label={translate('workout.week.done')}>
              <SVG.GreenCheckCircle width={24} height={24} />
            </TrivonaView>
          ) : (
            <TrivonaView style={styles.unchecked} />
          ))}
        {props.customUI ? (
          <TrivonaView style={styles.custom}>{props.customUI()}</TrivonaView>
        ) : (
          <Body {...props} onAction={recorded(action)} />
        )}
      </TrivonaPressable>
      {props.showClose && (
        <CloseButton
          size={rw(10)}
          color="#000"
          hitSlop={AROUND}
          style={styles.close}
          onPress={() => props.onCloseTask?.()}
        />
      )}
    </TrivonaView>
  );
}
