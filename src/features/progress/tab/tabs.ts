import type { ComponentType } from 'react';
import type { TextKey } from '../../../i18n';
import type { ScreenNavigation } from '../../../widgets/screen';
import { PerformanceOverview } from '../body/PerformanceOverview';
import { ProgressOverView } from '../overview/ProgressOverView';
import { OldProgress } from '../photos/OldProgress';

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
  { label: 'goal.tracking.tabs.measurements.text', Content: PerformanceOverview },
  { label: 'goal.tracking.tabs.progress.text', Content: OldProgress },
];

export const PHOTOS = 2;
