/*
 * Lets the user drag its children with one finger and leaves them where they are dropped. One
 * animated pair holds the position and feeds the transform directly, so dragging needs no new
 * render.
 */
import { type ReactNode, useState } from 'react';
import { Animated, PanResponder } from 'react-native';

export interface DraggableProps {
  /** The initial distance from its place in the layout. */
  offset?: { x: number; y: number };
  children?: ReactNode;
}

function createDrag(offset: { x: number; y: number }) {
  const way = new Animated.ValueXY(offset);
  const release = () => way.flattenOffset();
  const { panHandlers } = PanResponder.create({
    // Claims the touch on a move and not at its start, so that buttons among the children can
    // still be tapped.
    onMoveShouldSetPanResponder: (_, { numberActiveTouches }) => numberActiveTouches <= 1,
    // Moves the position into the offset and sets the value to 0. From x 40, a drag by 15 then
    // shows 40 + 15 = 55; without this step the child would jump, as dx starts from 0 again.
    onPanResponderGrant: () => way.extractOffset(),
    onPanResponderMove: Animated.event([null, { dx: way.x, dy: way.y }], { useNativeDriver: false }),
    onPanResponderRelease: release,
    onPanResponderTerminate: release,
  });
  return { panHandlers, transform: way.getTranslateTransform() };
}

export function Draggable({ offset = { x: 0, y: 0 }, children }: DraggableProps) {
  // Created once: a later change of offset is ignored, and the position survives new renders.
  const [{ panHandlers, transform }] = useState(() => createDrag(offset));
  return (
    <Animated.View {...panHandlers} style={{ transform }}>
      {children}
    </Animated.View>
  );
}
