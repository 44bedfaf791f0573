/*
 * Runs the fight against the cave's current boss: a button sends an attack, and the reply's
 * records are played one after another. The reply fills a queue that is shared with a timer, which
 * takes the first record when no show is running. A show strikes, displays the damage, drops its
 * record from the queue, opens the awards and puts the next boss in place. Meanwhile `wants`
 * answers false, which guards the boss on screen against a newer page. After the last record the
 * page is asked for again, so that the view ends on the server's state.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { props } from '@game/common/props/roomPlays';
import { buildProto, CmdCode } from '@game/common/proto';
import type {
  YaoKuBoss,
  YaoKuFireRecord,
  YaoKuGetBombResp,
  YaoKuPageResp,
  YaoKuUserFireResp,
} from '@game/common/proto';
import {
  Animation,
  bind,
  type ClickEvent,
  events,
  Label,
  Node,
  Prefab,
  ProgressBar,
  scenes,
  Skeleton,
  Sprite,
} from '@game/engine';
import { HIDE_SURPRISE_GIFT } from '../RoomPlayConfig';
import { hurtBoss, reloadBoss, strike } from './caveBoss';
import { FireType } from './QianPaoConfig';

/** From the button to the request, and from the strike's start to its hit. */
const _delaySendFireTime = { [FireType.one]: 0.3, [FireType.all]: 0.5 };
/**
 * A record's awards thus open 0.9 seconds after the strike begins with one sword (0.5 + 0.4), and
 * 1.7 with all (1.3 + 0.4).
 */
const HIT_AFTER = { [FireType.one]: 0.5, [FireType.all]: 1.3 };
const QUEUE_SECONDS = 0.1;
const _bomNumTips = '诛邪剑数量不足';

/**
 * A least count of 1 and a most of 2 give "1-2"; both ends are shown even when they are equal.
 */
const rangeText = (id: number, least: number, most: number) =>
  `${awardCountText(id, least)}-${awardCountText(id, most)}`;

/** What a view that was closed in mid-show has left untold. */
function tellSpoils(records: readonly YaoKuFireRecord[]): void {
  // The awards of several records are joined into one list, so the call is made once however many
  // bosses were hit. On an ordinary close the list is empty.
  GameUtil.tellAwards(records.flatMap(({ awards }) => awards));
}

/** The cave's bosses, one after another: spends swords on them, and plays what the server says that they did. */
export class QianpaoLevelScript extends WebsocketComponent {
  p_currentLevelLb = bind(Label);
  p_progressBar = bind(ProgressBar);
  p_progressLb = bind(Label);
  /** The swords that are held. */
  p_bomCntLb = bind(Label);
  p_bossNameLb = bind(Label);
  p_bossNode = bind(Node);
  p_attackSkeleton = bind(Skeleton);
  /** Holds the damage numbers, each a `p_reduceHpPre` with "layout/lb" and the crit mark "layout/baoji". */
  p_attackInfoNode = bind(Node);
  p_reduceHpPre = bind(Prefab);
  p_awardPropSprite = bind(Sprite);
  p_awardPropCntLb = bind(Label);
  p_awardScoreCntLb = bind(Label);
  /** The tokens' row, and their count in it. */
  p_huayaoNode = bind(Node);
  p_huayaoling = bind(Label);
  surGiftNode = bind(Node);

  /**
   * The last page received. `refreshBomCnt` keeps its `leftBomb` current, because `fire` checks
   * that number.
   */
  private _data?: YaoKuPageResp;
  /** The records whose awards the player has yet to see, and the kind of the last attack. */
  private readonly _atkList = { fireList: [] as YaoKuFireRecord[], atkType: FireType.one };
  /**
   * Set from the moment the timer takes a record until its awards are closed. It stops a second
   * show, a new attack and the agreement of `wants`.
   */
  private _atkAnimLock = false;

  set SurGiftNode(isShown: boolean) {
    this.surGiftNode.active = isShown;
  }

  override onLoad(): void {
    this.listen(CmdCode.YAO_KU_DUO_BAO_PAGE, buildProto.YaoKuPageResp, this.showPage);
    this.listen(CmdCode.YAO_KU_DUO_BAO_FIRE, buildProto.YaoKuUserFireResp, this.queueRecords);
    this.listen(CmdCode.YAO_KU_DUO_BAO_DROP, buildProto.YaoKuGetBombResp, this.refreshBomData);
    this.node.active = false;
    this.schedule(this.atkAnimTimer, QUEUE_SECONDS);
    // Read when the view is destroyed, not now, since the list is replaced with each reply. A
    // record leaves it just before its awards open, so what remains has not been shown.
    this.whenDestroyed(() => tellSpoils(this._atkList.fireList));
    events.on(HIDE_SURPRISE_GIFT, this.setSurGift, this);
  }

  override wants(cmd: number): boolean {
    // The lock is checked besides the length, because the last record has already left the list
    // while its awards are still open.
    return !this._atkAnimLock && this._atkList.fireList.length === 0 && super.wants(cmd);
  }

  onClickAttackOne({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    void this.fire(FireType.one);
  }

  onClickAttackAll({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    void this.fire(FireType.all);
  }

  onClickAward(_event: ClickEvent, propId: string): void {
    if (scenes.current) void GameUtil.addPropInfoPanel(this, scenes.current, Number(propId));
  }

  setSurGift(isShown: boolean): void {
    this.SurGiftNode = isShown;
  }

  async fire(kind: FireType): Promise<void> {
    // A press during a show is dropped, not kept for later.
    if (this._atkAnimLock) return;
    // Before the first page the count is unknown, so the check is passed over and the request goes
    // out.
    if (this._data && this._data.leftBomb < 1)
      return ResourceLoadUtil.openTipsSml(_bomNumTips, { time: 1, isShielding: false });
    // `playListAnim` reads the kind from here to choose the strike and its timing.
    this._atkList.atkType = kind;
    await this.wait(_delaySendFireTime[kind]);
    const attack = request(
      CmdCode.YAO_KU_DUO_BAO_FIRE,
      buildProto.YaoKuUserFireResp,
      buildProto.YaoKuUserFireReq,
      { fireCount: kind },
      { onGameChannel: true },
    );
    // While the view lives, the `queueRecords` listener brings in the records, and `present` has
    // nothing to do. If the view has gone, `present` tells the awards at once. Without an answer
    // the page is asked for, since the server may have spent the swords all the same.
    await playTurn(this, attack, {
      present: (_, { fireList }) => this.isValid || tellSpoils(fireList),
      refresh: wasAnswered => wasAnswered || this.sendGameMsg(CmdCode.YAO_KU_DUO_BAO_PAGE),
    });
  }

  // ---- The show of an attack

  private queueRecords({ fireList, leftBomb }: YaoKuUserFireResp): void {
    // The list is replaced, not extended: `wants` agrees only when the former one is empty and no
    // show runs. The sword count falls now, before the first strike is seen.
    this._atkList.fireList = fireList;
    this.refreshBomCnt(leftBomb);
  }

  private atkAnimTimer(): void {
    const record = !this._atkAnimLock && this._atkList.fireList.at(0);
    if (!record) return;
    // The lock must be set before the show starts: the record stays first in the queue until its
    // hit, and the next tick would take it again.
    this.lockShowAnim();
    void this.playListAnim(record);
  }

  /** A record with awards holds the queue until their pop-up is closed. */
  private async playListAnim(record: YaoKuFireRecord): Promise<void> {
    const { atkType } = this._atkList;
    this.playAttackAnim(atkType);
    await this.wait(HIT_AFTER[atkType]);
    this.playHurtAnim(record.damage, record.isCrit);
    await this.wait(0.4);
    // Dropped before the awards open, or closing the view now would tell them a second time.
    // Comparing by identity removes just this record, even if another has equal values.
    this._atkList.fireList = this._atkList.fireList.filter(it => it !== record);
    // Not awaited yet, so that the next boss can be put in place behind the open pop-up.
    const awardsSeen = this.respAttackInfo(record);
    await this.wait(record.awards.length > 0 ? 1 : 0.3);

    const nextBossInfo = this._atkList.fireList.at(0)?.boss;
    // A record holds the boss as it is after the hit, so its blood is filled up for the time
    // before. One that leaves 620 of 700 first shows 700/700.
    if (nextBossInfo) this.atkAnimCallRefreshView({ ...nextBossInfo, leftBlood: nextBossInfo.totalBlood });
    else this.sendGameMsg(CmdCode.YAO_KU_DUO_BAO_PAGE);
    await awardsSeen;
    this.unLockShowAnim();
  }

  private playAttackAnim(kind: FireType): void {
    strike(this.p_attackSkeleton, kind);
  }

  private playHurtAnim(damage: number, isCrit: boolean): void {
    // Every hit has its own copy, destroyed when its animation ends, so that numbers don't pile up
    // under the node.
    const number = this.p_attackInfoNode.addChild(this.p_reduceHpPre.instantiate());
    number.get('layout/lb', Label).string = `-${damage}`;
    number.get('layout/baoji').active = isCrit;
    void number
      .component(Animation)
      .perform(0)
      .then(() => number.destroy());
    hurtBoss(this.p_bossNode);
  }

  /** Resolves when the record's awards have been seen. */
  private async respAttackInfo({ boss, awards }: YaoKuFireRecord): Promise<void> {
    if (boss) this.refreshProgress(boss.leftBlood, boss.totalBlood);
    // The lock hangs on this callback: until it is called, the promise stays open and no further
    // record is played.
    await new Promise<void>(overCallBack => GameUtil.onShowAwardLayerByTooolItem(awards, { overCallBack }));
  }

  private lockShowAnim(): void {
    this._atkAnimLock = true;
  }

  private unLockShowAnim(): void {
    this._atkAnimLock = false;
  }

  // ---- What the panel shows

  private showPage(page: YaoKuPageResp): void {
    this._data = page;
    this.refreshViewData(page);
    this.node.active = true;
    this.SurGiftNode = page.giftRp !== 0;
  }

  private refreshViewData(page: YaoKuPageResp): void {
    this.atkAnimCallRefreshView(page);
    this.refreshBomCnt(page.leftBomb);
  }

  private atkAnimCallRefreshView(boss: YaoKuBoss): void {
    void reloadBoss(this, this.p_bossNode, boss.currLevel);
    this.refreshCurrentLevelLb(boss.currLevel);
    this.refreshBossName(boss.bossName);
    this.refreshProgress(boss.leftBlood, boss.totalBlood);
    this.refreshAward(boss);
  }

  private refreshCurrentLevelLb(level: number): void {
    this.p_currentLevelLb.string = String(level);
  }

  private refreshBossName(name: string): void {
    this.p_bossNameLb.string = name;
  }

  private refreshProgress(left: number, total: number): void {
    this.p_progressBar.progress = left / total;
    this.p_progressLb.string = `${left}/${total}`;
  }

  private refreshAward(boss: YaoKuBoss): void {
    void BackpackManager.setSpriteFrameForItemId(this, boss.awardItemId, this.p_awardPropSprite);
    this.p_awardPropCntLb.string = rangeText(boss.awardItemId, boss.awardMinCount, boss.awardMaxCount);
    this.p_awardScoreCntLb.string = rangeText(ConstantVals.PROPDATA_LUCKYSCORE, boss.awardMinScore, boss.awardMaxScore);
    // The most decides, not the least: a range of 0-1 still shows the row, and 0-0 hides it.
    this.p_huayaoNode.active = boss.tokenMaxCount > 0;
    this.p_huayaoling.string = rangeText(props.CAVE_TOKEN.id, boss.tokenMinCount, boss.tokenMaxCount);
  }

  private refreshBomData({ totalBombs }: YaoKuGetBombResp): void {
    // A count that comes before the first page is ignored, as the page brings its own.
    if (this._data) this.refreshBomCnt(totalBombs);
  }

  private refreshBomCnt(count: number): void {
    if (this._data) this._data.leftBomb = count;
    this.p_bomCntLb.string = String(count);
  }
}
