import { translate } from '../../i18n';
import { Window } from '../../ui';
import { ownPhone } from './permissionSteps';
import { type ClosePermissions, usePermission } from './usePermission';
import { Walkthrough } from './Walkthrough';

interface PermissionsProps {
  show: boolean;
  onPressClose: ClosePermissions;
}

function OpenPermissions({ onPressClose }: Omit<PermissionsProps, 'show'>) {
  const { openHealthApp } = usePermission(onPressClose);
  return (
    <Window
      motion="slide"
      label={translate('GoalTracking.permessions.screenTitle', true)}
      style={{ backgroundColor: '#fff' }}
      onBackKey={() => onPressClose()}
    >
      <Walkthrough phone={ownPhone()} onClose={() => onPressClose()} onOpenApp={() => void openHealthApp()} />
    </Window>
  );
}

/** Explains how to let the app read the phone's steps. Calls `onPressClose` once the permission is given. */
export const Permissions = ({ show, onPressClose }: PermissionsProps) =>
  show && <OpenPermissions onPressClose={onPressClose} />;
