export interface PermissionAnswer {
  granted: boolean;
  canAskAgain: boolean;
  /** With "limited", the user has only allowed some pictures. */
  accessPrivileges?: 'all' | 'limited' | 'none';
}

export interface Permission {
  check(): Promise<PermissionAnswer>;
  request(): Promise<PermissionAnswer>;
}

const isFullyGranted = ({ granted, accessPrivileges }: PermissionAnswer): boolean =>
  granted && accessPrivileges !== 'limited';

/**
 * Asks the user, unless the system no longer allows that. Limited access counts as refused, and so does a permission
 * that the device doesn't know.
 */
export async function checkAndRequestPermission(permission: Permission): Promise<boolean> {
  try {
    const answer = await permission.check();
    if (answer.granted || !answer.canAskAgain) return isFullyGranted(answer);
    return isFullyGranted(await permission.request());
  } catch {
    return false;
  }
}
