/*
 * Wraps parsed JSON as an asset, leaving its shape unchecked.
 */
import { Asset } from './Asset';

export class JsonAsset extends Asset {
  constructor(readonly json: unknown) {
    super();
  }
}
