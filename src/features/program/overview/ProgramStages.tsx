/*
 * Draws the stages of a program as a numbered path, with a circle and a connecting line beside
 * each text. One state flag decides between the shortened and the full list, and the slice, the
 * fade and the button's text all follow from it and from the number of stages. The flag lives in
 * the component, so a new mount starts shortened again.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ProgramOverview } from '../../../api/records';
import { getIndianNumber, translate } from '../../../i18n';
import {
  AppColors,
  letters,
  Responsive,
  Shade,
  TrivonaText,
  TrivonaTouchableOpacity,
  TrivonaView,
  typography,
} from '../../../ui';
import { Circle } from './Circle';
import { Section } from './Section';

const { rh, rw, scwidth } = Responsive;
const text = typography();

const TINT = 'rgba(255, 105, 4, 0.05)';
/**
 * From a nearly transparent white to the solid white of the section's background, so that the end
 * of the shortened list seems to dissolve into it.
 */
const FADE = ['rgba(255, 255, 255, 0.2)', '#FFFFFF'] as const;

/**
 * The section gives up its bottom padding, because the toggle, 50 high, or the bottom margin of
 * the last description already leaves space there.
 */
const styles = StyleSheet.create({
  section: { paddingBottom: 0 },
  stages: { alignSelf: 'stretch' },
  stage: { flexDirection: 'row', gap: rw(12) },
  way: { alignItems: 'center' },
  circle: { backgroundColor: TINT },
  number: letters('SemiBold', 16, AppColors.pumpkinOrange),
  line: { flex: 1, width: 2, backgroundColor: TINT },
  words: { flexShrink: 1 },
  title: { ...letters('Bold', 16, '#1C1C1C'), ...text.alignStart },
  description: {
    ...letters('Regular', 14, '#515151'),
    ...text.alignStart,
    maxWidth: scwidth * 0.8,
    marginTop: rh(12),
    marginBottom: rh(24),
  },
  fade: { position: 'absolute', start: 0, end: 0, bottom: 0, height: rh(80) },
  toggle: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', height: rh(50) },
  toggleText: { ...letters('Bold', 14, AppColors.pumpkinOrange), textDecorationLine: 'underline' },
});

/** The stages of the program. Shows half of them, at least one, until the user asks for more. */
export function ProgramStages(props: { data?: ProgramOverview['phases'] | null }) {
  // Null and undefined both become an empty list, which leaves the title without stages or toggle.
  const data = props.data ?? [];
  const [isExpanded, setExpanded] = useState(false);
  // Rounded down, so 5 stages show 2 at first. The minimum matters for a single stage, where half
  // would round down to 0 and nothing would be shown.
  const half = Math.max(1, Math.floor(data.length / 2));
  // Compares with the full list and not with what is shown, so the toggle remains after expanding
  // and can close the list again. With one stage 1 > 1 is false, and with two the toggle appears.
  const hasMore = data.length > half;
  // The numbers and lines below rely on the slice starting at 0. The line is tested against the
  // full length: with 2 of 5 stages shown, the second has 1 < 4 and keeps its line, a hint that
  // the path goes on.
  const shown = isExpanded ? data : data.slice(0, half);
  return (
    <Section title={translate('program.stages.text')} style={styles.section}>
      <TrivonaView style={styles.stages}>
        {shown.map(({ title, description }, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they stay in place
          <TrivonaView key={position} style={styles.stage}>
            <TrivonaView style={styles.way}>
              <Circle style={styles.circle}>
                <TrivonaText style={styles.number}>{getIndianNumber(position + 1)}</TrivonaText>
              </Circle>
              {position < data.length - 1 && <TrivonaView style={styles.line} />}
            </TrivonaView>
            <TrivonaView style={styles.words}>
              <TrivonaText style={styles.title}>{title}</TrivonaText>
              <TrivonaText style={styles.description}>{description}</TrivonaText>
            </TrivonaView>
          </TrivonaView>
        ))}
        {hasMore && !isExpanded && <Shade colors={FADE} style={styles.fade} />}
      </TrivonaView>
      {hasMore && (
        <TrivonaTouchableOpacity
          buttonType="link"
          buttonEffect="default"
          buttonText={translate(isExpanded ? 'show.less.text' : 'show.more.text')}
          aria-expanded={isExpanded}
          style={styles.toggle}
          textStyle={styles.toggleText}
          onPress={() => setExpanded(!isExpanded)}
        />
      )}
    </Section>
  );
}
