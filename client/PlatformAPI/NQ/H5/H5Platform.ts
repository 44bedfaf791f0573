/*
 * Adds the isH5 answer that the browser and mini-game hosts below it inherit.
 */
import { NQBasePlatform } from '../NQBasePlatform';

/** Any browser. */
export class H5Platform extends NQBasePlatform {
  override readonly platformName: string = 'NQH5';

  isH5(): boolean {
    return true;
  }
}
