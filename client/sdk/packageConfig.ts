import { parseJson } from '@game/common/parseJson';
import { nativeShell } from './NativeShell';

interface PackageConfig {
  ControlVersion?: string;
  SpreadID?: number | string;
  /** The charge types that this package's payment supports. */
  ChargeArray?: number[];
}

/** The settings shipped inside a native package; empty in a browser and when they can't be read. */
export function readPackageConfig(): PackageConfig {
  return parseJson<PackageConfig>(nativeShell()?.readText('nqconfig.json')) ?? {};
}
