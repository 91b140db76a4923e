import { useState } from 'react';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { showStarterWeekToolTip } from '../../../store/actions';
import { root } from '../../../store/root';
import { ActionBtn, Responsive } from '../../../ui';
import { IMAGES } from '../../../ui/assets';
import { AnnouncementPopup, ConfirmationSheet } from '../../../widgets/popups';
import { resetTo } from '../../../widgets/screen';
import { skipIntroWeek } from '../skipIntroWeek';
import { IntroWeekCard } from './IntroWeekCard';

interface IntroWeekProps {
  week: number;
  navigation: ScreenProps<'WorkoutsDayScreen'>['navigation'];
}

const say = (
  name: 'title' | 'desc' | 'info1.title' | 'info1.desc' | 'info2.title' | 'info2.desc' | 'btnText',
) => translate(`Workouts.intro.progress.announcement.${name}`, true);

/** The card of the intro week, with an explanation and the way to skip it. */
export function IntroWeek({ week, navigation }: IntroWeekProps) {
  const [open, setOpen] = useState<'announcement' | 'skip'>();
  const close = () => setOpen(undefined);
  const skip = () => {
    void skipIntroWeek();
    close();
    root.dispatch(showStarterWeekToolTip(true));
    services.FacebookManager.event('orientationweek', { type: 'skipped' });
    resetTo(navigation, 'Tabbed');
  };
  return (
    <>
      <IntroWeekCard week={week} onPress={() => setOpen('announcement')} onSkip={() => setOpen('skip')} />
      <ConfirmationSheet
        show={open === 'skip'}
        onClose={close}
        isGenderTranslate
        emoji="🤔"
        title="Workouts.intro.progress.skipModal.title"
        subtitle="Workouts.intro.progress.skipModal.subtitle"
        positiveText="Workouts.intro.progress.skipModal.positiveText"
        negativeText="Workouts.intro.progress.skipModal.negativeText"
        onPositive={skip}
      />
      <AnnouncementPopup
        visible={open === 'announcement'}
        toggleVisible={close}
        title={say('title')}
        description={say('desc')}
        image={IMAGES.introPopupImage}
        imageResizeMode="contain"
        firstInfoEmoji="🤔"
        firstInfoTitle={say('info1.title')}
        firstInfoDescription={say('info1.desc')}
        secondInfoEmoji="💪"
        secondInfoTitle={say('info2.title')}
        secondInfoDescription={say('info2.desc')}
        bottomViewStyle={{ marginTop: Responsive.rh(24) }}
        bottomView={
          <ActionBtn native text={say('btnText')} style={{ width: '100%', minHeight: 48 }} onPress={close} />
        }
      />
    </>
  );
}
