import type { ExerciseElement } from '../api/records';
import { Dict } from '../i18n/Dict';

interface Medium {
  type: 'video' | 'image' | '';
  url: string;
}

const mediaFor = (element: Partial<ExerciseElement>): Record<string, Medium[]> => {
  const video = (upright?: string, wide?: string): Medium => ({ type: 'video', url: upright || wide || '' });
  const image = (url?: string): Medium => ({ type: 'image', url: url || '' });
  const male = [video(element.video_male_v, element.video), image(element.image)];
  const female = [video(element.video_female_v, element.video_female), image(element.image_female)];
  return { male: [...male, ...female], female: [...female, ...male] };
};

/** What shows an exercise to a man or a woman: their own video or picture, else the others'. */
export const getElementMedia = (element: Partial<ExerciseElement>, gender: string): Medium =>
  mediaFor(element)[gender]?.find(({ url }) => url) ?? { type: '', url: '' };

/** What stands beside an alternative in a list: only the video may show the other gender. */
export function getAlternativeMedia(element: ExerciseElement, gender: string) {
  const { image, image_female, video, video_female, video_male_v, video_female_v } = element;
  return gender === 'male'
    ? { image, video: video_male_v || video || video_female }
    : { image: image_female, video: video_female_v || video_female || video };
}

/** The picture of an exercise in lists: its own one, or the still of the video or picture that suits the reader. */
export function getImageUrlFromElement(
  element: Partial<ExerciseElement>,
  gender: string,
): string | undefined {
  const { image, image_female, video, video_female, video_male_v, video_female_v } = element;
  // A woman isn't shown a man where there is a picture of a woman.
  if (image) return (gender === 'female' && image_female) || image;
  const [male, female] = [video_male_v || video, video_female_v || video_female];
  const stills: Record<string, (string | undefined)[]> = {
    male: [male, image_female, female],
    female: [female, image_female, male],
  };
  const still = stills[gender]?.find(Boolean);
  return still && Dict.getImageURL(still);
}

export interface ElementNote {
  /** Counts every line, from 1. */
  index: number;
  text: string;
  type: 'num' | 'dot';
}

/** The lines of an exercise's how-to text; "##" and ".." at their beginning tell how they are listed. */
export const parseElementNotes = (notes?: string | null): ElementNote[] =>
  notes
    ? notes.split('\n').map((line, position) => ({
        index: position + 1,
        text: line.replace(/^(##|\.\.)/, ''),
        type: line.startsWith('..') ? 'dot' : 'num',
      }))
    : [];
