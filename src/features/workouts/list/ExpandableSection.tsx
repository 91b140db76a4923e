import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS, letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  title: {
    ...letters('Bold', 14, COLORS.text.t700),
    paddingVertical: rh(4),
    paddingHorizontal: rw(14),
    borderRadius: rh(18),
    overflow: 'hidden',
    backgroundColor: COLORS.gray.g100,
  },
  closed: { transform: [{ rotate: '180deg' }] },
  content: { marginTop: rh(4) },
});

interface ExpandableSectionProps {
  title?: string;
  onToggle?: () => void;
  isInitiallyExpanded?: boolean;
  /** False: the section can't be opened or closed. */
  Expandable?: boolean;
  children?: ReactNode;
}

/** A section of a list that the user can close. */
export function ExpandableSection(props: ExpandableSectionProps) {
  const { title, onToggle, isInitiallyExpanded = false, Expandable = true, children } = props;
  const [isExpanded, setExpanded] = useState(isInitiallyExpanded);
  const toggle = () => {
    setExpanded(!isExpanded);
    onToggle?.();
  };
  return (
    <TrivonaView>
      <TrivonaPressable
        accessibilityRole="button"
        aria-expanded={isExpanded}
        disabled={!Expandable}
        style={styles.header}
        onPress={toggle}
      >
        <TrivonaText style={styles.title}>{title}</TrivonaText>
        {Expandable && (
          <TrivonaView style={!isExpanded && styles.closed}>
            <SVG.SmallArrowUp width={rw(16)} height={rw(16)} fill={COLORS.text.t500} />
          </TrivonaView>
        )}
      </TrivonaPressable>
      {isExpanded && <TrivonaView style={styles.content}>{children}</TrivonaView>}
    </TrivonaView>
  );
}
