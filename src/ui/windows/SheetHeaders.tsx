/*
 * Provides the two headers of a page sheet: one with a cross or an arrow above the title, the
 * other with an arrow down, a subtitle and a larger title. Neither holds state or closes anything
 * itself; a press goes to the handler from the caller. Both put their title in a `WindowTitle`.
 */
import { use } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { translate } from '../../i18n';
import { AppColors } from '../AppColors';
import { SVG } from '../assets/SVG';
import { CloseButton } from '../components/CloseButton';
import { letters } from '../components/letters';
import { rh, rw } from '../Responsive';
import { ThemeContext } from '../theme';
import { FadingButton } from '../wrappers/FadingButton';
import { TrivonaPressable } from '../wrappers/plain';
import { TrivonaText } from '../wrappers/TrivonaText';
import { WindowTitle } from './WindowTitle';

const DARK = '#181818';

const styles = StyleSheet.create({
  regular: { paddingHorizontal: rw(16), paddingTop: rh(16), paddingBottom: rh(12) },
  row: { flexDirection: 'row' },
  title: { ...letters('Bold', 20, '#1a1a1a'), textAlign: 'center' },
  swipeDown: { alignItems: 'center', width: '100%', paddingTop: rh(12), paddingBottom: rh(12) },
  subTitle: { ...letters('Regular', 14, AppColors.dimGray), textAlign: 'center' },
  largeTitle: { ...letters('Bold', 24, DARK), textAlign: 'center' },
});

interface RegularHeaderProps {
  /**
   * Called by the arrow as well as by the cross. The caller has to pass the handler that fits
   * `back`, as `Header` of the page sheet does with `onBack` and `togglePopup`.
   */
  onCloseBtnPress?: () => void;
  title?: string;
  /** An arrow in place of the cross. */
  back?: boolean;
  headerContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Style of the arrow's button; the cross doesn't get it.
   */
  backArrowContainer?: StyleProp<ViewStyle>;
}

const BackArrow = () => (
  <SVG.ArrowBlack width={rw(24)} height={rw(24)} style={use(ThemeContext).common.switchReverse} />
);

/**
 * The button has a row to itself, where it keeps its own width at the start, and the title below
 * is centred over the full width of the header.
 */
export function RegularHeader(props: RegularHeaderProps) {
  const { onCloseBtnPress, title, back, headerContainerStyle, backArrowContainer } = props;
  return (
    <View style={[styles.regular, headerContainerStyle]}>
      <View style={styles.row}>
        {back ? (
          <FadingButton
            accessibilityLabel={translate('screen.back')}
            hitSlop={12}
            style={backArrowContainer}
            onPress={() => onCloseBtnPress?.()}
          >
            <BackArrow />
          </FadingButton>
        ) : (
          <CloseButton size={rw(20)} onPress={() => onCloseBtnPress?.()} />
        )}
      </View>
      <WindowTitle style={styles.title}>{title}</WindowTitle>
    </View>
  );
}

interface SwipeDownHeaderProps {
  onSwipeDownBtnPress?: () => void;
  title?: string;
  /**
   * Empty if left out. Without that default, the template string below would show the word
   * "undefined".
   */
  subTitle?: string;
}

/**
 * The outer view and the button share `styles.swipeDown`. So the button is as wide as the header
 * and can be pressed beside the arrow too, and the padding counts twice: `rh(12)` from the view
 * and `rh(12)` from the button lie above the arrow.
 */
export const SwipeDownHeader = ({ onSwipeDownBtnPress, title, subTitle = '' }: SwipeDownHeaderProps) => (
  <View style={styles.swipeDown}>
    <TrivonaPressable
      accessibilityRole="button"
      accessibilityLabel={translate('screen.close')}
      hitSlop={12}
      style={styles.swipeDown}
      onPress={() => onSwipeDownBtnPress?.()}
    >
      <SVG.ArrowDown width={rw(24)} height={rw(24)} stroke={DARK} />
    </TrivonaPressable>
    {/* The space keeps the height of the line if there is no text. */}
    <TrivonaText style={styles.subTitle}>{`${subTitle} `}</TrivonaText>
    <WindowTitle style={styles.largeTitle}>{title}</WindowTitle>
  </View>
);
