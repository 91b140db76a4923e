/*
 * Lets the user switch water reminders on or off and choose how many a day. The choices start from
 * the stored settings, stay local while the user edits, and reach the store and the service only
 * through the save button. Permission for notifications is asked for at that point, and only if
 * the reminders are on.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { saveReminders } from '../../../store/actions';
import { State } from '../../../store/state';
import {
  ActionBtn,
  CardContainer,
  COLORS,
  letters,
  Responsive,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { BusyScreen } from '../../../widgets/screen';
import { LabeldSwitch } from '../../../widgets/tracking';
import { useSaving } from '../useSaving';
import { askToRemind } from './askToRemind';
import { ReminderBtnsList } from './ReminderBtnsList';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.gray.g50 },
  content: { flexGrow: 1, gap: rh(16), padding: rw(16) },
  card: { marginBottom: 0, padding: rw(16), borderRadius: rw(16) },
  question: { ...letters('Bold', 15, COLORS.text.t900), ...typography().alignStart, marginBottom: rh(12) },
  save: { minHeight: 52, marginTop: 'auto' },
});

/** Whether the phone reminds of drinking, and how many times a day. */
export function WaterSettings({ navigation }: ScreenProps<'WaterSettings'>) {
  // Read once, when the screen opens, so a change in the store doesn't undo what the user is
  // choosing.
  const [stored] = useState(() => State.getNotificationSystem()?.water);
  const [isOn, setOn] = useState(Boolean(stored?.enabled));
  // Without a stored count one reminder a day is chosen, so one button is marked as soon as the
  // switch is turned on.
  const [selected, setSelected] = useState(Number(stored?.times_per_day ?? 1));
  const { save, screen } = useSaving();
  // The count is saved even when the reminders are off, so the choice is still there when they are
  // turned on again.
  const water = {
    enabled: isOn,
    times_per_day: selected,
    schedule_type: 'time',
    repeat_interval: 'day',
  } as const;
  const saveWater = () => void save(saveReminders({ water }));

  // The buttons hand over an index from 0, so 1 is added: the fourth button, index 3, stores 4.
  // Saving goes through askToRemind only when the reminders are on. Turning them off needs no
  // permission, and a phone that blocks notifications must still be able to do it.
  return (
    <BusyScreen
      {...screen}
      navigation={navigation}
      title={translate('Profile.WS.title')}
      messageText={translate('Profile.WS.successMessage')}
      style={styles.page}
      fluidHeader
      disablePadding
    >
      <TrivonaView style={styles.content}>
        <CardContainer style={styles.card}>
          <LabeldSwitch
            label={translate('Profile.WS.waterReminderContainer.title')}
            value={isOn}
            onSwitch={setOn}
          />
        </CardContainer>
        {isOn && (
          <CardContainer style={styles.card}>
            <TrivonaText style={styles.question}>
              {translate('Profile.WS.countsOfRemindingWater')}
            </TrivonaText>
            <ReminderBtnsList selected={selected} onPress={(index) => setSelected(index + 1)} />
          </CardContainer>
        )}
        <ActionBtn
          text={translate('Profile.WS.buttons.save')}
          style={[styles.save]}
          onPress={() => (isOn ? void askToRemind(saveWater) : saveWater())}
        />
      </TrivonaView>
    </BusyScreen>
  );
}
