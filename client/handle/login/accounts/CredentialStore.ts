import { log } from '@game/engine';
import type { Vault } from './Vault';

/** Passwords by name: in memory at once, and in the device's vault where there is one. Only `find` fails. */
export class CredentialStore {
  /** Null marks what was removed, which the vault may not have forgotten yet. */
  private readonly _known = new Map<string, string | null>();
  private _pending: Promise<void> = Promise.resolve();

  constructor(private readonly _vault: Vault | null) {}

  /** Whether what is stored outlasts this run. */
  get isDurable(): boolean {
    return this._vault !== null;
  }

  async get(name: string): Promise<string | null> {
    return (await this.find(name).catch(report)) ?? null;
  }

  /** Null only if there is none: it fails if the device doesn't answer. */
  async find(name: string): Promise<string | null> {
    const known = this._known.get(name);
    if (known !== undefined) return known;
    return (await this._vault?.read(name)) ?? null;
  }

  set(name: string, secret: string): Promise<void> {
    this._known.set(name, secret);
    return this.inTurn(vault => vault.write(name, secret));
  }

  remove(name: string): Promise<void> {
    this._known.set(name, null);
    return this.inTurn(vault => vault.remove(name));
  }

  /** A write takes longer than a removal, and must not overtake it. */
  private inTurn(change: (vault: Vault) => Promise<void>): Promise<void> {
    const vault = this._vault;
    if (vault) this._pending = this._pending.then(() => change(vault)).catch(report);
    return this._pending;
  }
}

function report(error: unknown): undefined {
  log.warn('凭据存储不可用:', error);
}
