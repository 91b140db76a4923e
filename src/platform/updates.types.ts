export type UpdateStatus = 'checking' | 'downloading' | 'installing' | 'upToDate' | 'installed' | 'failed';

export interface DownloadProgress {
  receivedBytes: number;
  totalBytes: number;
}

export interface InstallOptions {
  /** Restart with the new code right after installing it; otherwise it waits for the next start. */
  immediately: boolean;
  onStatus?: (status: UpdateStatus) => void;
  onProgress?: (progress: DownloadProgress) => void;
}

/** A newer package of the app's code that the update service offers. */
export interface UpdatePackage {
  isMandatory: boolean;
  /** Never rejects: `onStatus` tells how it went. */
  install(options: InstallOptions): Promise<void>;
}
