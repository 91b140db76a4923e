import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { getParam } from '../../../helpers/routeParams';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { COLORS, Responsive } from '../../../ui';
import { Screen } from '../../../widgets/screen';
import { BodyData } from './BodyData';
import { UserInfoCard } from './UserInfoCard';

const { rh } = Responsive;

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.gray.g50 },
  content: { gap: rh(16), paddingTop: rh(16), paddingBottom: rh(32) },
});

/** Links can ask for another lower section than the first, the body's data. There is no other one yet. */
const hasBodyData = (tabNum: unknown) => typeof tabNum !== 'number' || tabNum === 0 || Number.isNaN(tabNum);

/** The user's own profile. */
export function Profile({ navigation, route }: ScreenProps<'Profile'>) {
  useEffect(() => services.FacebookManager.event('View_personal_info'), []);
  return (
    <Screen
      disableLoading
      navigation={navigation}
      title={translate('Profile.title')}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <UserInfoCard navigation={navigation} />
      {hasBodyData(getParam({ route }, 'tabNum')) && <BodyData />}
    </Screen>
  );
}
