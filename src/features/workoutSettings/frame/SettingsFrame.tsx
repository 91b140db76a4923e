/*
 * Gives the shared settings page its workout texts, which callers can't pass because the props
 * type omits them.
 */
import { translate } from '../../../i18n';
import { runtime } from '../../../runtime/values';
import { SettingsPage, type SettingsPageProps } from '../../../widgets/settings';

type SettingsFrameProps = Omit<
  SettingsPageProps,
  'title' | 'headline' | 'explanation' | 'saveText' | 'messageText'
>;

export const SettingsFrame = (props: SettingsFrameProps) => (
  <SettingsPage
    {...props}
    title={translate('WorkoutSetting.title')}
    headline={translate('Workouts.topView.title', true)}
    explanation={translate('Workouts.topView.subtitle', true)}
    saveText={translate('Workouts.saveBtn.title')}
    messageText={translate('Profile.WS.successAlert')}
    onSuccessFinish={() => {
      // Set before the caller's handler, so the value is in place if that handler navigates. The
      // wrapper follows the spread and thus replaces the passed `onSuccessFinish`.
      runtime.comingFrom = 'WorkoutSettings';
      props.onSuccessFinish();
    }}
  />
);
