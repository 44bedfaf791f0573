import { H5Platform } from './H5Platform';

/** The browser of a small iPhone, which ends pages that hold much memory. */
export class IphoneWebPlatform extends H5Platform {
  override readonly platformName: string = 'IphoneWebPlatform';

  isReleaseCache(): boolean {
    return true;
  }
}
