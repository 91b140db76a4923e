import { useSelector } from 'react-redux';
import { settings } from '../../../api/settings';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import { HeaderButton, type ScreenNavigation } from '../../../widgets/screen';

/** The articles are only in Arabic. */
const isHidden = (): boolean => State.isDCPUser() || State.getUserInfo().lang === 'en';

/** Opens the articles about the app and its coaching. */
export function HelpCentre({ navigation }: { navigation: ScreenNavigation }) {
  if (useSelector(isHidden)) return null;
  const open = () => {
    services.FacebookManager.event('showappvideos');
    navigation.navigate('Browser', { url: `${settings.helpCentre}ar/articles` });
  };
  return <HeaderButton icon="TutorialIconSVG" label="More.help" onPress={open} />;
}
