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

/** The video or picture of an exercise for a man or a woman; if there is none, that for the other gender. */
export const getElementMedia = (element: Partial<ExerciseElement>, gender: string): Medium =>
  mediaFor(element)[gender]?.find(({ url }) => url) ?? { type: '', url: '' };

/** Picture and video of an alternative in a list. Only the video may show the other gender. */
export function getAlternativeMedia(element: ExerciseElement, gender: string) {
  const { image, image_female, video, video_female, video_male_v, video_female_v } = element;
  return gender === 'male'
    ? { image, video: video_male_v || video || video_female }
    : { image: image_female, video: video_female_v || video_female || video };
}

/** The picture of an exercise in lists: its own, or else the preview of the video or picture that fits the gender. */
export function getImageUrlFromElement(
  element: Partial<ExerciseElement>,
  gender: string,
): string | undefined {
  const { image, image_female, video, video_female, video_male_v, video_female_v } = element;
  // Women see a woman if there is such a picture.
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
  /** The line's number, from 1. */
  index: number;
  text: string;
  type: 'num' | 'dot';
}

/**
 * The lines of an exercise's instructions. Those that begin with ".." get a dot, all others ("##" or no mark) a number.
 */
export const parseElementNotes = (notes?: string | null): ElementNote[] =>
  notes
    ? notes.split('\n').map((line, position) => ({
        index: position + 1,
        text: line.replace(/^(##|\.\.)/, ''),
        type: line.startsWith('..') ? 'dot' : 'num',
      }))
    : [];
