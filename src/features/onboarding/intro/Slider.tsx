import { type ReactNode, use, useState } from 'react';
import { type Animated, StatusBar, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../../i18n';
import { useWindowSize, windowSize } from '../../../platform/window';
import { SVG } from '../../../ui/assets/SVG';
import {
  COLORS,
  letters,
  Responsive,
  ThemeContext,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui/basics';
import { ROOM_FOR_TAILS } from '../../../ui/components/roomForTails';
import { SnapCarousel } from '../../../ui/components/SnapCarousel';
import { useIsInFront } from '../../../ui/windows/useIsInFront';
import { Dots } from './Dots';
import type { Slide } from './slides';

const { rf, rh, rw } = Responsive;

/** Colour at the lower edge of the pictures. As background, it keeps the white texts readable without them. */
const NIGHT = '#16213a';
/** Shown until a picture is complete: a browser on a slow network would draw it line by line. */
const NO_PICTURE = {};
/** On narrow phones titles take two lines and cover part of the picture, so the texts get a dark background. */
const isNarrow = windowSize().width < 340;
/**
 * Text doesn't shrink with the window, and neither do these heights. Lines are close together, to save space on low
 * phones.
 */
const TITLE_LINE = rf(32);
const TEXT_LINE = rf(26);
/** Title or text may take two lines, on a narrow phone both. */
const TEXTS = 2 * TITLE_LINE + (isNarrow ? 2 : 1) * TEXT_LINE;
const BUTTONS = 104;
/** Space above the buttons; less on low phones. */
const GAP = Math.min(12, Math.max(0, (windowSize().height - 640) / 2));
/** Space below the buttons, unless the safe area is higher. */
const MARGIN = rh(24);

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: NIGHT },
  slide: { justifyContent: 'flex-end' },
  texts: { height: TEXTS, paddingHorizontal: rw(16) },
  veil: { backgroundColor: 'rgba(22, 33, 58, .85)' },
  title: {
    ...letters('Bold', 21, COLORS.primary.white),
    ...ROOM_FOR_TAILS,
    lineHeight: TITLE_LINE,
    textAlign: 'center',
  },
  text: {
    ...letters('Regular', 17, COLORS.gray.g300),
    ...ROOM_FOR_TAILS,
    lineHeight: TEXT_LINE,
    textAlign: 'center',
  },
  top: {
    position: 'absolute',
    start: 0,
    end: 0,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  back: { position: 'absolute', start: rw(8), padding: 12 },
  dots: { position: 'absolute', start: 0, end: 0, pointerEvents: 'none' },
  footer: { position: 'absolute', start: 0, end: 0, height: BUTTONS, paddingHorizontal: rw(24) },
});

interface SliderProps {
  data: Slide[];
  activeSlide: number;
  /** Position of the slides: 0.5 is halfway between the first and the second. */
  place: Animated.Value;
  onSettle: (index: number) => void;
  onScrollBeginDrag: () => void;
  /** Without it, there is no back arrow. */
  goBack?: () => void;
  /** Shown as the footer. */
  children: ReactNode;
}

/** Slides that fill the screen. Logo, dots and footer stay in their places while they move. */
export function Slider({ data, activeSlide, place, goBack, children, ...carousel }: SliderProps) {
  const { width, height: windowHeight } = useWindowSize();
  // Lower than the window if the phone's system bars take up space.
  const [height, setHeight] = useState(windowHeight);
  const { top, bottom } = useSafeAreaInsets();
  const below = Math.max(bottom, MARGIN);
  const { common } = use(ThemeContext);
  const isFocused = useIsInFront();
  return (
    <TrivonaView style={styles.root} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {isFocused && <StatusBar animated barStyle="light-content" />}
      <SnapCarousel
        {...carousel}
        data={data}
        width={width}
        itemWidth={width}
        inactiveScale={1}
        index={activeSlide}
        place={place}
        style={{ height }}
        renderItem={({ item }) => (
          <TrivonaImage source={item.image()} defaultSource={NO_PICTURE} style={[styles.slide, { height }]}>
            <TrivonaView
              style={[styles.texts, isNarrow && styles.veil, { marginBottom: below + BUTTONS + GAP }]}
            >
              <TrivonaText accessibilityRole="header" style={styles.title}>
                {translate(item.blackText)}
              </TrivonaText>
              <TrivonaText style={styles.text}>{translate(item.subText)}</TrivonaText>
            </TrivonaView>
          </TrivonaImage>
        )}
      />
      <TrivonaView style={[styles.top, { top: top + rh(16) }]}>
        <SVG.TrivonaWhiteLogo width={132} height={32} />
        {goBack && (
          <TrivonaPressable
            accessibilityRole="button"
            accessibilityLabel={translate('screen.back')}
            style={styles.back}
            onPress={goBack}
          >
            <SVG.BackArrowSlim width={24} height={24} fill={COLORS.primary.white} style={common.reverse} />
          </TrivonaPressable>
        )}
      </TrivonaView>
      <TrivonaView style={[styles.dots, { bottom: below + BUTTONS + GAP + TEXTS + 10 }]}>
        <Dots count={data.length} active={activeSlide} place={place} />
      </TrivonaView>
      <TrivonaView style={[styles.footer, { bottom: below }]}>{children}</TrivonaView>
    </TrivonaView>
  );
}
