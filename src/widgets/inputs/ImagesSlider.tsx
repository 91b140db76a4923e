import { memo, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { percent, translate } from '../../i18n';
import { direction } from '../../platform/direction';
import {
  AppColors,
  DirectedText,
  Glyph,
  letters,
  offsetFromStart,
  type PictureSource,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { IMAGES } from '../../ui/assets';
import { offsetOf, valueAt } from './pictureStrip';
import { SendButton } from './SendButton';

const { calcWidthFromPercentage, rh, rw } = Responsive;
const CORNER = rw(16);

const styles = StyleSheet.create({
  label: { alignItems: 'center' },
  value: letters('Bold', 30, AppColors.pumpkinOrange),
  arrow: { fontSize: rw(22), color: AppColors.pumpkinOrange, marginTop: -rh(6) },
  strip: { flexGrow: 0 },
  first: { borderTopStartRadius: CORNER, borderBottomStartRadius: CORNER },
  last: { borderTopEndRadius: CORNER, borderBottomEndRadius: CORNER },
  picture: { overflow: 'hidden' },
  aside: { opacity: 0.55 },
  fill: { width: '100%', height: '100%' },
  // Lets touches through: the veil disappears when a press begins, and would take the click with it.
  veil: {
    pointerEvents: 'none',
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: rh(8),
    padding: rw(8),
    backgroundColor: 'rgba(0, 0, 0, .55)',
  },
  sign: { width: rw(48), height: rw(48) },
  hint: { ...letters('Bold', 16, AppColors.fullwhite), textAlign: 'center' },
});

export interface BodyPicture {
  /** In percent. */
  value: number;
  image: PictureSource;
}

const Veil = ({ hasHint }: { hasHint: boolean }) => (
  <TrivonaView style={styles.veil}>
    {hasHint && (
      <>
        <TrivonaImage source={IMAGES.shapeCircle} resizeMode="contain" style={styles.sign} />
        <TrivonaText style={styles.hint}>{translate('Chat.fatSliderTutorText')}</TrivonaText>
      </>
    )}
  </TrivonaView>
);

const Picture = memo(({ image }: { image: PictureSource }) => (
  <TrivonaImage source={image} resizeMode="cover" style={styles.fill} />
));

interface ImagesSliderProps {
  images: readonly BodyPicture[];
  imageWidth?: number;
  /** The question that the pictures answer, for screen readers. */
  label?: string;
  /** The number shown above the pictures. */
  value: number;
  /**
   * The value known so far. It is kept exactly until the user moves the strip, which only gives whole numbers. By
   * default the strip starts in the middle.
   */
  start?: number;
  onValueChange: (value: number) => void;
  /** For the send button, which is only shown if this is given. */
  onPress?: () => void;
}

/** A strip of pictures, each of which stands for a number. The one in the middle is chosen. */
export function ImagesSlider({ images, value, onValueChange, onPress, ...props }: ImagesSliderProps) {
  const imageWidth = Math.round(props.imageWidth ?? rw(150));
  const end = imageWidth * (images.length - 1);
  const [start] = useState(() => {
    const value = props.start ?? images[Math.floor(images.length / 2)].value;
    return { value, offset: offsetOf(images, imageWidth, value) };
  });
  const first = Math.round(start.offset / imageWidth);
  const [width, setWidth] = useState(() => calcWidthFromPercentage(90));
  const [place, setPlace] = useState(first);
  const [isUntouched, setUntouched] = useState(true);
  const scroller = useRef<ScrollView>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: reports the start value once
  useLayoutEffect(() => {
    onValueChange(start.value);
  }, []);

  const scrollTo = (offset: number, animated: boolean) =>
    scroller.current?.scrollTo({ x: direction.isRightToLeft() ? end - offset : offset, animated });
  const showStart = () => isUntouched && scrollTo(start.offset, false);
  // A browser doesn't report that the content has grown by its padding alone.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new width moves the start
  useEffect(() => void showStart(), [width]);
  const touch = () => setUntouched(false);

  return (
    <TrivonaView onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <TrivonaView style={styles.label}>
        <DirectedText style={styles.value}>{percent(value)}</DirectedText>
        <Glyph name="chevron-down" style={styles.arrow} />
      </TrivonaView>
      <TrivonaScrollView
        ref={scroller}
        horizontal
        role="radiogroup"
        aria-label={props.label}
        scrollEventThrottle={16}
        style={styles.strip}
        contentContainerStyle={{ paddingHorizontal: (width - imageWidth) / 2 }}
        onContentSizeChange={showStart}
        onScrollBeginDrag={touch}
        onScroll={({ nativeEvent }) => {
          const offset = offsetFromStart(nativeEvent);
          setPlace(Math.round(offset / imageWidth));
          // Keeps a start value such as 22.4, because the strip only gives whole numbers.
          const isAtStart = Math.abs(offset - start.offset) < 2;
          onValueChange(isAtStart ? start.value : valueAt(images, imageWidth, offset));
        }}
      >
        {images.map(({ value: share, image }, picture) => (
          <TrivonaPressable
            key={share}
            role="radio"
            aria-checked={picture === place}
            accessibilityLabel={percent(share)}
            style={[
              styles.picture,
              { width: imageWidth, height: imageWidth },
              picture === 0 && styles.first,
              picture === images.length - 1 && styles.last,
              !isUntouched && picture !== place && styles.aside,
            ]}
            onPressIn={touch}
            onPress={() => scrollTo(picture * imageWidth, true)}
          >
            <Picture image={image} />
            {isUntouched && <Veil hasHint={picture === first} />}
          </TrivonaPressable>
        ))}
      </TrivonaScrollView>
      {onPress && <SendButton onPress={onPress} />}
    </TrivonaView>
  );
}
