import { StyleSheet } from 'react-native';
import type { ScheduleEntry } from '../../../api/records';
import { Dict } from '../../../i18n';
import { State } from '../../../store/state';
import { Responsive } from '../../../ui';
import { CoverPicture } from '../CoverPicture';

const { rw } = Responsive;

const styles = StyleSheet.create({
  picture: {
    alignSelf: 'stretch',
    aspectRatio: 8 / 5,
    marginHorizontal: -rw(16),
  },
});

export function DayPicture({ entry: { element } }: { entry: Partial<ScheduleEntry> }) {
  const path = State.getUserGender() === 'male' ? element?.image : element?.image_female;
  return path ? <CoverPicture source={{ uri: Dict.Image(path) }} style={styles.picture} /> : null;
}
