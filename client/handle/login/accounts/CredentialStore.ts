import { clock, log } from '@game/engine';
import type { Vault } from './Vault';

const PATIENCE_MS = 10_000;

/** Passwords by name: in memory at once, and in the device's vault where there is one. Nothing here fails. */
export class CredentialStore {
  /** Null marks what was removed, which the vault may not have forgotten yet. */
  private readonly _known = new Map<string, string | null>();
  private _pending: Promise<unknown> = Promise.resolve();

  constructor(private readonly _vault: Vault | null) {}

  /** Null if there is no such secret; undefined if the device doesn't answer. */
  async get(name: string): Promise<string | null | undefined> {
    const known = this._known.get(name);
    if (known !== undefined || !this._vault) return known ?? null;
    return inTime(this._vault.read(name)).catch(report);
  }

  /** Tells whether the secret outlasts this run. */
  set(name: string, secret: string): Promise<boolean> {
    this._known.set(name, secret);
    return this.inTurn(vault => vault.write(name, secret));
  }

  /** The same, but a secret that is there already, as from another tab, stays and holds. */
  offer(name: string, secret: string): Promise<boolean> {
    return this.inTurn(async vault => void this._known.set(name, await vault.offer(name, secret)));
  }

  remove(name: string): Promise<unknown> {
    this._known.set(name, null);
    return this.inTurn(vault => vault.remove(name));
  }

  /** A write takes longer than a removal, and must not overtake it. */
  private inTurn(change: (vault: Vault) => Promise<void>): Promise<boolean> {
    const vault = this._vault;
    if (!vault) return Promise.resolve(false);
    const isDone = this._pending.then(() => inTime(change(vault))).then(() => true, report);
    this._pending = isDone;
    return isDone.then(Boolean);
  }
}

/** Some browsers leave a question unanswered until the page is loaded anew. */
function inTime<T>(answer: Promise<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    const timeout = clock.setTimeout(() => reject(new Error('No answer')), PATIENCE_MS);
    void answer.then(resolve, reject).then(() => timeout.cancel());
  });
}

function report(error: unknown): undefined {
  log.warn('凭据存储不可用:', error);
}
