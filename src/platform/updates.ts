import * as Updates from 'expo-updates';
import { restartApp } from './restart';
import { restartsAllowed } from './restartBlock';
import type { InstallOptions, UpdatePackage } from './updates.types';

export type * from './updates.types';

/** False in builds without an address and a certificate for updates. */
export const takesUpdates = (): boolean => !__DEV__ && Updates.isEnabled;

/**
 * The newer package for a deployment key, if there is one. Packages must be signed for the certificate that is built
 * into the app.
 */
export async function checkForUpdate(deploymentKey: string): Promise<UpdatePackage | undefined> {
  if (!takesUpdates()) return undefined;
  // Set as a parameter that the download sends as well, so that both look in the same place.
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
    // Only the package that the caller has checked may interrupt the user with a restart.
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
