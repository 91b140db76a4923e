/*
 * Draws a workout as a bordered box with a title, an optional description and tag, and a bottom
 * line that has a detail on one side and an action on the other. The box is a single button: the
 * action's text and arrow have no handler of their own, so a press on them counts as a press on
 * the box.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { Dict } from '../../i18n';
import { AppColors, letters, Responsive, ThemeContext, TrivonaText, TrivonaView, typography } from '../../ui';
import type { IconComponent } from '../../ui/assets';
import { SVG } from '../../ui/assets/SVG';
import { FadingButton } from '../../ui/wrappers/FadingButton';

const { rh, rw } = Responsive;
const { alignStart } = typography();

/**
 * The tag's negative `top` lifts it out of the box, by 12 if `rh(12)` is 12. Hiding the box's
 * overflow would therefore cut the tag off. `end` keeps it on the side where a line of text ends,
 * in either direction of writing. Both halves of the bottom line may shrink, so a long text on one
 * side doesn't push the other out.
 */
const styles = StyleSheet.create({
  box: {
    gap: rh(4),
    padding: rw(16),
    borderWidth: 1,
    borderColor: '#EEE',
    borderRadius: rw(8),
    backgroundColor: '#fff',
  },
  title: { ...letters('SemiBold', 18, '#000'), ...alignStart },
  desc: { ...letters('Regular', 13, '#757575'), ...alignStart },
  // Lies on the upper edge of the box.
  tag: {
    ...letters('Bold', 12, '#fff'),
    position: 'absolute',
    top: -rh(12),
    end: rw(16),
    paddingHorizontal: rw(12),
    borderRadius: rw(12),
    overflow: 'hidden',
    backgroundColor: '#FF7E00',
  },
  bottom: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rw(12),
    marginTop: rh(8),
  },
  part: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: rw(6) },
  gran: letters('SemiBold', 13, '#1C1C1C'),
  action: letters('SemiBold', 13, AppColors.pumpkinOrange),
});

interface SingleWorkoutItemProps {
  title?: string;
  desc?: string;
  /**
   * Null, undefined and '' all mean no tag. Other values are translated before they are shown.
   */
  tag?: string | null;
  SVGIcon: IconComponent;
  /**
   * Drawn without a check, so an empty text would leave the icon standing alone.
   */
  gran: string;
  actionTitle: string;
  onPress: () => void;
}

export function SingleWorkoutItem(props: SingleWorkoutItemProps) {
  const { title, desc, tag, SVGIcon } = props;
  const { common } = use(ThemeContext);
  return (
    <FadingButton style={styles.box} onPress={props.onPress}>
      <TrivonaText style={styles.title}>{title}</TrivonaText>
      {Boolean(desc) && <TrivonaText style={styles.desc}>{desc}</TrivonaText>}
      {Boolean(tag) && <TrivonaText style={styles.tag}>{Dict.translateFWTag(tag ?? '')}</TrivonaText>}
      <TrivonaView style={styles.bottom}>
        <TrivonaView style={styles.part}>
          <SVGIcon width={rw(18)} height={rw(18)} fill="#1C1C1C" />
          <TrivonaText style={styles.gran}>{props.gran}</TrivonaText>
        </TrivonaView>
        <TrivonaView style={styles.part}>
          <TrivonaText style={styles.action}>{props.actionTitle}</TrivonaText>
          <SVG.ForwardArrow width={rw(18)} height={rw(18)} fill="#FF6904" style={common.reverse} />
        </TrivonaView>
      </TrivonaView>
    </FadingButton>
  );
}
