import { later } from '../../../store/actions/protocol';
import { resetTo, type ScreenNavigation } from '../../../widgets/screen';

/** Milliseconds, enough to read the banner. */
const PAUSE = 2000;

/** Leaves the settings after the new program was loaded, unless the user has already left. */
export const leaveForTabs = (
  navigation: Pick<ScreenNavigation, 'reset'> & { isFocused(): boolean },
  params?: ReactNavigation.RootParamList['Tabbed'],
): void =>
  later(PAUSE, () => {
    if (navigation.isFocused()) resetTo(navigation, 'Tabbed', params);
  });
