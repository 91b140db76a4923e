/*
 * Shows what a page of quick workouts is about: an optional counted figure, the title and the
 * description, with a "see more" button beside them. The button is pulled up out of its row by a
 * negative margin, so this block relies on being placed directly below the cover. `didOpeniLink`
 * only changes how the button looks; the caller stores it and handles the press.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { counted, type Noun, translate } from '../../i18n';
import { letters, Responsive, TrivonaText, TrivonaView, typography } from '../../ui';
import type { IconComponent } from '../../ui/assets';
import { SVG } from '../../ui/assets/SVG';
import { FadingButton } from '../../ui/wrappers/FadingButton';

const { rh, rw } = Responsive;
const { alignStart } = typography();
const ORANGE = '#FF6904';
const ICON = rw(25);
/**
 * The height, the corner radius and the upward shift of the button all follow from this, so they
 * change together.
 */
const BUTTON = rw(32);

/**
 * If `BUTTON` is 32 and `rh(18)` is 18, the margin is -50 and the button's lower edge ends 18
 * above the top of the row. The row aligns its children at the start, or the shift would begin
 * elsewhere. The last two digits of the eight-digit colours are the opacity: hex 12 is 18 of 255,
 * about 7 percent, so the white below shows through.
 */
const styles = StyleSheet.create({
  summary: { gap: rh(4), paddingHorizontal: rw(16) },
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: rw(12) },
  texts: { flex: 1 },
  figure: { flexDirection: 'row', alignItems: 'center', gap: rw(4) },
  value: letters('SemiBold', 14, '#6f6f6f'),
  title: { ...letters('SemiBold', 24, '#1C1C1C'), ...alignStart },
  description: { ...letters('Regular', 16, '#666'), ...alignStart },
  // Moves the button up onto the lower edge of the cover.
  more: {
    minWidth: rw(120),
    height: BUTTON,
    marginTop: -(BUTTON + rh(18)),
    borderRadius: BUTTON / 2,
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
  moreFace: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rw(6),
    paddingHorizontal: rw(12),
    borderRadius: BUTTON / 2,
  },
  unread: { backgroundColor: '#FF690412' },
  read: { borderWidth: 1, borderColor: '#84848420' },
});

interface FastWorkoutSummaryProps {
  title?: string;
  description?: string;
  RightIcon: IconComponent;
  /**
   * Only undefined hides the figure and its icon. A count of 0 is shown.
   */
  value?: number;
  /** What the value counts. */
  noun: Noun;
  onPressLeftIcon: () => void;
  /** Whether the user has seen the page about quick workouts. Until then its button stands out. */
  didOpeniLink: boolean;
}

/** The title and description of a page of quick workouts, below its cover. */
export const FastWorkoutSummary = memo((props: FastWorkoutSummaryProps) => {
  const { RightIcon, value, didOpeniLink } = props;
  // The icon, its colour and the face of the button hang on the same flag and have to switch
  // together.
  const InfoIcon = didOpeniLink ? SVG.InfoOutlined : SVG.InfoIcon;
  const color = didOpeniLink ? '#6f6f6f' : ORANGE;
  return (
    <TrivonaView style={styles.summary}>
      <TrivonaView style={styles.row}>
        <TrivonaView style={styles.texts}>
          {value !== undefined && (
            <TrivonaView style={styles.figure}>
              <RightIcon width={ICON} height={ICON} fill="#959595" />
              <TrivonaText style={styles.value}>{counted(value, props.noun)}</TrivonaText>
            </TrivonaView>
          )}
          <TrivonaText accessibilityRole="header" style={styles.title}>
            {props.title}
          </TrivonaText>
        </TrivonaView>
        <FadingButton style={styles.more} onPress={props.onPressLeftIcon}>
          <TrivonaView style={[styles.moreFace, didOpeniLink ? styles.read : styles.unread]}>
            <InfoIcon width={rw(18)} height={rw(18)} fill={color} />
            <TrivonaText style={letters('Bold', 13, color)}>
              {translate('popup.seeMore.title', true)}
            </TrivonaText>
          </TrivonaView>
        </FadingButton>
      </TrivonaView>
      {Boolean(props.description) && (
        <TrivonaText style={styles.description}>{props.description}</TrivonaText>
      )}
    </TrivonaView>
  );
});
