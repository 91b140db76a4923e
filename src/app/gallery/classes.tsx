import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { WorkoutsFeed } from '../../features/quickWorkouts/feed/WorkoutsFeed';
import { loadSubs } from '../../store/actions';
import { root } from '../../store/root';
import { Window } from '../../ui';
import { Row, Show } from './Section';

/** No button of the app opens the class feed, so it is shown here, for the signed-in user. */
export function ClassesPart() {
  const navigation = useNavigation();
  const [isOpen, setOpen] = useState(true);
  useEffect(() => {
    // The gallery's change of language has removed the program from the store.
    void root.dispatch(loadSubs());
  }, []);
  return (
    <>
      <Row>
        <Show name="feed" onPress={() => setOpen(true)} />
        <Show name="player" onPress={() => navigation.navigate('SessionPlayer')} />
      </Row>
      {isOpen && (
        <Window
          motion="none"
          label="Feed"
          style={{ backgroundColor: '#fff' }}
          onBackKey={() => setOpen(false)}
        >
          <WorkoutsFeed navigation={navigation} />
        </Window>
      )}
    </>
  );
}
