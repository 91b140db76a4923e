export { BottomButton } from './BottomButton';
export { SettingsCard, type SettingsCardProps } from './SettingsCard';
export { SettingsPage, type SettingsPageProps } from './SettingsPage';
export { SettingsRow } from './SettingsRow';
export { SettingsSection } from './SettingsSection';
