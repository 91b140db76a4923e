import { StyleSheet } from 'react-native';
import { dynamicKey, translate } from '../../i18n';
import {
  ActionBtn,
  CloseButton,
  COLORS,
  letters,
  Responsive,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { type IconKey, SVG } from '../../ui/assets';
import { PERMISSION_STEPS, type PermissionStep, type StepsOf } from './permissionSteps';

const { rh, rw } = Responsive;

/** Icons of apps, which fill the tile as on the phone's home screen. The others are smaller, on a grey tile. */
const APPS: readonly IconKey[] = ['PermessionsHealthSVG', 'PermessionsFitSVG', 'PermessionsTrivonaSVG'];

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.primary.white },
  close: {
    width: rw(50),
    height: rw(50),
    marginStart: rw(8),
    alignItems: 'center',
    justifyContent: 'center',
  },
  content: { flexGrow: 1, paddingHorizontal: rw(24), paddingBottom: rh(24) },
  title: { ...letters('Bold', 26, COLORS.text.t900), textAlign: 'center' },
  subTitle: { ...letters('SemiBold', 15, COLORS.text.t500), textAlign: 'center', marginTop: rh(4) },
  steps: { gap: rh(30), marginTop: rh(32) },
  step: { flexDirection: 'row', alignItems: 'center', gap: rw(16) },
  tile: {
    width: rw(48),
    height: rw(48),
    borderRadius: rw(12),
    alignItems: 'center',
    justifyContent: 'center',
  },
  grey: { backgroundColor: COLORS.gray.g100 },
  words: { flex: 1 },
  number: { ...letters('SemiBold', 13, COLORS.text.t500), textAlign: 'left' },
  name: { ...letters('Bold', 15, COLORS.text.t900), textAlign: 'left' },
  bottom: { paddingHorizontal: rw(24), paddingTop: rh(12), paddingBottom: rh(24) },
  button: { height: rh(65), borderRadius: rh(65) },
});

function Step({ icon, title, position }: PermissionStep & { position: number }) {
  const Icon = SVG[icon];
  const isApp = APPS.includes(icon);
  const size = rw(isApp ? 48 : 28);
  return (
    <TrivonaView style={styles.step}>
      <TrivonaView style={[styles.tile, !isApp && styles.grey]}>
        <Icon width={size} height={size} />
      </TrivonaView>
      <TrivonaView style={styles.words}>
        <TrivonaText style={styles.number}>
          {translate(dynamicKey(`GoalTracking.permessions.common.step${position}`))}
        </TrivonaText>
        <TrivonaText style={styles.name}>{translate(title, true)}</TrivonaText>
      </TrivonaView>
    </TrivonaView>
  );
}

interface WalkthroughProps {
  phone: StepsOf;
  onClose: () => void;
  onOpenApp: () => void;
}

export function Walkthrough({ phone, onClose, onOpenApp }: WalkthroughProps) {
  return (
    <TrivonaView style={styles.page}>
      <CloseButton size={rw(26)} color="#000" style={styles.close} onPress={onClose} />
      <TrivonaScrollView contentContainerStyle={styles.content}>
        <TrivonaText accessibilityRole="header" style={styles.title}>
          {translate('GoalTracking.permessions.screenTitle', true)}
        </TrivonaText>
        <TrivonaText style={styles.subTitle}>
          {translate('GoalTracking.permessions.screenSubTitle', true)}
        </TrivonaText>
        <TrivonaView style={styles.steps}>
          {PERMISSION_STEPS[phone].map((step, index) => (
            <Step key={step.title} {...step} position={index + 1} />
          ))}
        </TrivonaView>
      </TrivonaScrollView>
      {phone !== 'browser' && (
        <TrivonaView style={styles.bottom}>
          <ActionBtn
            text={translate('open.application.button.text', true)}
            style={styles.button}
            onPress={onOpenApp}
          />
        </TrivonaView>
      )}
    </TrivonaView>
  );
}
