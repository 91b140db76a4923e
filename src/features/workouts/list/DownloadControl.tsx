import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ScheduleEntry } from '../../../api/records';
import { type GenderedKey, translate } from '../../../i18n';
import {
  ActionBtn,
  COLORS,
  letters,
  PopupContainer,
  RealProgressCircle,
  Responsive,
  TrivonaPressable,
  TrivonaSwitch,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { useDayDownload } from './useDayDownload';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  control: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(6),
    minHeight: 44,
    paddingHorizontal: rw(12),
    borderRadius: 22,
  },
  pill: { borderWidth: 1, borderColor: COLORS.gray.g200 },
  started: { backgroundColor: COLORS.gray.g100 },
  finished: { backgroundColor: COLORS.green.g50 },
  text: letters('SemiBold', 13, COLORS.text.t900),
  finishedText: { color: COLORS.green.g700 },
  stop: { width: 7, height: 7, borderRadius: 1, backgroundColor: COLORS.primary.orange },
  sheet: { gap: rh(4), padding: rw(16) },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: rh(52), gap: rw(8) },
  label: { ...letters('SemiBold', 15, COLORS.text.t900), flex: 1, textAlign: 'left' },
  done: { opacity: 0.4 },
  start: { marginTop: rh(12) },
});

const START = { height: rh(52), borderRadius: rw(8) };
const RING = { size: 22, thickness: 2, unfilledColor: COLORS.gray.g300 };

const TEXTS = {
  notStarted: 'Workouts.WorkoutList.buttons.download.notStarted',
  started: 'Workouts.WorkoutList.buttons.download.inProgress',
  finished: 'Workouts.WorkoutList.buttons.download.done',
} as const satisfies Record<string, GenderedKey>;

interface DownloadControlProps {
  /** The day whose videos are loaded. */
  payload: Partial<ScheduleEntry>;
  active_day?: number;
  active_week?: number;
  /** Without it the control has a border. */
  copiloatEnabled?: boolean;
}

/** Downloads the videos of a workout in advance and shows the progress. */
export function DownloadControl({ payload, active_day, active_week, copiloatEnabled }: DownloadControlProps) {
  const download = useDayDownload(payload, active_day, active_week);
  const { status, percentage, hasMain, withAlternatives } = download;
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);
  const press = () => (status === 'started' ? download.stop() : setAsking(true));

  const icons = {
    notStarted: <SVG.DownloadNewSVG width={18} height={18} fill={COLORS.text.t900} />,
    started: (
      <RealProgressCircle percentage={percentage} style={RING} label={translate(TEXTS.started)}>
        <TrivonaView style={styles.stop} />
      </RealProgressCircle>
    ),
    finished: <SVG.GreenCheckCircle width={18} height={18} />,
  };
  const [main, others] = [
    translate('workouts.download.mainWorkouts'),
    translate('workouts.download.AlternativesWorkouts'),
  ];
  return (
    <>
      <TrivonaPressable
        accessibilityRole="button"
        disabled={status === 'finished'}
        style={[styles.control, !copiloatEnabled && styles.pill, status !== 'notStarted' && styles[status]]}
        onPress={press}
      >
        {icons[status]}
        <TrivonaText style={[styles.text, status === 'finished' && styles.finishedText]}>
          {translate(TEXTS[status], true)}
        </TrivonaText>
      </TrivonaPressable>
      <PopupContainer
        show={isAsking}
        withCorner
        withCloseIcon
        maxHeight="85%"
        title={translate('workouts.download.header')}
        togglePopup={close}
      >
        <TrivonaView style={styles.sheet}>
          <TrivonaView style={[styles.row, hasMain && styles.done]}>
            <TrivonaText style={styles.label}>{main}</TrivonaText>
            {hasMain && <SVG.GreenCheckCircle width={20} height={20} />}
            <TrivonaSwitch value disabled accessibilityLabel={main} />
          </TrivonaView>
          <TrivonaView style={styles.row}>
            <TrivonaText style={styles.label}>{others}</TrivonaText>
            <TrivonaSwitch
              value={withAlternatives}
              disabled={hasMain}
              accessibilityLabel={others}
              onValueChange={download.setWantsAlternatives}
            />
          </TrivonaView>
          <ActionBtn
            native
            text={translate('workouts.download.actionButton')}
            containerStyle={styles.start}
            style={START}
            onPress={() => {
              close();
              download.start();
            }}
          />
        </TrivonaView>
      </PopupContainer>
    </>
  );
}
