import { type GenderedKey, translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { AppColors, Responsive, TrivonaImage, Window } from '../../../ui';
import { type IconKey, IMAGES } from '../../../ui/assets';
import { FeatureSheet } from '../../../widgets/popups';

const { rw } = Responsive;

const AVATAR = { width: rw(96), height: rw(96) };

const FEATURES: [IconKey, tint: string, title: GenderedKey, text: GenderedKey][] = [
  ['OverViewWorkoutsSVG', AppColors.pumpkinOrange, 'newModes.styles.title', 'newModes.styles.text'],
  ['DurationSVG', '#00C853', 'newModes.duration.title', 'newModes.duration.text'],
  ['CalenderSVG', '#8668FF', 'newModes.days.title', 'newModes.days.text'],
];

interface NewModesModalProps {
  /** Only false hides it. */
  show?: boolean;
  onConfirm: () => void;
  onLater: () => void;
  onDismiss: () => void;
}

/** Tells members with an older program about the new kind. The caller acts on the answer. */
export function NewModesModal({ show, onConfirm, onLater, onDismiss }: NewModesModalProps) {
  if (show === false) return null;
  const answer = (act: () => void, migrationstatus: string) => () => {
    act();
    services.FacebookManager.event('Newprogramspopup', { migrationstatus });
  };
  const dismiss = answer(onDismiss, 'Willchangelater');
  const title = translate('newModes.title');
  return (
    <Window motion="slide" label={title} style={{ backgroundColor: '#fff' }} onBackKey={dismiss}>
      <FeatureSheet
        picture={<TrivonaImage source={IMAGES.CoachAvatar} resizeMode="contain" style={AVATAR} />}
        title={title}
        subtitle={translate('newModes.subtitle')}
        features={FEATURES.map(([icon, tint, name, text]) => ({
          icon,
          tint,
          title: translate(name, true),
          text: translate(text, true),
        }))}
        note={translate('newModes.note', true)}
        positive={{
          text: translate('Workouts.newModes.modal.positive'),
          onPress: answer(onConfirm, 'Acceptednewprog'),
        }}
        negative={{
          text: translate('Workouts.newModes.modal.negative'),
          onPress: answer(onLater, 'Willchangelater'),
        }}
        onClose={dismiss}
      />
    </Window>
  );
}
