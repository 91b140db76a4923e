import { use } from 'react';
import { StyleSheet } from 'react-native';
import { settings } from '../../../api/settings';
import { getParam } from '../../../helpers/routeParams';
import { type TextKey, translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import {
  AppColors,
  letters,
  Responsive,
  ThemeContext,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { type IconKey, SVG } from '../../../ui/assets';

const { rw } = Responsive;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { paddingVertical: 12, paddingHorizontal: rw(7) },
  pressed: { opacity: 0.5 },
  edit: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 12 },
  editText: letters('Bold', 14, AppColors.pumpkinOrange),
});

interface IconButtonProps {
  icon: IconKey;
  label: TextKey;
  onPress: () => void;
  isMirrored?: boolean;
}

function IconButton({ icon, label, onPress, isMirrored }: IconButtonProps) {
  const { common } = use(ThemeContext);
  const Icon = SVG[icon];
  return (
    <TrivonaPressable
      accessibilityRole="button"
      accessibilityLabel={translate(label)}
      style={({ pressed }) => [styles.icon, pressed && styles.pressed]}
      onPress={onPress}
    >
      <TrivonaView style={isMirrored && common.reverse}>
        <Icon width={rw(22)} height={rw(22)} fill={AppColors.semiBlack} />
      </TrivonaView>
    </TrivonaPressable>
  );
}

/** The way back to a challenge, help, and what the schedule is about. */
export function WeekHelp(props: ScreenProps<'Workouts'>) {
  const { navigation } = props;
  const read = (url: string) => navigation.navigate('Browser', { url });
  const goBack = () => {
    navigation.goBack();
    navigation.setParams({ challengeBackButton: false });
  };
  const openArticle = () => {
    services.FacebookManager.event('workoutcalendaronboarding', { type: 'checkarticle' });
    read(settings.scheduleArticle);
  };
  return (
    <TrivonaView style={styles.row}>
      {getParam(props, 'challengeBackButton', false) && (
        <IconButton isMirrored icon="BackArrow" label="screen.back" onPress={goBack} />
      )}
      {!State.isDCPUser() && (
        <IconButton
          icon="HelpIconSVG"
          label="workout.week.help"
          onPress={() => read(State.getStartUpProperty('faqurl') ?? '')}
        />
      )}
      <IconButton icon="BookSVG" label="workout.week.article" onPress={openArticle} />
    </TrivonaView>
  );
}

/** The way to the workout settings. */
export function EditButton({ navigation }: ScreenProps<'Workouts'>) {
  const open = () => {
    services.FacebookManager.event('Initiateworkoutsettingschange');
    navigation.navigate(State.isPremiumUser() ? 'WorkoutSetting' : 'FreeWorkoutSetting', {
      from: 'edit-program',
    });
  };
  return (
    <TrivonaPressable
      accessibilityRole="button"
      style={({ pressed }) => [styles.edit, pressed && styles.pressed]}
      onPress={open}
    >
      <TrivonaText style={styles.editText}>{translate('Workouts.header.settings.text')}</TrivonaText>
      <SVG.EditIcon width={rw(16)} height={rw(16)} fill={AppColors.pumpkinOrange} />
    </TrivonaPressable>
  );
}
