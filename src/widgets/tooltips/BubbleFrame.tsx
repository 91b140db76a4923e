import { type ComponentType, type ReactNode, use, useLayoutEffect, useRef, useState } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { direction } from '../../platform/direction';
import { screenReader } from '../../platform/screenReader';
import { windowSize } from '../../platform/window';
import { TrivonaView } from '../../ui';
import { useSecondTap } from '../../ui/windows/useSecondTap';
import { ARROW, around, type Box, type Insets, type Placement, placeBubble } from './placeBubble';
import { boxOf } from './useTarget';

const styles = StyleSheet.create({
  room: { flex: 1, pointerEvents: 'box-none' },
  piece: { position: 'absolute' },
  bubble: { position: 'absolute', top: 0, start: 0 },
  waiting: { opacity: 0 },
  arrow: {
    position: 'absolute',
    width: 0,
    height: 0,
    borderStartWidth: ARROW.width / 2,
    borderEndWidth: ARROW.width / 2,
    borderStartColor: 'transparent',
    borderEndColor: 'transparent',
  },
  // Without `overflow`, an iPhone draws the border into a picture of the view's size, here half a gigabyte.
  light: { position: 'absolute', overflow: 'hidden', pointerEvents: 'none' },
});

/** How far the veil reaches around the target, and how much around the target stays bright. */
const VEIL = 2000;
const GLOW = 4;

export interface BubbleLook {
  /** The side of the target on which the bubble stands. */
  placement?: Placement;
  /** For a tall target: if there is no room below it, the bubble lies on it, not on what stands above it. */
  isOnTarget?: boolean;
  /** Space that stays free at the edges of the screen. */
  insets?: Partial<Insets>;
  color: string;
  /** The colour that darkens the screen around the target. */
  veil?: string;
  boxStyle?: StyleProp<ViewStyle>;
  arrowStyle?: StyleProp<ViewStyle>;
  onPressBubble?: () => void;
  onPressBackground?: () => void;
  content: ReactNode;
}

/** The layout counts positions from the start edge, which is the right one in Arabic. */
const placed = ({ x, y, width, height }: Box, room: { width: number }): ViewStyle => ({
  top: y,
  start: direction.isRightToLeft() ? room.width - x - width : x,
  width,
  height,
});

/** Moves the bubble with a transform: if it were laid out near the edge, its text would wrap differently. */
const movedTo = ({ x, y }: { x: number; y: number }, width: number, roomWidth: number): ViewStyle => ({
  transform: [{ translateX: direction.isRightToLeft() ? x + width - roomWidth : x }, { translateY: y }],
});

const grown = ({ x, y, width, height }: Box, by: number): Box => ({
  x: x - by,
  y: y - by,
  width: width + 2 * by,
  height: height + 2 * by,
});

interface BubbleFrameProps extends BubbleLook {
  /** The target's position in the window. */
  target?: Box;
  /** Whether touches reach the target. */
  isTargetOpen: boolean;
}

/** A bubble with its arrow, the veil, and what catches the touches around it. */
export function BubbleFrame(props: BubbleFrameProps) {
  const { placement = 'top', color, veil, isTargetOpen, onPressBubble, onPressBackground } = props;
  const Surface: ComponentType<PressableProps & ViewProps> = onPressBubble ? Pressable : TrivonaView;
  const roomView = useRef<View>(null);
  const [frame, setFrame] = useState<Box>();
  const measure = () => setFrame(boxOf(roomView.current));
  // biome-ignore lint/correctness/useExhaustiveDependencies: what moves the target may move the room
  useLayoutEffect(measure, [props.target]);
  const target = props.target &&
    frame && { ...props.target, x: props.target.x - frame.x, y: props.target.y - frame.y };
  const isSecondTap = useSecondTap();
  const [bubble, setBubble] = useState<{ width: number; height: number }>();
  const bars = use(SafeAreaInsetsContext);
  const insets = {
    top: bars?.top ?? 0,
    bottom: bars?.bottom ?? 0,
    left: 0,
    right: 0,
    ...props.insets,
  };
  const room = frame ?? windowSize();
  const whole = { x: 0, y: 0, width: room.width, height: room.height };
  const beside = target ? around(target, room) : [];
  // A phone's screen reader also offers what is beside an open target, so a press there has to work.
  const aroundOpen = screenReader.isOn() ? [] : beside;
  const catchers = isTargetOpen ? aroundOpen : [whole];
  const lit = target && grown(target, veil ? GLOW : 0);
  if (props.isOnTarget && lit) insets.top = Math.max(insets.top, lit.y);
  const place = lit && bubble && placeBubble({ target: lit, room, bubble, insets, placement });
  const tip = place?.side === 'top' ? { borderTopWidth: ARROW.height } : { borderBottomWidth: ARROW.height };
  const startOf = (x: number, width: number) => placed({ x, y: 0, width, height: 0 }, room).start;
  return (
    <TrivonaView ref={roomView} collapsable={false} style={styles.room} onLayout={measure}>
      {veil && place && (
        <TrivonaView
          style={[
            styles.light,
            placed(grown(lit, VEIL), room),
            { borderWidth: VEIL, borderRadius: VEIL + 2 * GLOW, borderColor: veil },
          ]}
        />
      )}
      {catchers.map((part) => (
        <Pressable
          key={`${part.x} ${part.y}`}
          accessible={false}
          focusable={false}
          testID="around the bubble"
          style={[styles.piece, placed(part, room)]}
          onPress={() => isSecondTap() || onPressBackground?.()}
        />
      ))}
      <Surface
        {...(onPressBubble && { accessible: false, focusable: false, onPress: () => onPressBubble() })}
        style={[
          styles.bubble,
          { backgroundColor: color },
          props.boxStyle,
          place ? movedTo(place, bubble.width, room.width) : styles.waiting,
        ]}
        onLayout={({ nativeEvent }) => {
          const { width, height } = nativeEvent.layout;
          setBubble({ width, height });
        }}
      >
        {props.content}
      </Surface>
      {place && (
        <TrivonaView
          style={[
            styles.arrow,
            tip,
            { borderTopColor: color, borderBottomColor: color },
            { top: place.arrow.y, start: startOf(place.arrow.x, ARROW.width) },
            props.arrowStyle,
          ]}
        />
      )}
    </TrivonaView>
  );
}
