import * as Updates from 'expo-updates';
import { restartApp } from './restart';
import { restartsAllowed } from './restartBlock';
import type { InstallOptions, UpdatePackage } from './updates.types';

export type * from './updates.types';

/** A build without an address and a certificate for updates never looks for any. */
export const takesUpdates = (): boolean => !__DEV__ && Updates.isEnabled;

/**
 * The newer package under a deployment key, if there is one. The update service refuses whatever isn't signed
 * for the certificate that was built into the app.
 */
export async function checkForUpdate(deploymentKey: string): Promise<UpdatePackage | undefined> {
  if (!takesUpdates()) return undefined;
  // The download sends it as well, so that both look in the same place.
  await Updates.setExtraParamAsync('deployment-key', deploymentKey);
  const { manifest } = await Updates.checkForUpdateAsync();
  if (!manifest) return undefined;
  const { mandatory } = ('metadata' in manifest ? manifest.metadata : {}) as { mandatory?: unknown };
  return {
    isMandatory: String(mandatory) === 'true',
    install: (options) => install(manifest.id, options),
  };
}

async function install(id: string, { immediately, onStatus, onProgress }: InstallOptions): Promise<void> {
  const progress = Updates.addUpdatesStateChangeListener(({ context }) => {
    if (context.isDownloading) onProgress?.({ receivedBytes: context.downloadProgress, totalBytes: 1 });
  });
  try {
    onStatus?.('downloading');
    const fetched = await Updates.fetchUpdateAsync();
    if (!fetched.isNew) return onStatus?.('upToDate');
    onStatus?.('installing');
    // Another package than the one that was judged must not interrupt the user.
    const isExpected = fetched.manifest.id === id;
    onStatus?.('installed');
    if (!immediately || !isExpected) return;
    await restartsAllowed();
    await restartApp();
  } catch {
    onStatus?.('failed');
  } finally {
    progress.remove();
  }
}
