import { createStack } from './createStack';
import { emptyPage } from './EmptyPage';

/** The challenges and their timelines, over the tabs. */
export const FeedsNavigator = createStack({ Challenges: emptyPage('navigation.challenges') });
