/*
 * Holds cooking steps for ingredients that recipes weigh cooked, each in English and in two Arabic
 * wordings. The numbers in the three wordings have to change together.
 */
import type { Words } from '../words';

/** Recipes give cooked weights, so whoever cooks has to know how much to put into the pot. */
export const BOIL_RICE: Words = [
  'Cook the rice over a low heat for 15 minutes, with one and a half cups of water to each dry cup, which makes about three.',
  'نعمل الأرز على نار هادية ١٥ دقيقة: لكل كوباية ناشفة كوباية ونص مية، وبتطلع حوالي ٣ كوبايات.',
  'نطهو الأرز على نار هادئة ١٥ دقيقة: لكل كوب جاف كوب ونصف من الماء، ويصير نحو ٣ أكواب.',
];
/**
 * "More than doubles" goes with the `cooked` factor of 2.3 that the ingredient table gives for
 * pasta, so a change to one affects the other.
 */
export const BOIL_PASTA: Words = [
  'Boil the pasta as its packet says, and keep some of its water. It more than doubles its weight.',
  'نسلق المكرونة زي ما مكتوب على الكيس، ونشيل شوية من ميتها. وزنها بيزيد أكتر من الضعف.',
  'نسلق المعكرونة كما هو مكتوب على الكيس، ونحتفظ بقليل من مائها. يزيد وزنها على الضعف.',
];
export const WASH_LENTILS: Words = [
  'Wash the lentils. A dry cup makes almost three.',
  'نغسل العدس. الكوباية الناشفة بتطلع حوالي ٣ كوبايات.',
  'نغسل العدس. الكوب الجاف يصير نحو ٣ أكواب.',
];
