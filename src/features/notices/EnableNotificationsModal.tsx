/*
 * Asks the user to turn on notifications and passes the answer to the parent, recording it as an
 * event. The sheet is mounted only while `show` is true. When the parent hides it, the inner
 * component is unmounted, and that is what calls onDismiss.
 */
import { useEffect, useRef } from 'react';
import { type GenderedKey, translate } from '../../i18n';
import { services } from '../../runtime/services';
import { AppColors, Responsive, Window } from '../../ui';
import { type IconKey, SVG } from '../../ui/assets/SVG';
import { FeatureSheet } from '../../widgets/popups/FeatureSheet';

const { rw } = Responsive;

const FEATURES: [IconKey, title: GenderedKey, text: GenderedKey][] = [
  ['Speakinghead', 'EnableNotifications.step1.title', 'EnableNotifications.step1.subtitle'],
  ['Clapping', 'EnableNotifications.step2.title', 'EnableNotifications.step2.subtitle'],
  ['Cone', 'EnableNotifications.step3.title', 'EnableNotifications.step3.subtitle'],
];

interface EnableNotificationsModalProps {
  show?: boolean;
  onConfirm: () => void;
  onLater: () => void;
  /** Called when the sheet has been removed. */
  onDismiss?: () => void;
}

/**
 * A component of its own, because its removal from the tree is the signal for onDismiss. The outer
 * component stays mounted while nothing is shown.
 */
function Sheet({ onConfirm, onLater, onDismiss }: Omit<EnableNotificationsModalProps, 'show'>) {
  const dismiss = useRef(onDismiss);
  // Has no dependency list, so the ref holds the newest callback after each render.
  useEffect(() => {
    dismiss.current = onDismiss;
  });
  // The empty list delays the cleanup until the sheet is removed. With onDismiss as a dependency,
  // it would also run whenever the parent passes a new function.
  useEffect(() => () => dismiss.current?.(), []);
  return (
    <FeatureSheet
      picture={<SVG.Bell width={rw(48)} height={rw(48)} fill={AppColors.pumpkinOrange} />}
      title={translate('EnableNotifications.tile', true)}
      subtitle={translate('EnableNotifications.subtile', true)}
      features={FEATURES.map(([icon, title, text]) => ({
        icon,
        title: translate(title, true),
        text: translate(text, true),
      }))}
      positive={{ text: translate('EnableNotifications.ok', true), onPress: onConfirm }}
      negative={{ text: translate('EnableNotifications.later', true), onPress: onLater }}
    />
  );
}
/** Explains what notifications are good for. The parent acts on the answer, and hides it. */
export function EnableNotificationsModal({ show, onDismiss, ...host }: EnableNotificationsModalProps) {
  if (!show) return null;
  // The parent's callback runs first. If it throws, no event is recorded.
  const answer = (act: () => void, type: string) => () => {
    act();
    services.FacebookManager.event('enablenotifications', { type });
  };
  // Shared by the button and the back key, so going back counts as "later" and is recorded as
  // such.
  const later = answer(host.onLater, 'Willchangelater');
  return (
    <Window
      motion="slide"
      label={translate('EnableNotifications.tile', true)}
      style={{ backgroundColor: '#fff' }}
      onBackKey={later}
    >
      <Sheet onConfirm={answer(host.onConfirm, 'ok')} onLater={later} onDismiss={onDismiss} />
    </Window>
  );
}
