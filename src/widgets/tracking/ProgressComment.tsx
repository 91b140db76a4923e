/*
 * Lays out a message with a round badge before it and, if asked for, a second line and a chevron.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import {
  AppColors,
  letters,
  type PictureSource,
  Responsive,
  ThemeContext,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { SVG } from '../../ui/assets';

const { rh, rw } = Responsive;
/**
 * Half of this is the corner radius, which makes the badge a circle; change the size here so that
 * both stay in step.
 */
const BADGE = rw(48);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(12), maxWidth: '93%' },
  badge: {
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ff6d381a',
  },
  picture: { width: rw(34), height: rw(34) },
  texts: { flex: 1, gap: rh(2) },
  title: { ...letters('SemiBold', 14, AppColors.semiBlack), textAlign: 'left' },
  subtitle: { ...letters('Regular', 12, AppColors.dimGray), textAlign: 'left' },
});

export interface ProgressCommentProps {
  /**
   * Takes the width left between badge and chevron, and wraps within it.
   */
  title?: string;
  /** Usually one of `IMAGES.smartMessages`. */
  icon?: PictureSource;
  /**
   * An empty string is left out like a missing one. It is turned into a boolean first, because
   * React Native does not accept bare text inside a view.
   */
  subtitle?: string;
  withChevronLeft?: boolean;
}

/**
 * The badge is drawn even without an `icon`, so the texts start at the same place either way.
 */
export function ProgressComment({ title, icon, subtitle, withChevronLeft }: ProgressCommentProps) {
  const { common } = use(ThemeContext);
  return (
    <TrivonaView style={styles.row}>
      <TrivonaView style={styles.badge}>
        {icon && <TrivonaImage source={icon} resizeMode="contain" style={styles.picture} />}
      </TrivonaView>
      <TrivonaView style={styles.texts}>
        <TrivonaText style={styles.title}>{title}</TrivonaText>
        {Boolean(subtitle) && <TrivonaText style={styles.subtitle}>{subtitle}</TrivonaText>}
      </TrivonaView>
      {withChevronLeft && (
        <SVG.ChevronLeftSVG width={rw(16)} height={rw(16)} fill="#CCC" style={common.reverse} />
      )}
    </TrivonaView>
  );
}
