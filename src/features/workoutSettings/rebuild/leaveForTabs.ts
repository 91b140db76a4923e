import { later } from '../../../store/actions/protocol';
import { resetTo, type ScreenNavigation } from '../../../widgets/screen';

/** Long enough to read the banner. */
const PAUSE = 2000;

/** With the new program the settings are done. */
export const leaveForTabs = (
  navigation: Pick<ScreenNavigation, 'reset'> & { isFocused(): boolean },
  params?: ReactNavigation.RootParamList['Tabbed'],
): void =>
  later(PAUSE, () => {
    if (navigation.isFocused()) resetTo(navigation, 'Tabbed', params);
  });
