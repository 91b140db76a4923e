/*
 * Draws one choice of a sheet as a row with an optional icon, a title and an optional subtitle.
 * `isRed` colours the title alone; the icon and the subtitle keep their colours.
 */
import { StyleSheet } from 'react-native';
import { AppColors, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { type IconKey, SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';

const { rh, rw } = Responsive;

/**
 * The texts take the width that the icon leaves, so a long title wraps instead of running out of
 * the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(14),
    paddingHorizontal: rw(24),
    paddingVertical: rh(26),
  },
  texts: { flex: 1 },
  title: { ...letters('Bold', 16, AppColors.semiBlack), textAlign: 'left' },
  red: { color: AppColors.Error70 },
  subtitle: { ...letters('Regular', 14, AppColors.dimGray), textAlign: 'left' },
});

interface SheetChoiceProps {
  icon?: IconKey;
  title: string;
  subtitle?: string;
  /** For choices that delete something. */
  isRed?: boolean;
  onPress: () => void;
}

export function SheetChoice({ icon, title, subtitle, isRed, onPress }: SheetChoiceProps) {
  // Undefined without `icon`, and the row then begins with the texts. The capital letter makes JSX
  // treat it as a component.
  const Icon = icon && SVG[icon];
  return (
    <FadingButton style={styles.row} onPress={onPress}>
      {Icon && <Icon width={rw(24)} height={rw(24)} fill={AppColors.semiBlack} />}
      <TrivonaView style={styles.texts}>
        <TrivonaText style={[styles.title, isRed && styles.red]}>{title}</TrivonaText>
        {subtitle && <TrivonaText style={styles.subtitle}>{subtitle}</TrivonaText>}
      </TrivonaView>
    </FadingButton>
  );
}
