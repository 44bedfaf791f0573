/*
 * Leaves the layout as it is: the fix hook moves nothing and only logs for the hall scene.
 */
import { log } from '@game/engine';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { NativePlatform } from './NativePlatform';

/** The Windows shell. */
export class PCPlatform extends NativePlatform {
  override readonly platformName: string = 'NQPC';

  fixUIOnStart(name: string): void {
    if (name === ConstantVals.HALLSCENENAME) log.info('PC大厅无需UI修复');
  }
}
