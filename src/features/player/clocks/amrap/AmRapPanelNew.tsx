import { StyleSheet } from 'react-native';
import { WORKOUT_MODES } from '../../../../helpers/trainingModes';
import { counted, translate } from '../../../../i18n';
import { letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../../../ui';
import { SVG } from '../../../../ui/assets/SVG';
import { RoundButton } from '../../frame/RoundButton';
import { usePlayerObject } from '../../PlayerContext';
import { AmrapClock } from './AmrapClock';
import { toggleModeInfo } from './amrapState';

const { rh, rw } = Responsive;
const { title } = WORKOUT_MODES.amrap;

const styles = StyleSheet.create({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rw(16),
    paddingHorizontal: rw(16),
  },
  about: { flexShrink: 1, alignItems: 'center', gap: rh(4) },
  title: { ...letters('Bold', 26, '#fff'), textAlign: 'center' },
  total: { ...letters('SemiBold', 16, '#fff'), textAlign: 'center' },
});

/** The clock of an AMRAP round, and a button that explains the mode. */
export function AmRapPanelNew({ totalMinutes }: { totalMinutes: number }) {
  const player = usePlayerObject();
  const explain = () => toggleModeInfo(player);
  return (
    <TrivonaView style={styles.root}>
      <AmrapClock totalMinutes={totalMinutes} />
      <TrivonaView style={styles.about}>
        <RoundButton isDark icon={SVG.AmrapSVG} label={translate('player.mode')} onPress={explain} />
        <TrivonaPressable accessible={false} focusable={false} onPress={explain}>
          <TrivonaText style={styles.title}>{title}</TrivonaText>
        </TrivonaPressable>
        <TrivonaText style={styles.total}>{counted(totalMinutes, 'minute')}</TrivonaText>
      </TrivonaView>
    </TrivonaView>
  );
}
