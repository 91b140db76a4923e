import { render } from '@testing-library/react-native';
import { Path } from 'react-native-svg';
import others from '../../../assets/icons/others.json';
import { settings } from '../../api/settings';
import { direction } from '../../platform/direction';
import { firstDrawings, iconKeys, sourceOf } from './icons/drawings';
import { type IconProps, IMAGES, SVG } from './index';

const shapesOf = (key: keyof typeof SVG, props: IconProps = {}) => {
  const Icon = SVG[key];
  return render(<Icon {...props} />)
    .UNSAFE_getAllByType(Path)
    .map(({ props: { fill, stroke } }) => ({ fill, stroke }));
};

it('has a drawing for every icon', () => {
  const drawings = { ...firstDrawings, ...others };
  expect(iconKeys).toHaveLength(368);
  expect(iconKeys.filter((key) => !(sourceOf(key)[0] in drawings))).toEqual([]);
});

it('paints lines and solid shapes in the colour that the user names, whichever way', () => {
  const line = (stroke: string) => [{ fill: 'none', stroke }];
  const solid = (fill: string) => [{ fill, stroke: undefined }];
  expect(shapesOf('BackArrow', { fill: 'red' })).toEqual(line('red'));
  expect(shapesOf('BackArrow', { fill: 'none', stroke: 'red' })).toEqual(line('red'));
  expect(shapesOf('FilledStarSVG', { stroke: 'red' })).toEqual(solid('red'));
  expect(shapesOf('FilledStarSVG')).toEqual(solid('#ff6904'));
  expect(shapesOf('StreakWorkout', { fill: 'white' })).toEqual(shapesOf('StreakWorkout'));
});

it('has the pictures of the groups, some under two names', () => {
  expect(Object.keys(IMAGES.smartMessages)).toEqual(Array.from({ length: 84 }, (_, i) => String(i + 1)));
  expect([IMAGES.maleFat7, IMAGES.femaleFat42]).toEqual([IMAGES.maleFat5, IMAGES.femaleFat39]);
  expect(IMAGES.maleFat7).not.toEqual(IMAGES.maleFat12);
});

it.each([
  [true, 'ar'],
  [false, 'en'],
])(
  'takes intro slides from the built-in host in the language of the moment (%s)',
  (isRightToLeft, language) => {
    jest.spyOn(direction, 'isRightToLeft').mockReturnValue(isRightToLeft);
    expect(IMAGES.IntroV2ImageSlide2()).toBe(`${settings.content}assets/intro/v4/${language}/slide-2.png`);
  },
);
