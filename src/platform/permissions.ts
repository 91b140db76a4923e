/** What the device modules answer about a permission. */
export interface PermissionAnswer {
  granted: boolean;
  canAskAgain: boolean;
  /** The user may have allowed a few pictures only. */
  accessPrivileges?: 'all' | 'limited' | 'none';
}

/** One permission, as the module of its facility checks and requests it. */
export interface Permission {
  check(): Promise<PermissionAnswer>;
  request(): Promise<PermissionAnswer>;
}

const isFullyGranted = ({ granted, accessPrivileges }: PermissionAnswer): boolean =>
  granted && accessPrivileges !== 'limited';

/** Asks the user where that can still help. A device that doesn't know the permission hasn't granted it. */
export async function checkAndRequestPermission(permission: Permission): Promise<boolean> {
  try {
    const answer = await permission.check();
    if (answer.granted || !answer.canAskAgain) return isFullyGranted(answer);
    return isFullyGranted(await permission.request());
  } catch {
    return false;
  }
}
