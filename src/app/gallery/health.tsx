/*
 * Lets the step-counting walkthrough be seen for any kind of phone, whatever device runs the
 * gallery. One walkthrough stands in the page, and a button per kind opens the same component in a
 * window. Two further flags open the real permission flow and the screen with the readings,
 * independently of the chosen phone.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Permissions } from '../../features/health';
import { HealthScreen } from '../../features/health/HealthScreen';
import { PERMISSION_STEPS, type StepsOf } from '../../features/health/permissionSteps';
import { Walkthrough } from '../../features/health/Walkthrough';
import { Responsive, TrivonaView, Window } from '../../ui';
import { Row, Section, Show } from './Section';

const { rh } = Responsive;
const styles = StyleSheet.create({ phone: { height: rh(840) }, readings: { backgroundColor: 'white' } });
/**
 * Object.keys is typed as plain strings, hence the cast. A kind added to the table gets its button
 * without a change here.
 */
const PHONES = Object.keys(PERMISSION_STEPS) as StepsOf[];

/** The steps to the permission for counting steps: for each kind of phone, and as on this device. */
export function HealthPart() {
  const [phone, setPhone] = useState<StepsOf>();
  const [isAsking, setAsking] = useState(false);
  const [isReading, setReading] = useState(false);
  // Serves as both onClose and onOpenApp, so the walkthrough's button for opening an app only
  // closes the window here.
  const close = () => setPhone(undefined);
  return (
    <Section title="Permissions">
      <Row>
        {PHONES.map((name) => (
          <Show key={name} name={name} onPress={() => setPhone(name)} />
        ))}
        <Show name="live" onPress={() => setAsking(true)} />
        <Show name="readings" onPress={() => setReading(true)} />
      </Row>
      <TrivonaView style={styles.phone}>
        <Walkthrough phone="android" onClose={close} onOpenApp={close} />
      </TrivonaView>
      {phone && (
        <Window motion="slide" style={{ backgroundColor: '#fff' }} onBackKey={close}>
          <Walkthrough phone={phone} onClose={close} onOpenApp={close} />
        </Window>
      )}
      {isReading && (
        <Window onBackKey={() => setReading(false)} style={styles.readings}>
          <HealthScreen />
        </Window>
      )}
      {isAsking && <Permissions show onPressClose={() => setAsking(false)} />}
    </Section>
  );
}
