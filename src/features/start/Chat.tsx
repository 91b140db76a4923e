import { useEffect } from 'react';
import type { ScreenProps } from '../../app/navigation/routeParams';

/** To be replaced by the trainer's questionnaire: until then its users go on to the tabs. */
export function Chat({ navigation }: ScreenProps<'Chat'>) {
  useEffect(() => navigation.reset({ index: 0, routes: [{ name: 'Tabbed' }] }), [navigation]);
  return null;
}
