import type { PlayerRecord, SavedStates } from '../accounts/PlayerRecord';
import type { World, WorldOptions } from '../core/World';
import { JsonFile } from './JsonFile';

/** What outlasts a run: the accounts, and the state that belongs to none of them. */
export class DataFolder {
  private readonly accounts: JsonFile<PlayerRecord[]>;
  private readonly shared: JsonFile<SavedStates>;

  constructor(path: string) {
    this.accounts = new JsonFile<PlayerRecord[]>(path, 'accounts.json', []);
    this.shared = new JsonFile(path, 'world.json', {});
  }

  read(): Pick<WorldOptions, 'records' | 'sharedStates'> {
    return { records: this.accounts.read(), sharedStates: this.shared.read() };
  }

  write({ accounts, sharedStates }: World): void {
    this.accounts.write(accounts.players.map(player => player.record));
    this.shared.write(sharedStates);
  }
}
