/*
 * Supplies the pieces from which a notice is put together and bundles them in one object. A row
 * holds the card and its delete button; the card takes the full width and does not shrink, so the
 * button lies beyond the edge until something moves them. The movement comes from outside, through
 * the styles handed in.
 */
import type { ReactNode } from 'react';
import {
  Animated,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { translate } from '../../i18n';
import {
  AppColors,
  CardContainer as Card,
  letters,
  Responsive,
  TrivonaPressable,
  TrivonaText,
  type TrivonaTextProps,
  TrivonaView,
} from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { NoticeImage } from './NoticeImage';

const { rh, rw } = Responsive;

/** Between the card and the delete button that appears when the card is dragged. */
export const CARD_GAP = 10;

const title = { ...letters('SemiBold', 13, AppColors.dimGray), textAlign: 'left' } as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse' },
  card: {
    flexShrink: 0,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginStart: CARD_GAP,
    marginBottom: rh(10),
  },
  button: { marginBottom: rh(10), borderRadius: 6, overflow: 'hidden', backgroundColor: AppColors.redOrange },
  press: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

/**
 * `subTitle` starts from `title` and then replaces its lettering, so the order of the two spreads
 * matters.
 */
const TEXTS: Record<string, TextStyle> = {
  title,
  subTitle: { ...title, ...letters('SemiBold', 15, AppColors.semiBlack), flexWrap: 'wrap' },
  time: letters('Regular', 11, AppColors.dimGray),
};

interface BoxProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * The row is reversed: its first child stands where the last one would otherwise be.
 */
const Row = ({ style, children }: BoxProps) => (
  <TrivonaView style={[styles.row, style]}>{children}</TrivonaView>
);

const CardContainer = ({ style, children }: BoxProps) => <Card style={[styles.card, style]}>{children}</Card>;

interface DeleteBtnProps extends PressableProps {
  /**
   * Goes on the outer `Animated.View`, as a plain view cannot follow animated values.
   */
  animatedStyle?: Animated.WithAnimatedObject<ViewStyle>;
}

/**
 * `others` comes after the role and the label and can replace both, but before `style`, which
 * therefore stays fixed.
 */
const DeleteBtn = ({ animatedStyle, ...others }: DeleteBtnProps) => (
  <Animated.View style={[styles.button, animatedStyle]}>
    <TrivonaPressable
      accessibilityRole="button"
      accessibilityLabel={translate('NotificationCenter.delete')}
      {...others}
      style={styles.press}
    >
      <SVG.TrashSVG width={rw(24)} height={rw(24)} />
    </TrivonaPressable>
  </Animated.View>
);

/**
 * The caller's style comes last and wins. A type without an entry in `TEXTS` adds no style of its
 * own.
 */
const TextContent = ({ type, style, ...others }: TrivonaTextProps & { type?: string }) => (
  <TrivonaText {...others} style={[TEXTS[type ?? ''], style]} />
);

/** The parts of a notice, for the notification centre and for the bar above the screens. */
export const NotificationCardParts = { Row, CardContainer, DeleteBtn, Image: NoticeImage, TextContent };
