import type { ExerciseElement } from '../../api/records';
import { getElementMedia } from '../../helpers/exerciseMedia';
import { Dict } from '../../i18n';
import { State } from '../../store/state';

/** The picture or video that shows an exercise to this user, with its full address. */
export function getMediaDetails(element?: Partial<ExerciseElement>) {
  if (!element) return {};
  const { type, url } = getElementMedia(element, State.getUserGender());
  return { type, url: Dict.Image(url) };
}
