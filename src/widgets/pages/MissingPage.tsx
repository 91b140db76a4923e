import { translate } from '../../i18n';
import { goBack, type ScreenNavigation } from '../screen/goBack';
import { PageNotice } from './PageNotice';

interface MissingPageProps {
  navigation: ScreenNavigation;
  title?: string;
  /** Where the user may find the content instead. */
  text?: string;
}

/** Shown when a page was opened without its content, for example by a link. */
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
