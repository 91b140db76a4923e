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
  /** How many screenfuls of the page have been scrolled to. What lies further down can be loaded later. */
  screenfuls: number;
  /** How many photos of every kind the user has. */
  imagesFound: number;
  /** Show the banners for a photo that was saved or deleted. */
  setProgressImageSuccess: (isShown: boolean) => void;
  setProgressImageDeleted: (isShown: boolean) => void;
  /**
   * Sets what the screen's photo button does. The button only shows while this is set: call it with undefined when the
   * tab closes.
   */
  onPressSelectPhotoRef: (select: (() => void) | undefined) => void;
}

interface Tab {
  label: TextKey;
  Content: ComponentType<TabProps>;
}

/** The tabs of the progress screen. Links and cards refer to them by their index. */
export const TABS: readonly Tab[] = [
  { label: 'goal.tracking.tabs.performance.text', Content: ProgressOverView },
  { label: 'goal.tracking.tabs.measurements.text', Content: PerformanceOverview },
  { label: 'goal.tracking.tabs.progress.text', Content: OldProgress },
];

export const PHOTOS = 2;
