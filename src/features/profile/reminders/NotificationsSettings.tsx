/*
 * Draws the settings for workout and meal reminders, while useReminders holds the choices and
 * saves them. A press on a time or a switch goes to that hook, and its `picking` value decides
 * whether the popup is open and what it edits. The popup sends its date back through the hook, and
 * the save button below the list sends the settings.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { shownDate } from '../../../helpers/shownDate';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { State } from '../../../store/state';
import { ActionBtn, COLORS, Responsive, TrivonaView } from '../../../ui';
import { BusyScreen } from '../../../widgets/screen';
import { timeOfMeal } from './mealReminders';
import { NotifierRow, SectionLabel, WorkoutReminder } from './rows';
import { TimePopup } from './TimePopup';
import { useReminders } from './useReminders';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.gray.g50 },
  content: { flexGrow: 1, gap: rh(12), padding: rw(16) },
  line: { height: rh(4) },
  save: { minHeight: 52, marginTop: 'auto' },
});

/** When the phone reminds of the next workout and, members only, of each meal. */
export function NotificationsSettings({ navigation }: ScreenProps<'NotificationsSettings'>) {
  // Selected from the store, so the meals appear or disappear when the membership changes while
  // the screen is open.
  const isMember = useSelector(() => State.isPremiumUser());
  const reminders = useReminders();
  // `picking` is undefined while nothing is being picked. With a meal it concerns that meal, and
  // without one the next workout.
  const { meals, picking, workoutDate } = reminders;
  const unset = translate('Profile.NS.undefined');
  // A picked meal gives its own title, and the workout has a fixed text. While the popup is closed
  // this falls back to the workout's text, which nobody sees.
  const nameOfPicked = picking?.meal ? picking.meal.title : translate('Profile.NS.popup.title.part1');
  const popupTitle = `${translate('Profile.NS.popup.title.part2')} ${nameOfPicked}`;

  // The props from the hook are spread first, so those written after them win. The popup's content
  // exists only while something is picked, since its mode and limits come from `picking`: a meal
  // needs just a time, a workout also a day. Meals are left out for non-members and when today has
  // none, and a meal without a schedule shows the "not set" text rather than the usual time where
  // its wheels would start.
  return (
    <BusyScreen
      {...reminders.screen}
      navigation={navigation}
      title={translate('Profile.NS.title')}
      messageText={translate('Profile.NS.messageSuccess')}
      style={styles.page}
      fluidHeader
      disablePadding
      popup={{
        showPopup: picking !== undefined,
        togglePopup: reminders.closePopup,
        label: popupTitle,
        content: picking && (
          <TimePopup
            title={popupTitle}
            mode={picking.meal ? 'time' : 'datetime'}
            date={reminders.date}
            min={picking.min}
            max={picking.max}
            onDateChange={reminders.onDateChange}
            onSave={reminders.keepTime}
            onClose={reminders.closePopup}
          />
        ),
      }}
    >
      <TrivonaView style={styles.content}>
        <WorkoutReminder
          onWorkoutTimeClick={reminders.pickWorkoutTime}
          getScheduleWorkoutDate={() => (workoutDate ? shownDate(workoutDate, 'ddd, D MMM - h:mm a') : unset)}
        />
        {isMember && meals.length > 0 && (
          <>
            <TrivonaView style={styles.line} />
            <SectionLabel text={translate('notification.setting.meal.reminder.label')} />
            {meals.map((meal, place) => (
              <NotifierRow
                // Two snacks may share one reminder.
                // biome-ignore lint/suspicious/noArrayIndexKey: the list keeps its order
                key={place}
                text={meal.title}
                timeText={meal.schedule ? shownDate(timeOfMeal(meal), 'hh:mm a') : unset}
                switchEnable={Boolean(meal.enabled)}
                onTimePress={() => reminders.pickMealTime(meal)}
                onSwitchPress={() => reminders.switchMeal(meal)}
              />
            ))}
          </>
        )}
        <ActionBtn
          text={translate('Profile.NS.buttons.save')}
          style={[styles.save]}
          onPress={reminders.save}
        />
      </TrivonaView>
    </BusyScreen>
  );
}
