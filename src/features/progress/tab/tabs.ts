import type { ComponentType } from 'react';
import type { TextKey } from '../../../i18n';
import type { ScreenNavigation } from '../../../widgets/screen';
import { ProgressOverView } from '../overview/ProgressOverView';
import { ComingTab } from './ComingTab';

export interface TabProps {
  navigation: ScreenNavigation;
  /** The same count as in `RefetchContext`. */
  refetch: number;
  /** How many photos of every kind the user has. */
  imagesFound: number;
  /** Show their banners. */
  setProgressImageSuccess: (isShown: boolean) => void;
  setProgressImageDeleted: (isShown: boolean) => void;
  /**
   * Takes what a press on the page's photo button does; the button shows as long as there is something. Call it with
   * nothing when the tab goes.
   */
  onPressSelectPhotoRef: (select: (() => void) | undefined) => void;
}

interface Tab {
  label: TextKey;
  Content: ComponentType<TabProps>;
}

/** The tabs of the progress page. Links and cards name them by their place. */
export const TABS: readonly Tab[] = [
  { label: 'goal.tracking.tabs.performance.text', Content: ProgressOverView },
  { label: 'goal.tracking.tabs.measurements.text', Content: ComingTab },
  { label: 'goal.tracking.tabs.progress.text', Content: ComingTab },
];

export const PHOTOS = 2;
