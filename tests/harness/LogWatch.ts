import { format } from 'node:util';
import { log } from '@game/engine';

type Level = keyof typeof log;

/** The client has asked for something that the server doesn't know. */
const UNANSWERED = /^No feature answers/;

/** Takes what client and server log during one test. `GAME_LOG=1` prints it as well. */
export class LogWatch {
  readonly warnings: string[] = [];
  private readonly errors: string[] = [];
  private readonly entries: unknown[][] = [];
  private tolerated?: RegExp;

  constructor() {
    for (const level of ['info', 'warn', 'error'] as const) log[level] = (...parts) => this.take(level, parts);
  }

  /** What was logged, at every level. */
  get lines(): string[] {
    return this.entries.map(parts => format(...parts));
  }

  /** Accounts for the errors so far that match. There must be one. */
  expectError(pattern: RegExp): void {
    const others = this.errors.filter(error => !pattern.test(error));
    if (others.length === this.errors.length) throw new Error(`No error like ${pattern} was logged`);
    this.errors.splice(0, Infinity, ...others);
  }

  /** From now on, errors that match count for nothing. */
  tolerate(pattern: RegExp): void {
    this.tolerated = pattern;
  }

  /** Throws if an error was logged that nobody expected. */
  check(): void {
    if (this.errors.length > 0) throw new Error(`Logged as errors:\n${[...new Set(this.errors.splice(0))].join('\n')}`);
  }

  private take(level: Level, parts: unknown[]): void {
    this.entries.push(parts);
    if (process.env.GAME_LOG) console[level](...parts);
    if (level === 'info') return;
    const text = format(...parts);
    if (level === 'warn') this.warnings.push(text);
    const isFault = level === 'error' || UNANSWERED.test(text);
    if (isFault && !this.tolerated?.test(text)) this.errors.push(text);
  }
}
