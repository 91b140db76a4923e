import { settings } from '../../api/settings';

const PATHS = [
  'intro/2.png',
  'intro/3.png',
  'intro/4.png',
  'nut_script/long.png',
  'nut_script/med.png',
  'nut_script/short.png',
  'nut_script/high-signal.png',
  'nut_script/mid-signal.png',
  'nut_script/low-signal.png',
  'programs/males/bodybuildingmale.mp4',
  'programs/males/malefunctionaltraining.mp4',
  'programs/males/bodywightmales.mp4',
  'programs/females/femalefunctionaltraining.mp4',
  'programs/females/bodybuildingfemale.mp4',
];

/** Media of the first screens, downloaded while the splash waits. Always from the built-in content host. */
export const preCached = PATHS.map((path) => `${settings.content}assets/${path}`);
