import type { Component } from '@game/engine';

/** Money is in jiao. */
export interface WinRedRecord {
  money: number;
  /** The fired score that the next draw needs, and the fired score so far. */
  needScore: number;
  nowScore: number;
  /** Draws left. */
  times: number;
  activityEnd: boolean;
  /** In milliseconds of the local clock. */
  endTime: number;
  redEnvelopesItems: readonly { money: number }[];
  cannon: number;
}

export interface RejectReason {
  type: string;
  limit: number;
  countDisplayName: string;
  suffixName: string;
}

type Field = keyof WinRedRecord;
type Watcher<Name extends Field> = (value: WinRedRecord[Name]) => unknown;

/** The state of the win-red-packet play, and who watches it. Its views can run only while `data` is filled. */
export class winRed100SharedData {
  static data: WinRedRecord | null = null;
  static rejectReason: RejectReason | null = null;
  private static watchMap: { [Name in Field]?: [owner: Component, callback: Watcher<Name>][] } = {};

  /** The record, for a view that can't do without it. */
  static get filled(): WinRedRecord {
    if (!this.data) throw new Error('The red packets’ record has not been filled');
    return this.data;
  }

  static reset(): void {
    this.data = this.rejectReason = null;
    this.watchMap = {};
  }

  static setMoney(money: number): void {
    this.write('money', money);
  }

  static setNeedScore(score: number): void {
    this.write('needScore', score);
  }

  static setNowScore(score: number): void {
    this.write('nowScore', score);
  }

  static setTimes(times: number): void {
    this.write('times', times);
  }

  static setActivityEnd(): void {
    this.write('activityEnd', true);
  }

  static watch<Name extends Field>(owner: Component, field: Name, callback: Watcher<Name>): void {
    if (owner.isValid) this.watchersOf(field).push([owner, callback]);
  }

  static watchAndRun<Name extends Field>(owner: Component, field: Name, callback: Watcher<Name>): void {
    this.watch(owner, field, callback);
    callback.call(owner, this.filled[field]);
  }

  static refreshWatchList<Name extends Field>(field: Name, value: WinRedRecord[Name]): void {
    const watchers = this.watchersOf(field);
    const living = watchers.filter(([owner]) => owner.isValid);
    watchers.splice(0, Infinity, ...living);
    for (const [owner, callback] of living) callback.call(owner, value);
  }

  private static watchersOf<Name extends Field>(field: Name): [Component, Watcher<Name>][] {
    const lists: { [Key in Name]?: [Component, Watcher<Key>][] } = this.watchMap;
    return (lists[field] ??= []);
  }

  private static write<Name extends Field>(field: Name, value: WinRedRecord[Name]): void {
    if (!this.data) return;
    this.data[field] = value;
    this.refreshWatchList(field, value);
  }
}
