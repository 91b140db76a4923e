import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type GenderedKey, translate } from '../../i18n';
import { services } from '../../runtime/services';
import {
  ActionBtn,
  AppColors,
  letters,
  opaqueColor,
  Responsive,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
  Window,
} from '../../ui';
import { type IconKey, SVG } from '../../ui/assets/SVG';
import { Separator } from '../../widgets/basics/Separator';

const { rh, rw } = Responsive;

const badge = {
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: opaqueColor(AppColors.pumpkinOrange, 10),
} as const;

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: '#fff' },
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: rw(24), paddingVertical: rh(24) },
  bell: { ...badge, alignSelf: 'center', width: rw(104), height: rw(104), borderRadius: rw(52) },
  title: { ...letters('Bold', 21, AppColors.semiBlack), marginTop: rh(20), textAlign: 'center' },
  subtitle: { ...letters('Regular', 15, AppColors.warmGrey), marginTop: rh(4), textAlign: 'center' },
  features: { gap: rh(20) },
  feature: { flexDirection: 'row', alignItems: 'center', gap: rw(16) },
  badge: { ...badge, width: rw(48), height: rw(48), borderRadius: rw(24) },
  texts: { flex: 1 },
  featureTitle: { ...letters('Bold', 15, AppColors.semiBlack), textAlign: 'left' },
  featureText: { ...letters('Regular', 13, AppColors.warmGrey), textAlign: 'left' },
  buttons: { gap: rh(12), paddingHorizontal: rw(24), paddingTop: rh(12), paddingBottom: rh(16) },
  // Low windows make it too flat for a finger.
  button: { width: '100%', minHeight: 44 },
});

const FEATURES: [IconKey, title: GenderedKey, text: GenderedKey][] = [
  ['Speakinghead', 'EnableNotifications.step1.title', 'EnableNotifications.step1.subtitle'],
  ['Clapping', 'EnableNotifications.step2.title', 'EnableNotifications.step2.subtitle'],
  ['Cone', 'EnableNotifications.step3.title', 'EnableNotifications.step3.subtitle'],
];

function Feature({ feature: [icon, title, text] }: { feature: (typeof FEATURES)[number] }) {
  const Icon = SVG[icon];
  return (
    <TrivonaView style={styles.feature}>
      <TrivonaView style={styles.badge}>
        <Icon width={rw(20)} height={rw(20)} />
      </TrivonaView>
      <TrivonaView style={styles.texts}>
        <TrivonaText style={styles.featureTitle}>{translate(title, true)}</TrivonaText>
        <TrivonaText style={styles.featureText}>{translate(text, true)}</TrivonaText>
      </TrivonaView>
    </TrivonaView>
  );
}

interface EnableNotificationsModalProps {
  show?: boolean;
  onConfirm: () => void;
  onLater: () => void;
  /** The sheet has gone. */
  onDismiss?: () => void;
}

function Sheet({ onConfirm, onLater, onDismiss }: Omit<EnableNotificationsModalProps, 'show'>) {
  const { top, bottom } = useSafeAreaInsets();
  const dismiss = useRef(onDismiss);
  useEffect(() => {
    dismiss.current = onDismiss;
  });
  useEffect(() => () => dismiss.current?.(), []);
  return (
    <TrivonaView style={[styles.sheet, { paddingTop: top, paddingBottom: bottom }]}>
      <TrivonaScrollView contentContainerStyle={styles.content}>
        <TrivonaView style={styles.bell}>
          <SVG.Bell width={rw(48)} height={rw(48)} fill={AppColors.pumpkinOrange} />
        </TrivonaView>
        <TrivonaText accessibilityRole="header" style={styles.title}>
          {translate('EnableNotifications.tile', true)}
        </TrivonaText>
        <TrivonaText style={styles.subtitle}>{translate('EnableNotifications.subtile', true)}</TrivonaText>
        <Separator marginVertical={rh(24)} />
        <TrivonaView style={styles.features}>
          {FEATURES.map((feature) => (
            <Feature key={feature[0]} feature={feature} />
          ))}
        </TrivonaView>
      </TrivonaScrollView>
      <TrivonaView style={styles.buttons}>
        <ActionBtn
          text={translate('EnableNotifications.ok', true)}
          style={[styles.button]}
          onPress={onConfirm}
        />
        <ActionBtn
          negative
          text={translate('EnableNotifications.later', true)}
          style={[styles.button]}
          onPress={onLater}
        />
      </TrivonaView>
    </TrivonaView>
  );
}

/** Explains what notifications are good for. Its host does what the answers say and takes it away. */
export function EnableNotificationsModal({ show, onDismiss, ...host }: EnableNotificationsModalProps) {
  if (!show) return null;
  const answer = (act: () => void, type: string) => () => {
    act();
    services.FacebookManager.event('enablenotifications', { type });
  };
  const later = answer(host.onLater, 'Willchangelater');
  return (
    <Window motion="slide" label={translate('EnableNotifications.tile', true)} onBackKey={later}>
      <Sheet onConfirm={answer(host.onConfirm, 'ok')} onLater={later} onDismiss={onDismiss} />
    </Window>
  );
}
