import { memo, type ReactNode, use } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { letters, Responsive, ThemeContext, TrivonaText, TrivonaView, typography } from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { FadingButton } from '../../ui/wrappers/FadingButton';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  section: { gap: rh(8), paddingBottom: rh(16) },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rw(12),
    paddingHorizontal: rw(16),
  },
  title: { ...letters('Bold', 16, '#383838'), ...typography().alignStart, flexShrink: 1 },
  all: { flexDirection: 'row', alignItems: 'center', gap: rw(4) },
  // The grey of the design is too light to be read.
  allText: letters('SemiBold', 13, '#6f6f6f'),
});

interface WorkoutsCarouselContainerProps {
  title?: string;
  /** The text of the button that opens the whole list. */
  sideAction?: string;
  onPressSeeAll?: () => void;
  /** Hides the button to the whole list: all started challenges are shown here. */
  currentChallenges?: boolean;
  /** The style of the header row. */
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A section around a carousel, with a title and a button to the whole list. */
export const WorkoutsCarouselContainer = memo((props: WorkoutsCarouselContainerProps) => {
  const { common } = use(ThemeContext);
  return (
    <TrivonaView style={styles.section}>
      <TrivonaView style={[styles.header, props.containerStyle]}>
        <TrivonaText accessibilityRole="header" style={styles.title}>
          {props.title}
        </TrivonaText>
        {!props.currentChallenges && (
          <FadingButton
            accessibilityLabel={`${props.sideAction}: ${props.title}`}
            style={styles.all}
            onPress={props.onPressSeeAll}
          >
            <TrivonaText style={styles.allText}>{props.sideAction}</TrivonaText>
            <SVG.ArrowLeftSmallIcon width={rw(14)} height={rw(14)} stroke="#999" style={common.reverse} />
          </FadingButton>
        )}
      </TrivonaView>
      {props.children}
    </TrivonaView>
  );
});
