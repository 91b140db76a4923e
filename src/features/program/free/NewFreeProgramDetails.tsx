/*
 * Shows one program on a screen, taking it from the route or, failing that, from the default
 * subscription in the store. The program's journey feeds the info card, the metrics and the
 * timeline, and is undefined when there is none. Membership decides the rest: a premium user gets
 * the premium journey, others the list of included parts and the timeline.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { getParam } from '../../../helpers/routeParams';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { State } from '../../../store';
import { CardContainer } from '../../../ui';
import { Screen } from '../../../widgets/screen';
import { PremiumJourney } from '../cards/PremiumJourney';
import { useWorkoutSystem } from '../current/useWorkoutSystem';
import { ProgramInfo } from '../overview/ProgramInfo';
import { ProgramTimeline } from '../timeline/ProgramTimeline';
import { JourneyMetrics } from './JourneyMetrics';
import { ProgramIncludes } from './ProgramIncludes';

const styles = StyleSheet.create({
  journey: { paddingTop: 12, paddingBottom: 23, paddingHorizontal: 16 },
});

/** The program that the service has prepared for somebody without a membership. */
export function NewFreeProgramDetails(props: ScreenProps<'NewFreeProgramDetails'>) {
  const { navigation } = props;
  const popup = useWorkoutSystem(navigation);
  // The empty object is the last fallback, so that reading journey below gives undefined instead
  // of throwing.
  const program = getParam(props, 'program') ?? State.getDefaultSub().program ?? {};
  const { journey } = program;

  const onLeave = useRef<() => void>(undefined);
  // Renewed on every render, because the cleanup below is created once and would otherwise keep
  // the callback of the first render.
  onLeave.current = getParam(props, 'onFinishOnBoarding');
  // With an empty dependency list the returned cleanup runs on unmount, whichever way the user
  // leaves the screen, and does nothing if no callback was passed.
  useEffect(() => () => onLeave.current?.(), []);

  return (
    <Screen
      withSupport
      navigation={navigation}
      title={getParam(props, 'title', translate('TodayWorkoutCard.paidUserTitle'))}
      popup={popup}
    >
      <ProgramInfo desc displayProgramName journey={journey} />
      {!State.isPremiumUser() && <ProgramIncludes />}
      <JourneyMetrics metrics={journey?.metrics} />
      {State.isPremiumUser() ? (
        <CardContainer style={styles.journey}>
          <PremiumJourney />
        </CardContainer>
      ) : (
        <ProgramTimeline active={getParam(props, 'active', false)} journey={journey} />
      )}
    </Screen>
  );
}
