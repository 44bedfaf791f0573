import {
  accessSync,
  constants,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';
import type { Player } from '../accounts/Player';
import type { PlayerRecord, SavedStates } from '../accounts/PlayerRecord';
import { takeLock } from './lock';

/** The folder for players' accounts, unless another is given. */
export const DATA_FOLDER = '.data';
const ACCOUNTS = 'accounts';
const WORLD = 'world.json';
const LOCK = 'lock';
/** Everything that a save writes. The file exists from before the first file is replaced until the last one is. */
const SAVE = 'save.json';

/** The fields that every saved account must have. Any other field that is missing gets a newcomer's value. */
const NEEDED: Partial<Record<keyof PlayerRecord, string>> = {
  id: 'number',
  account: 'string',
  password: 'object',
  nickname: 'string',
  props: 'object',
  states: 'object',
};

const fileOf = ({ id }: PlayerRecord) => `${ACCOUNTS}/${id}.json`;

/** An error that tells the operator what he has to mend. */
class DataFolderError extends Error {
  override readonly name = 'DataFolderError';
}

/** What is kept between runs: a file for each account, and one for the state that belongs to no account. */
export class DataFolder {
  readonly records: PlayerRecord[];
  readonly sharedStates: SavedStates;
  /** The text of each file, so that only changes are written. */
  private readonly written = new Map<string, string>();
  /** What the next save writes. This includes what the last one has failed to write, such as on a full disk. */
  private readonly unwritten = new Map<string, string>();

  /** Locks the folder until `release`, since a second server would overwrite the first one's accounts. */
  constructor(private readonly path: string) {
    mkdirSync(join(path, ACCOUNTS), { recursive: true });
    // If nothing can be written here, the operator must learn so before the first player is lost.
    accessSync(join(path, ACCOUNTS), constants.W_OK);
    if (!takeLock(join(path, LOCK))) {
      const lock = join(path, LOCK);
      throw new DataFolderError(
        `Another server keeps its accounts in ${path}. Stop it first: it is the process whose number ${lock} begins with. If that is no server, delete ${lock}.`,
      );
    }
    try {
      this.finishSave();
      this.records = this.accountFiles().map(name => this.readAccount(name));
      this.records.sort((a, b) => a.id - b.id);
      this.sharedStates = existsSync(join(path, WORLD)) ? this.read(WORLD, checkStates) : {};
    } catch (error) {
      this.release();
      throw error;
    }
  }

  /** Saves these players. After a crash, either all of a save is there or nothing, so nothing is lost or doubled. */
  save(players: readonly Player[], sharedStates: SavedStates): void {
    const texts = this.unwritten;
    for (const { record } of players) texts.set(fileOf(record), JSON.stringify(record));
    texts.set(WORLD, JSON.stringify(sharedStates));
    for (const [name, text] of texts) if (this.written.get(name) === text) texts.delete(name);
    if (texts.size === 0) return;
    this.beginSave(texts);
    for (const [name, text] of texts) this.replace(name, text);
    this.remove(SAVE);
    texts.clear();
  }

  release(): void {
    this.remove(LOCK);
  }

  private beginSave(texts: Map<string, string>): void {
    this.replace(SAVE, `{${[...texts].map(([name, text]) => `${JSON.stringify(name)}:${text}`).join()}}`);
  }

  private finishSave(): void {
    if (!existsSync(join(this.path, SAVE))) return;
    for (const [name, content] of Object.entries(this.read<object>(SAVE))) this.replace(name, JSON.stringify(content));
    this.remove(SAVE);
  }

  private accountFiles(): string[] {
    const names = readdirSync(join(this.path, ACCOUNTS)).filter(name => /^\d+\.json$/.test(name));
    return names.map(name => `${ACCOUNTS}/${name}`);
  }

  private readAccount(name: string): PlayerRecord {
    return this.read<PlayerRecord>(name, record => {
      checkRecord(record);
      // A copied file would be saved over its original.
      if (fileOf(record) !== name) throw new Error(`its "id" is ${record.id}`);
    });
  }

  /** Reads a file. A damaged one stops the start, since somebody's progress would be overwritten. */
  private read<Content>(name: string, check?: (content: Content) => void): Content {
    const path = join(this.path, name);
    const text = readFileSync(path, 'utf8');
    try {
      const content = JSON.parse(text);
      check?.(content);
      this.written.set(name, text);
      return content;
    } catch (cause) {
      const why = (cause as Error).message;
      throw new DataFolderError(`${path} is damaged: ${why}. Repair it, or delete it to go on without it.`, { cause });
    }
  }

  /** Replaces a file in one step, after it is flushed to the disk. No crash and no power cut leaves a broken file. */
  private replace(name: string, text: string): void {
    const path = join(this.path, name);
    writeFileSync(`${path}.new`, text, { mode: 0o600, flush: true });
    renameSync(`${path}.new`, path);
    this.written.set(name, text);
  }

  private remove(name: string): void {
    rmSync(join(this.path, name), { force: true });
    this.written.delete(name);
  }
}

function checkRecord(record: PlayerRecord): void {
  for (const [field, type] of Object.entries(NEEDED)) {
    const value: unknown = record?.[field as keyof PlayerRecord];
    if (typeof value !== type || value === null) throw new Error(`an account lacks "${field}"`);
  }
  checkStates(record.states);
}

function checkStates(states: SavedStates): void {
  if (Object.getPrototypeOf(states) !== Object.prototype) throw new Error('it is no table');
  for (const [name, state] of Object.entries(states))
    for (const field of ['day', 'value']) if (!(field in Object(state))) throw new Error(`"${name}" lacks "${field}"`);
}
