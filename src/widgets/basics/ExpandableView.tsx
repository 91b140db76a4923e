/*
 * Draws a header that shows or hides the children when it is pressed. The open state lives in the
 * component: the caller sets its start value and is told about each press. Closed children are not
 * mounted at all, so any state of their own is lost on closing.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AppColors, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../ui';
import { SVG } from '../../ui/assets';
import { letters } from '../../ui/components/letters';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  header: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: rh(4),
  },
  title: { ...letters('SemiBold', 15, '#333132'), flexShrink: 1, textAlign: 'left' },
  content: { marginTop: rh(16) },
  closed: { transform: [{ rotate: '180deg' }] },
});

export interface ExpandableViewProps {
  title?: string;
  /** The header's name for screen readers, if it has no title. */
  label?: string;
  /**
   * Gets no argument, so a caller that needs the new state has to follow it from
   * defaultExpandValue on.
   */
  onToggle?: () => void;
  children?: ReactNode;
  /** The colour of the chevron. */
  IconFill?: string;
  /** The style of the header. */
  expandableView?: StyleProp<ViewStyle>;
  /**
   * Read only at the first render; a later change neither opens nor closes the section.
   */
  defaultExpandValue?: boolean;
  /**
   * Draws the children above the header, without the wrapper and so without its top margin of
   * rh(16).
   */
  contentOnTop?: boolean;
}

export function ExpandableView(props: ExpandableViewProps) {
  const { title, children, IconFill = AppColors.pumpkinOrange, contentOnTop = false } = props;
  const [isExpanded, setExpanded] = useState(props.defaultExpandValue ?? false);
  return (
    <TrivonaView>
      {isExpanded && contentOnTop && children}
      <TrivonaPressable
        accessibilityRole="button"
        aria-expanded={isExpanded}
        aria-label={title ? undefined : props.label}
        style={[styles.header, props.expandableView]}
        onPress={() => {
          // The section is redrawn only after this handler has finished, so onToggle still runs
          // before the change can be seen.
          setExpanded(!isExpanded);
          props.onToggle?.();
        }}
      >
        <TrivonaText style={styles.title}>{title}</TrivonaText>
        <TrivonaView style={!isExpanded && styles.closed}>
          <SVG.ChevronOrange width={rw(20)} height={rw(20)} fill={IconFill} />
        </TrivonaView>
      </TrivonaPressable>
      {isExpanded && !contentOnTop && <TrivonaView style={styles.content}>{children}</TrivonaView>}
    </TrivonaView>
  );
}
