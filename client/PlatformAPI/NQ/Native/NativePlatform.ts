/*
 * Adds the isNative answer, which the browser branch doesn't define.
 */
import { NQBasePlatform } from '../NQBasePlatform';

/** Any packaged app. */
export class NativePlatform extends NQBasePlatform {
  override readonly platformName: string = 'NQNative';

  isNative(): boolean {
    return true;
  }
}
