import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { PlayerRecord } from '../accounts/PlayerRecord';

/** The accounts on disk. */
export class RecordFile {
  private readonly path: string;
  private written = '[]';

  constructor(private readonly folder: string) {
    this.path = join(folder, 'accounts.json');
  }

  /** A damaged file stops the start: going on would overwrite everybody's progress. */
  read(): PlayerRecord[] {
    if (!existsSync(this.path)) return [];
    this.written = readFileSync(this.path, 'utf8');
    try {
      const records: unknown = JSON.parse(this.written);
      if (!Array.isArray(records)) throw new Error('not a list');
      return records;
    } catch (cause) {
      throw new Error(`${this.path} is damaged. Repair it, or delete it to start afresh.`, { cause });
    }
  }

  /** Replaces the file in one step, so that a crash leaves the old one whole. */
  write(records: PlayerRecord[]): void {
    const text = JSON.stringify(records);
    if (text === this.written) return;
    mkdirSync(this.folder, { recursive: true });
    writeFileSync(`${this.path}.new`, text, { mode: 0o600 });
    renameSync(`${this.path}.new`, this.path);
    this.written = text;
  }
}
