/*
 * Supplies the header buttons of the workouts screen: `WeekHelp` for going back and reading,
 * `WeekSettings` for changing the program. Both act through the screen's navigation, and help and
 * the article share the 'Browser' route.
 */
import { StyleSheet } from 'react-native';
import { settings } from '../../../api/settings';
import { getParam } from '../../../helpers/routeParams';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import { TrivonaView } from '../../../ui';
import { EditButton, goBack, HeaderButton } from '../../../widgets/screen';

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });

/** Header buttons: back to a challenge, help, and an article about the schedule. */
export function WeekHelp(props: ScreenProps<'Workouts'>) {
  const { navigation } = props;
  const read = (url: string) => navigation.navigate('Browser', { url });
  // If the screen was opened over the tabs, only this button leads back.
  const isOverTabs = !navigation.getParent();
  // The parameter is cleared after going back, because the screen can stay mounted as a tab. Left
  // set, it would keep the back button there on later visits that didn't come from a challenge.
  const leave = () => {
    goBack(navigation);
    navigation.setParams({ challengeBackButton: false });
  };
  const openArticle = () => {
    services.FacebookManager.event('workoutcalendaronboarding', { type: 'checkarticle' });
    read(settings.scheduleArticle);
  };
  // Either reason is enough for the back button: no parent navigator, or the challenge parameter,
  // which counts as false when absent.
  return (
    <TrivonaView style={styles.row}>
      {(isOverTabs || getParam(props, 'challengeBackButton', false)) && (
        <HeaderButton isMirrored icon="BackArrow" label="screen.back" onPress={leave} />
      )}
      {!State.isDCPUser() && (
        <HeaderButton
          icon="HelpIconSVG"
          label="workout.week.help"
          onPress={() => read(State.getStartUpProperty('faqurl') ?? '')}
        />
      )}
      <HeaderButton icon="BookSVG" label="workout.week.article" onPress={openArticle} />
    </TrivonaView>
  );
}

/** Header button that opens the workout settings. */
export function WeekSettings({ navigation }: ScreenProps<'Workouts'>) {
  // The premium state is read at the press and not at render, so the route fits the user's state
  // at that moment even if the header hasn't rendered again.
  const open = () => {
    services.FacebookManager.event('Initiateworkoutsettingschange');
    navigation.navigate(State.isPremiumUser() ? 'WorkoutSetting' : 'FreeWorkoutSetting', {
      from: 'edit-program',
    });
  };
  return <EditButton onPress={open} />;
}
