import { translate } from '../../i18n';
import { goBack, type ScreenNavigation } from '../screen/goBack';
import { PageNotice } from './PageNotice';

interface MissingPageProps {
  navigation: ScreenNavigation;
  title?: string;
  /** Where else it may be found. */
  text?: string;
}

/** In place of a page that was opened without what it shows, as links do. */
export const MissingPage = ({
  navigation,
  title = translate('page.missing.text'),
  text,
}: MissingPageProps) => (
  <PageNotice
    title={title}
    text={text}
    button={translate('screen.back')}
    onPress={() => goBack(navigation)}
  />
);
