import { createStack } from './createStack';
import { emptyPage } from './EmptyPage';

export type FeedsPage = 'Challenges';

/** The challenges and their timelines, over the tabs. */
export const FeedsNavigator = createStack<FeedsPage>({ Challenges: emptyPage('navigation.challenges') });
