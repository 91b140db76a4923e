/*
 * Draws one radio row for each period it is given and hands a pressed one to the caller. It keeps
 * no state: the mark follows `selected` and the visibility follows `timeSpanVisible`, so a press
 * changes nothing on the screen until the caller passes new props.
 */
import { StyleSheet } from 'react-native';
import { type Period, TIME_SPANS } from '../../../helpers/periods';
import { translate } from '../../../i18n';
import { windowSize } from '../../../platform/window';
import {
  AppColors,
  letters,
  PopupContainer,
  Responsive,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { SVG } from '../../../ui/assets';
import { Separator } from '../../basics';

const { rh, rw } = Responsive;

const MARK = rw(24);
const CHOSEN = '#ff7e00';

const styles = StyleSheet.create({
  rows: { paddingHorizontal: rw(24), paddingVertical: rh(8) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rw(12),
    minHeight: Math.max(rh(52), 48),
  },
  pressed: { opacity: 0.6 },
  label: { ...letters('SemiBold', 15, AppColors.dimGray), flexShrink: 1, textAlign: 'left' },
  chosen: letters('Bold', 15, AppColors.primaryJetBlack),
});

interface TimeSpanPopupProps {
  /**
   * Rows appear in this order. A period may not occur twice, because it is also the React key of
   * its row.
   */
  periods: readonly Period[];
  /**
   * If it is undefined or not among `periods`, no row is marked.
   */
  selected?: Period;
  timeSpanVisible: boolean;
  /** Called when the user closes the popup. */
  toggleTimeSpan: () => void;
  /** Called for the selected period too. The caller has to close the popup. */
  onSelect: (period: Period) => void;
}

/** Asks for the period that a screen shows. */
export function TimeSpanPopup(props: TimeSpanPopupProps) {
  const labels = TIME_SPANS();
  // Names both the popup and the radio group inside it.
  const title = translate('GoalTracking.common.timeSpanTitle');
  // The minimum height is a share of the window: at a height of 700 it is 200, however few rows
  // there are.
  return (
    <PopupContainer
      show={props.timeSpanVisible}
      togglePopup={props.toggleTimeSpan}
      title={title}
      style={{ minHeight: windowSize().height / 3.5 }}
    >
      <TrivonaView role="radiogroup" aria-label={title} style={styles.rows}>
        {props.periods.map((period, index) => {
          // Decides the icon, its colour, the text style and what screen readers are told, so
          // these can't disagree.
          const isChosen = period === props.selected;
          const Mark = isChosen ? SVG.CheckCircleSolidSVG : SVG.UncheckedSVG;
          return (
            <TrivonaView key={period}>
              {index > 0 && <Separator />}
              <TrivonaPressable
                role="radio"
                aria-checked={isChosen}
                style={({ pressed }) => [styles.row, pressed && styles.pressed]}
                onPress={() => props.onSelect(period)}
              >
                <TrivonaText style={[styles.label, isChosen && styles.chosen]}>{labels[period]}</TrivonaText>
                <Mark width={MARK} height={MARK} fill={isChosen ? CHOSEN : AppColors.gray70} />
              </TrivonaPressable>
            </TrivonaView>
          );
        })}
      </TrivonaView>
    </PopupContainer>
  );
}
