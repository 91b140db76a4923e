/*
 * Draws the bar above a page: a back button, a title on one line and room for extra controls. It
 * keeps no state and doesn't navigate by itself; the caller decides in `onBack` what leaving
 * means.
 */
import { type ReactNode, use } from 'react';
import { StyleSheet } from 'react-native';
import { Dict, translate } from '../../../../i18n';
import { letters, Responsive, ThemeContext, TrivonaText, TrivonaView } from '../../../../ui';
import { SVG } from '../../../../ui/assets/SVG';
import { Pressing } from '../../../../ui/components/Pressing';

const { rh, rw } = Responsive;

/**
 * Both sides are at least 48 wide, even without children, which keeps the title in the middle of
 * the bar. Children wider than 48 push it towards the start.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingTop: rh(8),
    paddingHorizontal: rw(8),
  },
  side: { minWidth: 48 },
  back: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, ...letters('Bold', 18, 'white'), textAlign: 'center' },
});

interface TopBarProps {
  /**
   * Passes through `Dict.changeMealName` before it is shown.
   */
  title?: string;
  onBack: () => void;
  /** Shown at the end of the bar. */
  children?: ReactNode;
}

export function TopBar({ title, onBack, children }: TopBarProps) {
  const { common } = use(ThemeContext);
  return (
    <TrivonaView style={styles.bar}>
      <TrivonaView style={styles.side}>
        <Pressing accessibilityLabel={translate('screen.back')} style={styles.back} onPress={onBack}>
          <SVG.ArrowWhite width={rw(24)} height={rw(24)} style={common.switchReverse} />
        </Pressing>
      </TrivonaView>
      <TrivonaText numberOfLines={1} style={styles.title}>
        {Dict.changeMealName(title)}
      </TrivonaText>
      <TrivonaView style={styles.side}>{children}</TrivonaView>
    </TrivonaView>
  );
}
