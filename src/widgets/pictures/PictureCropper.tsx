/*
 * Draws a picture under a fixed frame and lets the user drag, pinch or press buttons until the
 * frame shows the wanted part. Touches become a grip, `follow` turns the difference between two
 * grips into a zoom factor and a shift, and `move` applies these to the placement through
 * `fillFrame`. The placement is in screen points; `areaInFrame` converts it to points of the
 * picture when the user is done.
 */
import { useRef, useState } from 'react';
import { type GestureResponderEvent, StatusBar, StyleSheet } from 'react-native';
import { FontFamilies, type TextKey, translate } from '../../i18n';
import type { Area, Size } from '../../platform/drawPicture';
import { windowSize } from '../../platform/window';
import {
  LeftToRight,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaTouchableOpacity,
  TrivonaView,
  Window,
} from '../../ui';
import { type IconKey, SVG } from '../../ui/assets/SVG';
import { areaInFrame, fillFrame, type Placement, shownSize } from './cropGeometry';

const { rf, rh, rw } = Responsive;

/** The factor for each press of a zoom button. */
const ZOOM_STEP = 1.25;

const line = { position: 'absolute', backgroundColor: 'rgba(255, 255, 255, .5)' } as const;

const styles = StyleSheet.create({
  window: { backgroundColor: '#000' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rw(12),
    paddingHorizontal: rw(20),
    paddingVertical: rh(12),
  },
  title: { fontFamily: FontFamilies.CairoBold, fontSize: rf(17), color: '#fff' },
  button: { width: rw(44), height: rw(44), alignItems: 'center', justifyContent: 'center' },
  done: { flex: 1 },
  // Otherwise browsers would scroll or zoom the whole page.
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', touchAction: 'none' } as object,
  frame: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  border: { position: 'absolute', inset: 0, borderWidth: 2, borderColor: '#fff' },
  across: { ...line, start: 0, end: 0, height: 1 },
  down: { ...line, top: 0, bottom: 0, width: 1 },
});

/**
 * Each value places one horizontal and one vertical line, which together divide the frame into
 * nine fields.
 */
const THIRDS = ['33.3%', '66.6%'] as const;

/** The fingers on the screen: the point between them, and how far they are apart. */
function gripOf({ nativeEvent }: GestureResponderEvent) {
  // With one finger, `second` is the same touch, so the middle is the finger itself and the
  // distance is 0. The `|| 1` below turns that into 1, which keeps the division in `follow` valid
  // and gives a zoom factor of 1 for a plain drag.
  const [first, second = first] = nativeEvent.touches;
  if (!first) return undefined;
  return {
    fingers: Math.min(nativeEvent.touches.length, 2),
    x: (first.pageX + second.pageX) / 2,
    y: (first.pageY + second.pageY) / 2,
    span: Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY) || 1,
  };
}

function IconButton({ icon, label, onPress }: { icon: IconKey; label: TextKey; onPress: () => void }) {
  const Icon = SVG[icon];
  return (
    <TrivonaPressable
      accessibilityRole="button"
      accessibilityLabel={translate(label)}
      style={styles.button}
      onPress={onPress}
    >
      <Icon width={rw(24)} height={rw(24)} fill="#fff" />
    </TrivonaPressable>
  );
}

interface PictureCropperProps {
  picture: Size & { path: string };
  /** Gives the shape of the part. */
  size: Size;
  /**
   * The area is in points of the picture, not of the screen.
   */
  onDone: (area: Area) => void;
  onCancel: () => void;
}

/** Lets the user cut a part of a given shape out of a picture. The systems' own croppers know only squares. */
export function PictureCropper({ picture, size, onDone, onCancel }: PictureCropperProps) {
  // Zoom 1 in the middle just fills the frame, so the start already obeys the limits of
  // `fillFrame`.
  const [placement, setPlacement] = useState<Placement>({ zoom: 1, x: 0, y: 0 });
  // The grip of the latest touch event. It is a ref since a new grip by itself needs no redraw.
  const grip = useRef<ReturnType<typeof gripOf>>(undefined);

  const room = windowSize();
  // Just the proportions of `size` matter for the frame, which grows until it meets the first
  // limit. With 360 points of free width, 520 of free height and a size of 300 x 400, the factors
  // are 1.2 and 1.3, so the frame becomes 360 x 480.
  const scale = Math.min((room.width - rw(40)) / size.width, (room.height * 0.65) / size.height);
  const frame = { width: size.width * scale, height: size.height * scale };
  const shown = shownSize(picture, frame, placement);

  // The old offset is multiplied too, so that the point in the middle of the frame stays there
  // while zooming: x = 20 enlarged by 1.25 becomes 25. `fillFrame` then limits zoom and offset.
  // The updater function lets several moves before a redraw build on each other.
  const move = (by: number, x = 0, y = 0) =>
    setPlacement((from) =>
      fillFrame(picture, frame, { zoom: from.zoom * by, x: from.x * by + x, y: from.y * by + y }),
    );
  // Moves by the difference from the previous event. When the number of fingers changes, the new
  // grip is just stored: a second finger put down 200 points from the first would otherwise shift
  // the middle by 100 and raise the span from 1 to 200, and the picture would jump.
  const follow = (event: GestureResponderEvent) => {
    const before = grip.current;
    const now = gripOf(event);
    grip.current = now;
    if (now && before?.fingers === now.fingers)
      move(now.span / before.span, now.x - before.x, now.y - before.y);
  };

  return (
    <Window motion="slide" label={translate('picture.crop.title')} style={styles.window} onBackKey={onCancel}>
      <StatusBar animated barStyle="light-content" />
      <TrivonaView style={styles.row}>
        <IconButton icon="CloseIconSVG" label="screen.close" onPress={onCancel} />
        <TrivonaText style={styles.title}>{translate('picture.crop.title')}</TrivonaText>
        <TrivonaView style={styles.button} />
      </TrivonaView>
      <LeftToRight
        style={styles.middle}
        onStartShouldSetResponder={() => true}
        onResponderGrant={(event) => {
          // Replaces the grip left from the gesture before. Without this, the first move would
          // include the distance between the two gestures.
          grip.current = gripOf(event);
        }}
        onResponderMove={follow}
        onResponderTerminationRequest={() => false}
      >
        <TrivonaView style={[styles.frame, frame]}>
          <TrivonaView
            style={{ ...shown, transform: [{ translateX: placement.x }, { translateY: placement.y }] }}
          >
            <TrivonaImage
              source={{ uri: picture.path }}
              resizeMode="stretch"
              style={StyleSheet.absoluteFill}
            />
          </TrivonaView>
          {THIRDS.map((third) => (
            <TrivonaView key={third} style={[styles.across, { top: third }]} />
          ))}
          {THIRDS.map((third) => (
            <TrivonaView key={third} style={[styles.down, { left: third }]} />
          ))}
          <TrivonaView style={styles.border} />
        </TrivonaView>
      </LeftToRight>
      <TrivonaView style={styles.row}>
        <IconButton icon="MinusOutlineSvg" label="picture.crop.zoomOut" onPress={() => move(1 / ZOOM_STEP)} />
        <TrivonaTouchableOpacity
          buttonType="primary"
          buttonEffect="default"
          buttonText={translate('picture.crop.done')}
          style={styles.done}
          onPress={() => onDone(areaInFrame(picture, frame, placement))}
        />
        <IconButton icon="PlusOutlineSvg" label="picture.crop.zoomIn" onPress={() => move(ZOOM_STEP)} />
      </TrivonaView>
    </Window>
  );
}
