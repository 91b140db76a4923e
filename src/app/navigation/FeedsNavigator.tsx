import { createStack } from './createStack';
import { emptyPage } from './EmptyPage';
import type { FeedsPage } from './ownRoutes';

/** The challenges and their timelines, over the tabs. */
export const FeedsNavigator = createStack<FeedsPage>({ Challenges: emptyPage('navigation.challenges') });
