/*
 * Shows the prize phases for the country in the start-up data, one below the other with a thin
 * line between them. phasesOf picks the phases and their text keys, and Phase draws each one as a
 * title, a bulleted paragraph and optional bulleted levels, with a drawing beside them. The page
 * does its own scrolling inside Screen, whose scroll view is turned off. The country is read while
 * rendering, so a later change shows at the next render.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { State } from '../../../store/state';
import { COLORS, letters, Responsive, TrivonaScrollView, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { Screen } from '../../../widgets/screen';
import { type PrizePhase, phasesOf } from './phases';

const { rf, rh, rw } = Responsive;

const ICON = rw(56);
/**
 * Spread after letters() in the styles below, so these values win over any that letters() sets.
 */
const text = { lineHeight: rf(24), textAlign: 'left' } as const;

/**
 * The names regular and bold must stay equal to the style values in PrizePhase, because Phase
 * looks them up by that value. flexShrink on words lets a long text wrap beside its bullet instead
 * of running out of the row.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.primary.white },
  phase: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: rw(16),
    paddingHorizontal: rw(20),
    paddingVertical: rh(24),
  },
  divider: { height: 1, backgroundColor: COLORS.gray.g100 },
  texts: { flexShrink: 1, gap: rh(6), maxWidth: rw(288) },
  title: { ...letters('Bold', 17, COLORS.text.t900), textAlign: 'left' },
  line: { flexDirection: 'row', gap: rw(8) },
  level: { marginStart: rw(20) },
  words: { flexShrink: 1 },
  regular: { ...letters('Regular', 15, COLORS.text.t700), ...text },
  bold: { ...letters('Bold', 15, COLORS.text.t900), ...text },
});

const BULLET = '•';

/**
 * The pieces of the description are nested in one text element, so they flow and wrap as a single
 * paragraph after one bullet. A phase without levels gets an empty list and ends after that
 * paragraph. Titles and levels serve as React keys, so they must differ within a phase.
 */
const Phase = ({ title, description, levels = [], Icon }: PrizePhase) => {
  // JSX takes a lower-case name for a built-in element, so the drawing needs a capitalised
  // variable.
  const Drawing = SVG[Icon];
  return (
    <TrivonaView style={styles.phase}>
      <TrivonaView style={styles.texts}>
        <TrivonaText accessibilityRole="header" style={styles.title}>
          {translate(title)}
        </TrivonaText>
        <TrivonaView style={styles.line}>
          <TrivonaText style={styles.regular}>{BULLET}</TrivonaText>
          <TrivonaText style={[styles.regular, styles.words]}>
            {description.map((piece) => (
              <TrivonaText key={piece.title} style={styles[piece.style]}>
                {translate(piece.title, true)}
              </TrivonaText>
            ))}
          </TrivonaText>
        </TrivonaView>
        {levels.map((level) => (
          <TrivonaView key={level} style={[styles.line, styles.level]}>
            <TrivonaText style={styles.bold}>{BULLET}</TrivonaText>
            <TrivonaText style={[styles.bold, styles.words]}>{translate(level)}</TrivonaText>
          </TrivonaView>
        ))}
      </TrivonaView>
      <Drawing width={ICON} height={ICON} />
    </TrivonaView>
  );
};

/** The prizes for each phase of the public figure's challenge. They depend on the user's country. */
export const PrizesInformation = ({ navigation }: ScreenProps<'PrizesInformation'>) => (
  <Screen
    navigation={navigation}
    title={translate('challenge.prizes.knowMore', true)}
    fluidHeader
    withHeaderSeprator
    disablePadding
    useScrollView={false}
    style={styles.page}
  >
    <TrivonaScrollView>
      {phasesOf(State.getStartUpProperty('ipcountry')).map((phase, place) => (
        <Fragment key={phase.title}>
          {place > 0 && <TrivonaView style={styles.divider} />}
          <Phase {...phase} />
        </Fragment>
      ))}
    </TrivonaScrollView>
  </Screen>
);
