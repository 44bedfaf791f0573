/*
 * Dresses the boss on load by childFishType, which must be set by then. The lion and Poseidon get
 * a war sound, the others a talk bubble. The pirate ship also gets a blood bar and markers,
 * Poseidon a sight and a fire ban that lasts until the sight is shown or the boss is destroyed.
 * These parts load while messages and events already arrive, so the latest blood, weak state, aim
 * group and visibility are kept in fields and looked at again once the part is there.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { WORLD_BOSS_SKILL, WORLD_BOSS_STATUS } from '@game/client/util/constants/enums';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode } from '@game/common/proto';
import { clamp, events, Label, type Node, type Point, ProgressBar, Skeleton } from '@game/engine';
import { Fish } from '../../fish/Fish';
import { layers } from '../../layers';
import { banOwnFire } from '../banOwnFire';
import type { WorldBossCircleScript } from './WorldBossCircleScript';

const { PIRATES, OCTOPUS, PIRATESSHIP, GOLDFROG, LION, POSEIDON } = FISHNAMETYPE;

const TALK_PLACES: Readonly<Record<number, Point | undefined>> = {
  [PIRATES]: { x: 0, y: 180 },
  [OCTOPUS]: { x: 0, y: 170 },
  [PIRATESSHIP]: { x: -285, y: 115 },
  [GOLDFROG]: { x: 0, y: 150 },
};
/** Where the middle of a speech is clear of the buttons and panels at the sea's edges. */
const TALK_AREA = { left: 310, right: 745, top: 450 };
/**
 * Used for the first and second talk; the configured messages bring durations of their own.
 */
const TALK_SECONDS = 5;
const BLOOD_BAR_PLACE = { x: -65, y: 185 };
const MARKER = 'fish/skill/circle';
const MARKER_SHIFT = 20;
const AIM_GROUPS = 5;
const STATUS_OF_SKILL: Readonly<Record<number, WORLD_BOSS_STATUS | undefined>> = {
  [WORLD_BOSS_SKILL.LeiYunZhiLi]: WORLD_BOSS_STATUS.SKILL1,
  [WORLD_BOSS_SKILL.BingXueFengBao]: WORLD_BOSS_STATUS.SKILL2,
};

/** Dresses a boss by its kind: talk, a blood bar, weak points or the world boss's sight. It neither moves nor kills it. */
export class FishBoss extends WebsocketComponent {
  childFishType = -1;
  childFishId = -1;

  private _boxNode: Node | null = null;
  private bloodBar: Node | null = null;
  private _bigBossHp = 1;
  /** The latest blood that the server told of, kept for a bar that is still loading. */
  private blood: number | null = null;
  private _bossWeakStatus = false;
  private aimCircle: WorldBossCircleScript | null = null;
  private _curindex = -1;
  private isAimShown = false;

  private get fish(): Fish {
    return this.node.component(Fish);
  }

  override onLoad(): void {
    this.listen(CmdCode.GAME_SERVER_PUSH_SHIP_BLOOD, buildProto.GameServerFishBlood, ({ blood }) =>
      this.setBigBossHp(blood),
    );
    events.on(ConstantVals.GAME_BOSS_WEAK_NOTIFY, this.notifyBossWeak, this);
    const kind = this.childFishType;
    if (kind === LION || kind === POSEIDON) MusicManger.playEffectById(Effect.BOSSWARSTART);
    else void this.createTip();
    if (kind === POSEIDON) this.createWorldBoss();
    if (this.isBigBoss()) this.createBigBoss();
  }

  override onDestroy(): void {
    // If the boss goes before its sight was shown, the ban would otherwise stay on the player's
    // cannon.
    if (this.childFishType === POSEIDON) banOwnFire('worldBoss', false);
  }

  override update(): void {
    const { node, _boxNode: box } = this;
    const place = TALK_PLACES[this.childFishType];
    if (!box || !place) return;
    // The limits are in world space, so the place is taken there and back. One that lands at (900,
    // 600) is held at (745, 450). There is no lower limit for y.
    const { x, y } = node.toWorld(place);
    box.position = node.fromWorld({ x: clamp(x, TALK_AREA.left, TALK_AREA.right), y: Math.min(y, TALK_AREA.top) });
  }

  isBigBoss(): boolean {
    return this.childFishType === PIRATESSHIP;
  }

  /** Shows the boss go up in flames. */
  showCatch(): void {
    for (const gear of [this._boxNode, this.bloodBar, ...this.node.children.filter(({ name }) => name === 'circle')])
      gear?.destroy();
    // Talks that are still to come would write to the bubble that has just been destroyed.
    this.unscheduleAll();
    void this.spawn('fish/skill/bossExplosion');
  }

  // Blood and weak points

  setBigBossHp(blood: number): void {
    this.blood = blood;
    // Until the bar has loaded, the value just waits in the field; createHp passes it in again.
    if (!this.bloodBar?.isValid) return;
    // With 450 of 1800 left this is 25, the bar stands at 0.25 and the label reads 25%. At 0 the
    // bar is hidden and the label reads 0%.
    const percent = (100 * blood) / this._bigBossHp;
    const bar = this.bloodBar.get('progress', ProgressBar);
    bar.progress = percent / 100;
    bar.node.active = blood !== 0;
    this.bloodBar.get('hp', Label).string = `${Math.round(percent)}%`;
  }

  /** Without an index, on every circle but the one that a lock aims at. */
  async createCircle(index?: number): Promise<void> {
    // A box of five circles leaves indexes 0 to 3; with a higher index nothing is placed.
    const circles = this.fish.fishBox?.circles.slice(0, -1) ?? [];
    if (index === undefined) {
      for (const { x, y } of circles) void this.spawn(MARKER, { at: { x: x + MARKER_SHIFT, y } });
    } else if (circles[index]) {
      await this.spawn(MARKER, { name: 'CIRCLE', sameName: 'replace', at: circles[index] });
      // The weakness may have ended while the marker was loading, when clearCircle had nothing to
      // destroy yet.
      if (!this._bossWeakStatus) this.clearCircle();
    }
  }

  clearCircle(): void {
    this.node.child('CIRCLE')?.destroy();
  }

  notifyBossWeak({ pos, status }: { pos: number; status: boolean }): void {
    // A repeated status is dropped whatever its `pos`, so the clip does not start over.
    if (status === this._bossWeakStatus || this.fish.isDie) return;
    this._bossWeakStatus = status;
    this.getComponent(Skeleton)?.setAnimation(0, `fish${this.childFishType}${status ? 'weak' : 'run'}`, true);
    // Null and not 0 when the weakness ends, since 0 is the index of a real circle.
    this.fish.weakCircleId = status ? pos : null;
    if (status) void this.createCircle(pos);
    else this.clearCircle();
  }

  private createBigBoss(): void {
    void this.createHp();
    void this.createCircle();
  }

  private async createHp(): Promise<void> {
    // A total that is missing or 0 becomes 1, so that setBigBossHp does not divide by zero.
    this._bigBossHp = GameUtil.getBossInfo(this.childFishType)?.totalBlood || 1;
    this.bloodBar = await this.spawn('fish/skill/bigBossHp', { at: BLOOD_BAR_PLACE });
    if (this.blood !== null) this.setBigBossHp(this.blood);
  }

  // Talk

  showTalkSchedule(delay: number, duration: number, text: string): void {
    // A delay of 10 and a duration of 4 show the text from second 10 to second 14 after the call.
    this.scheduleOnce(() => {
      if (!this._boxNode) return;
      this._boxNode.get('labelNode', Label).string = text;
      this._boxNode.active = true;
      this.closeTalkSchedule(duration);
    }, delay);
  }

  closeTalkSchedule(duration: number): void {
    this.scheduleOnce(() => this._boxNode && (this._boxNode.active = false), duration);
  }

  private async createTip(): Promise<void> {
    const kind = this.childFishType;
    // Hidden from the start, or an empty bubble would show until the first talk.
    this._boxNode = await this.spawn('fish/skill/boxNode', { setup: box => (box.active = false) });
    const config = GameUtil.globalDataInfo.bossTalkConfig;
    if (!this._boxNode || !config) return;
    const talks = config.fishTalkMessage.filter(({ fishId }) => fishId === kind).flatMap(talk => talk.messageInfos);
    for (const { time, messageDelay, message } of talks) this.showTalkSchedule(time, messageDelay, message);
    const info = GameUtil.getBossInfo(kind);
    if (info?.firstTalk) this.showTalkSchedule(info.firstTalkTime ?? 0, TALK_SECONDS, info.firstTalk);
    if (info?.secondTalk) this.showTalkSchedule(info.secondTalkTime ?? 0, TALK_SECONDS, info.secondTalk);
  }

  // The world boss

  /** -1 stands for the group that was known at the room's entry. */
  changeWorldBossCirclePos(group: number): void {
    const index = group === -1 ? GameUtil.globalDataInfo.enterRoomIndex : group;
    // An index outside 0 to 4 changes nothing, and the group before it stays.
    if (index < 0 || index >= AIM_GROUPS) return;
    // Kept before the check for the sight, so that a group that comes while the sight is loading
    // is not lost.
    this._curindex = index;
    if (!this.aimCircle) return;
    this.fish.worldBossCrsPos = this.fish.getWorldBossCirclesPos([index]);
    const [spot] = this.fish.worldBossCrsPos;
    this.aimCircle.changeCirclePos(spot);
    // Locked bullets fly to the focus, and would never touch the one spot that counts.
    this.fish.getFishFocuseNode()?.setPosition(spot.x, spot.y);
  }

  visibleWorldBossCircle(opacity: number): void {
    this.isAimShown = opacity === 255;
    // Fire is free again even if the sight is still loading; createWorldBossCircle then shows it
    // later.
    if (this.isAimShown) banOwnFire('worldBoss', false);
    if (!this.aimCircle) return;
    if (this.isAimShown) this.aimCircle.node.opacity = 255;
    this.aimCircle.changeCircle(opacity);
  }

  private createWorldBoss(): void {
    banOwnFire('worldBoss', true);
    events.on(ConstantVals.WORLD_BOSS_CIRCLE_CHANGE, this.changeWorldBossCirclePos, this);
    events.on(ConstantVals.WORLD_BOSS_CIRCLE_VISIBLE, this.visibleWorldBossCircle, this);
    this.listen(CmdCode.LABOUR_UNION_WBOSS_AIM_GROUP, buildProto.WBossAimGroupResp, ({ aimGroup }) =>
      this.changeWorldBossCirclePos(aimGroup),
    );
    this.listen(CmdCode.LABOUR_UNION_WBOSS_SKILL_ANIM, buildProto.WBossBossSkillResp, ({ bossSkillType }) => {
      const status = STATUS_OF_SKILL[bossSkillType];
      // A skill without an entry in the table has no status to announce.
      if (status) events.emit(ConstantVals.WORLD_BOSS_CHANGE_STATUS, status);
    });
    this.createWorldBossPar();
    void this.createWorldBossCircle();
  }

  /** The foreground outlasts the boss, so the layer holds its pictures. */
  private createWorldBossPar(): void {
    const layer = layers.fish();
    void layer?.spawn('fish/game/world_boss/worldboss', { parent: layer.node.parent, sameName: 'keep', zIndex: 99 });
  }

  private async createWorldBossCircle(): Promise<void> {
    this.aimCircle = await this.spawnScript<WorldBossCircleScript>(
      'fish/game/world_boss/miaozhun/miaozhun',
      'WorldBossCircleScript',
      { zIndex: 100, setup: ({ node }) => (node.opacity = 0) },
    );
    // If no group has come yet, this passes -1 and so falls back to the index from the room's
    // entry; otherwise it places the kept group.
    this.changeWorldBossCirclePos(this._curindex);
    if (this.aimCircle && this.isAimShown) this.visibleWorldBossCircle(255);
  }
}
