import type { PackageStatus } from './packageStatus';

/** The pages of the update dialog. */
export enum UpdateState {
  WaitStart,
  Updating,
  ManualUpdate,
}

export interface DownloadConfig extends Pick<PackageStatus, 'downloadApkUrl' | 'downloadPageUrl' | 'proof'> {
  updateState: UpdateState;
  mustUpdate: boolean;
  /** Runs when the dialog closes. */
  callback(): void;
}
