import { GameUtil } from '@game/client/util/GameUtil';
import type { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import type { Point, Skeleton } from '@game/engine';
import { shakeRoom, skeletonsOf, SkillShow } from './SkillShow';

/** A show whose course is fixed. Times are seconds from its start. */
export interface Timeline {
  /** The clips that play one after another; "animation" alone, unless said. */
  clips?: readonly string[];
  /** How often it claims as it begins, for either seat: twice, a frame apart, unless said. */
  claims?: 0 | 1 | 2;
  /** When it claims if it is the own seat's. */
  ownClaims?: readonly number[];
  /** The clips, by their place in `clips`, at whose end it claims. */
  claimsAfter?: readonly number[];
  /** It claims at each event "attack" of its clips and shakes the room at each "skake"; or pays out at every event. */
  events?: 'attacks' | 'payouts';
  coins?: readonly number[];
  /** Where the burst of that number goes; anywhere, unless said. */
  coinAt?: (index: number) => Point | undefined;
  /** Each clip brings two or three bursts. */
  hasCoinWaves?: boolean;
  sounds?: readonly (readonly [Effect, ...seconds: number[]])[];
  /** How far below the middle it stands for the own seat and for the other. */
  drop?: readonly [number, number];
  /** Seconds that it stays after its last clip. */
  lingers?: number;
}

export class TimelineShow extends SkillShow {
  protected _skillId = 0;
  protected timeline: Timeline = {};

  protected async play(): Promise<void> {
    const { clips = ['animation'], claimsAfter = [], drop = [0, 0], hasCoinWaves, lingers } = this.timeline;
    const [skeleton] = skeletonsOf(this.place({ x: 568, y: 320 - drop[this._isMe ? 0 : 1] }));
    this.setCues(skeleton);
    for (const [index, clip] of clips.entries()) {
      if (hasCoinWaves) GameUtil.showBomRandomCoin(this, [2, 3], { startT: 1 });
      await skeleton.perform(clip);
      if (claimsAfter.includes(index)) this.animCall();
    }
    if (lingers) await this.wait(lingers);
  }

  private setCues(skeleton: Skeleton): void {
    const { claims = 2, ownClaims = [], coins = [], coinAt, sounds = [], events } = this.timeline;
    if (claims > 1) this.animCall();
    this.at([...(claims > 0 ? [0] : []), ...(this._isMe ? ownClaims : [])], () => this.animCall());
    this.coins(coins, coinAt);
    for (const [sound, ...times] of sounds) this.at(times, () => MusicManger.playEffectById(sound));
    if (events) skeleton.setEventListener(name => this.onClipEvent(name));
  }

  private onClipEvent(name: string): void {
    const isPayout = this.timeline.events === 'payouts';
    if (isPayout) this.playCoinEff();
    if (isPayout || name === 'attack') this.animCall();
    else if (name === 'skake') shakeRoom();
  }
}

/** The base of a skill's class. */
export const following = (skillId: number, timeline: Timeline): typeof TimelineShow =>
  class extends TimelineShow {
    protected override _skillId = skillId;
    protected override timeline = timeline;
  };
