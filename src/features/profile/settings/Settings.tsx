/*
 * Shows the main settings as three headed cards for personal data, programs and the app, followed
 * by logout and, for some users, a link to account deletion. Presses go one of four ways: straight
 * to a screen, to a handler from createActions, to a web page in the Browser screen, or to the
 * language popup. Two values from the store choose which program rows appear and how they are
 * worded. The language hook links the rest together: its state drives the popup, the badge in the
 * language row and the success message.
 */
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { settings } from '../../../api/settings';
import { languages, translate } from '../../../i18n';
import { device } from '../../../platform/device';
import type { ScreenProps } from '../../../runtime/routes';
import { State } from '../../../store/state';
import { CardContainer, COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import { Screen } from '../../../widgets/screen';
import { createActions } from './actions';
import { LanguageList } from './LanguageList';
import { SettingRow } from './SettingRow';
import { useLanguageChoice } from './useLanguageChoice';

const { rh, rw } = Responsive;

/**
 * The space between sections comes from the headers: the cards have no bottom margin, while
 * SettingRow gives a header rh(20) above and rh(8) below. The header style here is merged over
 * that one and only adds the side margins.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.gray.g50 },
  content: { paddingBottom: rh(32) },
  header: { marginHorizontal: rw(19) },
  card: { marginHorizontal: rw(16), marginBottom: 0, borderRadius: rw(16) },
  logout: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rw(8),
    minHeight: 52,
    marginTop: rh(24),
    marginHorizontal: rw(16),
    borderRadius: rw(16),
    backgroundColor: COLORS.primary.white,
  },
  logoutText: letters('Bold', 16, COLORS.red.r600),
  deletion: { alignItems: 'center', justifyContent: 'center', minHeight: 48, marginTop: rh(8) },
  deletionText: letters('Regular', 14, COLORS.text.t500),
});

export function Settings({ navigation }: ScreenProps<'Settings'>) {
  // The selector ignores the state it is handed and asks State instead. useSelector still runs it
  // again after a change of the store, and the screen renders anew when the resulting boolean
  // differs.
  const isMember = useSelector(() => State.isPremiumUser());
  // True for members and for free users who finished the wizard. A free user with finish_wizard
  // set sees the workout settings title and the meal row; one without it sees the title for
  // changing the workout system and no meal row. Boolean turns a missing value into false, so the
  // result stays a plain boolean that useSelector can compare.
  const hasProgram = useSelector(() => isMember || Boolean(State.getUserInfo().finish_wizard));
  // One object for the whole flow: toggle serves both the language row and the popup, choose
  // receives the pressed language from LanguageList, and isChanged shows the success message until
  // endChanged is called when that message finishes.
  const language = useLanguageChoice();
  // Keeps the same handlers between renders; they are built again only if navigation changes,
  // because they were created with it.
  const actions = useMemo(() => createActions(navigation), [navigation]);
  // Returns a handler instead of navigating, so openPage('privacy') can be called while rendering
  // and the Browser opens only at the press. The path is joined to settings.site as it is, with no
  // slash added between them.
  const openPage = (path: string) => () => navigation.navigate('Browser', { url: settings.site + path });

  // Screen carries the popup and the success message, so both belong to the page and not to the
  // language row. That row finds its badge by the selected id; if no language matches, the text is
  // undefined and SettingRow leaves the badge out. The deletion link at the end needs both
  // conditions, iOS and no membership: a member on an iPhone doesn't get it, nor does a free user
  // on Android. It opens EditProfile with fromProfileDeletion, the parameter that makes that
  // screen show the way to the deletion.
  return (
    <Screen
      navigation={navigation}
      title={translate('Profile.Settings.title')}
      style={styles.page}
      contentContainerStyle={styles.content}
      fluidHeader
      disablePadding
      disableLoading
      success={language.isChanged}
      messageText={translate('settings.languageChange.successMessage')}
      onSuccessFinish={language.endChanged}
      popup={{
        showPopup: language.isOpen,
        togglePopup: language.toggle,
        title: translate('settings.app.language.text'),
        content: <LanguageList selectedId={language.selectedId} onChoose={language.choose} />,
      }}
    >
      <SettingRow
        icon="break"
        title={translate('Profile.Settings.menu.personalInfo.title')}
        styleSettingRow={styles.header}
      />
      <CardContainer style={styles.card}>
        <SettingRow
          icon="user_avatar_settings"
          title={translate('Profile.Settings.menu.personalInfo.personalInfoRowTitle')}
          onPress={() => navigation.navigate('PersonalInfoSettings')}
        />
        <SettingRow
          icon="cup"
          title={translate('Profile.Settings.menu.personalInfo.waterRowTitle')}
          onPress={() => navigation.navigate('WaterSettings')}
        />
        <SettingRow
          icon="notifications"
          title={translate('Profile.Settings.menu.personalInfo.notificationRowTitle')}
          onPress={() => navigation.navigate('NotificationsSettings')}
        />
        <SettingRow
          icon="settings"
          title={translate('Profile.Settings.menu.personalInfo.profileDataTitle')}
          onPress={actions.personalInfo}
        />
        <SettingRow icon="gift" title={translate('points.system.text')} onPress={actions.goToPointSystem} />
      </CardContainer>

      <SettingRow
        icon="break"
        title={translate('Profile.Settings.menu.subscriptions.title')}
        styleSettingRow={styles.header}
      />
      <CardContainer style={styles.card}>
        <SettingRow
          icon="biceps"
          title={translate(
            hasProgram
              ? 'Profile.Settings.menu.subscriptions.workoutSystemSettingsRowTitle'
              : 'Profile.Settings.menu.subscriptions.changeWorkoutSystemRowTitle',
          )}
          onPress={actions.changeWorkoutSetting}
        />
        {hasProgram && (
          <SettingRow
            icon="meal"
            title={translate('Profile.Settings.menu.subscriptions.nutrSystemSettingsRowTitle')}
            onPress={actions.changeNutrProgram}
          />
        )}
      </CardContainer>

      <SettingRow
        icon="break"
        title={translate('Profile.Settings.menu.settings.title')}
        styleSettingRow={styles.header}
      />
      <CardContainer style={styles.card}>
        <SettingRow
          icon="language"
          title={translate('settings.app.language.text')}
          text={languages.find(({ id }) => id === language.selectedId)?.title}
          onPress={language.toggle}
        />
        <SettingRow icon="rate" title={translate('settings.rate.app.text')} onPress={actions.rate} />
        <SettingRow
          icon="faq"
          title={translate('Profile.Settings.menu.settings.commonQuestionsRowTitle')}
          onPress={() =>
            navigation.navigate('FAQ', { type: 'common', title: translate('Profile.Settings.FAQTitle') })
          }
        />
        <SettingRow
          icon="book"
          title={translate('terms.and.conditions.text')}
          onPress={openPage('termsandconditions')}
        />
        <SettingRow
          icon="lock"
          title={translate('Payment.PricingSub.privacy')}
          onPress={openPage('privacy')}
        />
        <SettingRow
          icon="support"
          title={translate('Profile.Settings.menu.settings.contactSupportRowTitle')}
          onPress={() => navigation.navigate('ContactSupport')}
        />
      </CardContainer>

      <FadingButton style={styles.logout} onPress={actions.logout}>
        <SVG.LogoutSVG width={rw(20)} height={rw(20)} fill={COLORS.red.r600} />
        <TrivonaText style={styles.logoutText}>{translate('Profile.Settings.buttons.logout')}</TrivonaText>
      </FadingButton>
      {device.platform === 'ios' && !isMember && (
        <TrivonaView>
          <FadingButton
            accessibilityRole="link"
            style={styles.deletion}
            onPress={() => navigation.navigate('EditProfile', { fromProfileDeletion: true })}
          >
            <TrivonaText style={styles.deletionText}>{translate('profile.deletion.text')}</TrivonaText>
          </FadingButton>
        </TrivonaView>
      )}
    </Screen>
  );
}
