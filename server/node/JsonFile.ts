import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** A list or a table on disk. */
export class JsonFile<Content extends object> {
  private readonly path: string;
  private written: string;

  constructor(
    private readonly folder: string,
    name: string,
    empty: Content,
  ) {
    this.path = join(folder, name);
    this.written = JSON.stringify(empty);
  }

  /** A damaged file stops the start: going on would overwrite everybody's progress. */
  read(): Content {
    const empty: Content = JSON.parse(this.written);
    if (!existsSync(this.path)) return empty;
    this.written = readFileSync(this.path, 'utf8');
    try {
      const content = JSON.parse(this.written);
      if (Object.getPrototypeOf(content) !== Object.getPrototypeOf(empty)) throw new Error('of another shape');
      return content;
    } catch (cause) {
      throw new Error(`${this.path} is damaged. Repair it, or delete it to start afresh.`, { cause });
    }
  }

  /** Replaces the file in one step, so that a crash leaves the old one whole. */
  write(content: Content): void {
    const text = JSON.stringify(content);
    if (text === this.written) return;
    mkdirSync(this.folder, { recursive: true });
    writeFileSync(`${this.path}.new`, text, { mode: 0o600 });
    renameSync(`${this.path}.new`, this.path);
    this.written = text;
  }
}
