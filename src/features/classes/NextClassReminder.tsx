import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { date } from '../../platform/dates';
import { services } from '../../runtime/services';
import {
  ActionBtn,
  CloseButton,
  DatePickerContainer,
  letters,
  Responsive,
  TrivonaText,
  TrivonaView,
  typography,
  useWheelValue,
  Window,
  WindowTitle,
} from '../../ui';
import { type PlannedClass, startOf } from './schedule';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  page: { paddingHorizontal: rw(16), backgroundColor: '#fff' },
  close: { alignSelf: 'flex-end', alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  title: { ...letters('Bold', 22, '#383838'), textAlign: 'center' },
  subTitle: { ...letters('Regular', 14, '#666'), textAlign: 'center' },
  picker: { flex: 1, justifyContent: 'center', gap: rh(16) },
  label: { ...letters('SemiBold', 15, '#383838'), ...typography().alignStart },
});

/** Not in the style sheet: `ActionBtn` reads its height from a plain object. */
const BUTTON = { height: Math.max(rh(52), 48), borderRadius: rw(8), marginBottom: rh(16) };

interface NextClassReminderProps {
  item: PlannedClass;
  onRemindMe: (item: PlannedClass, moment: string) => void;
  onClose: () => void;
}

/** Asks when to send the reminder of a class. Proposes an hour before it starts, or now if that has passed. */
export function NextClassReminder({ item, onRemindMe, onClose }: NextClassReminderProps) {
  const [min] = useState(() => new Date());
  const [proposed] = useState(
    () => new Date(Math.max(startOf(item).subtract(1, 'hour').valueOf(), min.valueOf())),
  );
  const moment = useWheelValue(proposed);
  const title = translate('LiveClasses.reminedMe.title', true);
  const confirm = () => {
    onRemindMe(item, moment.settled().toISOString());
    services.FacebookManager.event('Signedupforclass');
  };
  return (
    <Window motion="slide" label={title} style={styles.page} onBackKey={onClose}>
      <CloseButton size={20} style={styles.close} onPress={onClose} />
      <WindowTitle style={styles.title}>{title}</WindowTitle>
      <TrivonaText style={styles.subTitle}>{translate('LiveClasses.reminedMe.subtitle', true)}</TrivonaText>
      <TrivonaView style={styles.picker}>
        <TrivonaText style={styles.label}>{translate('LiveClasses.reminedMe.time')}</TrivonaText>
        <DatePickerContainer
          mode="datetime"
          min={min}
          max={date(min).add(1, 'week').endOf('day').toDate()}
          date={moment.value}
          onDateChange={moment.change}
        />
      </TrivonaView>
      <ActionBtn text={translate('LiveClasses.reminedMe.buttonText')} style={BUTTON} onPress={confirm} />
    </Window>
  );
}
