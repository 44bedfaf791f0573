/*
 * Sends a forging request, plays its reply as fire flying to nodes, and then redraws the page from
 * the stored data. The data that setData keeps is also what the show updates, so the redraw at the
 * end agrees with the reply. While isForging is set, further taps are ignored and new data is
 * stored without being drawn. Subclasses supply the drawing of counts, mask and lit nodes through
 * the abstract methods.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import type { SmallTipOptions } from '@game/client/util/tips/floatingTips';
import { ForgeTimes } from '@game/common/data/bowPlay';
import { props } from '@game/common/props/bowPlay';
import {
  buildProto,
  CmdCode,
  type HouYiFightingForgeRoomInfoResp,
  type HouYiFightingForgingResp,
} from '@game/common/proto';
import { Animation, bind, bindAll, events, Label, MotionStreak, Node } from '@game/engine';
import { HIDE_SURPRISE_GIFT } from '../RoomPlayConfig';
import { ON_GAME_CHANNEL } from './pageRequests';
import { TaskRedpointName, WanPaoSharedData } from './WanPaoData';

/** The nodes go dark this long after the last is lit, so the bow's clip must not be shorter. */
export const BOW_SECONDS = 7.57;
/**
 * Five nodes of 20 make a bow, so a progress of 40 means two lit nodes.
 */
const PROGRESS_PER_NODE = 20;
const SOUNDS = 'fish/game/roomPlay/wanpao/';

/** The forging page of both main views: each forging carries fire to a node, and five lit nodes become a bow. */
export abstract class Forge extends ActivitySubContentBaseComponent<HouYiFightingForgeRoomInfoResp> {
  tipsLabel = bind(Label);
  firePreCostLabel = bind(Label);
  freeFirePropLabel = bind(Label);
  /** Its clip of each index carries fire to the node of that index. */
  fireToNodeAnimation = bind(Animation);
  nodeLightAnimations = bindAll(Node);
  nodeToBowAnimation = bind(Animation);
  surGiftNode = bind(Node);

  /**
   * showForging changes this object in place, so it is no longer exactly what setData was given.
   */
  private data?: HouYiFightingForgeRoomInfoResp;
  /**
   * Set before the request and cleared by refresh, which also lifts the mask.
   */
  private isForging = false;
  /**
   * The count as refresh last drew it. It stays put during a show, which is why showForging can
   * start from it.
   */
  private lightNodesCount = 0;

  protected abstract showCounts(data: HouYiFightingForgeRoomInfoResp): void;
  protected abstract setMask(isShown: boolean): void;
  protected abstract setLit(fireNode: Node, isLit: boolean): void;
  protected abstract bounceBowCount(): void;

  override onLoad(): void {
    events.on(HIDE_SURPRISE_GIFT, this.setSurGift, this);
  }

  setData(data: HouYiFightingForgeRoomInfoResp, _hub?: unknown): void {
    this.data = data;
    // What a running show ends with is this data too.
    if (!this.isForging) this.refresh();
  }

  refresh(): void {
    const { data } = this;
    if (!data) return;
    this.tipsLabel.string = data.tips;
    this.showCounts(data);
    // A begun node counts as lit: a progress of 30 gives 1.5 and so two nodes. The loop in
    // playFireToNode rounds the same way, so the redraw after a show changes nothing.
    this.lightNodesCount = Math.ceil(data.currentProgress / PROGRESS_PER_NODE);
    this.nodeLightAnimations.forEach((fireNode, index) => this.setLit(fireNode, index < this.lightNodesCount));
    this.firePreCostLabel.string = String(data.costCountPerTimes);
    this.freeFirePropLabel.string = `${data.costFreeRate}%`;
    this.isForging = false;
    this.setMask(false);
    this.setSurGift(data.giftRp !== 0);
    RedPointManager.setNodeVisibleByKey(TaskRedpointName, data.dailyTaskRedPoint !== 0);
  }

  setSurGift(isShown: boolean): void {
    this.surGiftNode.active = isShown;
  }

  clickAll(): void {
    void this.forging(ForgeTimes.ALL);
  }

  clickSingle(): void {
    void this.forging(ForgeTimes.ONCE);
  }

  clickMall(): void {
    GameUtil.openMallFor(ConstantVals.PROPDATA_JINGHUOLIBAO);
  }

  /**
   * Only the price of one forging is checked here, for ForgeTimes.ALL too. Without data, or while
   * a show runs, the tap does nothing.
   */
  async forging(times: number): Promise<void> {
    if (!this.data || this.isForging) return;
    if (this.data.fineFireCount < this.data.costCountPerTimes) return this.tellShortage();
    // Must be read before the request, because showForging overwrites the count. With 1 bow before
    // and 5 in the reply, the award is 4 bows.
    const { bowCount: before } = this.data;
    const bowsIn = ({ bowCount }: HouYiFightingForgingResp) =>
      bowCount > before ? [{ id: props.BOW.id, count: bowCount - before }] : [];
    this.isForging = true;
    this.setMask(true);
    const order = request(
      CmdCode.HOU_YI_FIGHTING_FORGING,
      buildProto.HouYiFightingForgingResp,
      buildProto.HouYiFightingForgingReq,
      { times },
      { ...ON_GAME_CHANNEL, awardsOf: bowsIn },
    );
    await playTurn(this, order, {
      show: reply => this.showForging(reply),
      credit: GameUtil.creditAwards,
      refresh: () => this.askAgain(),
    });
    this.refresh();
  }

  /**
   * The caller's options are spread last, so they win over the defaults.
   */
  protected tellShortage(place?: SmallTipOptions): void {
    void ResourceLoadUtil.openTipsSml('精火不足!', { time: 3, isShielding: false, ...place });
  }

  private askAgain(): void {
    this.sendGameMsg(CmdCode.HOU_YI_FIGHTING_FORGE_ROOM_INFO);
  }

  /**
   * A reply with tips still updates the counts and the text, but plays nothing.
   */
  private async showForging({
    bowCount,
    fineFireCount,
    currentProgress,
    tips,
  }: HouYiFightingForgingResp): Promise<void> {
    if (!this.data) return;
    // Has to come before the assign below, after which both counts are equal.
    const hasMadeBow = bowCount > this.data.bowCount;
    WanPaoSharedData.data.bowCount = bowCount;
    Object.assign(this.data, { bowCount, fineFireCount, currentProgress }, tips && { tips });
    if (tips) return;
    // With one node lit and a reply that makes a bow and leaves a progress of 40, nodes 1 to 4
    // light up, the bow is made, and then nodes 0 and 1 light up. Several bows in one reply still
    // play the bow's clip once.
    if (hasMadeBow) {
      await this.playFireToNode(this.lightNodesCount, this.nodeLightAnimations.length);
      await this.playAllAnimation();
    }
    await this.playFireToNode(hasMadeBow ? 0 : this.lightNodesCount, currentProgress / PROGRESS_PER_NODE);
  }

  /**
   * The flights run one after the other. The end may be a fraction, and is capped so that no index
   * goes beyond the nodes.
   */
  private async playFireToNode(first: number, end: number): Promise<void> {
    for (let index = first; index < Math.min(end, this.nodeLightAnimations.length); index++)
      await this.playSingleFireToNode(index);
  }

  private async playSingleFireToNode(index: number): Promise<void> {
    // Not awaited yet: the trails are reset and the sound starts while the fire is already flying.
    const flight = this.fireToNodeAnimation.perform(index);
    for (const streak of this.fireToNodeAnimation.node.getComponentsInChildren(MotionStreak)) streak.reset();
    MusicManger.playEffectAt(`${SOUNDS}fire`);
    await flight;
    // The page may have been closed during the flight.
    if (!this.isValid) return;
    this.setLit(this.nodeLightAnimations[index], true);
    await this.wait(0);
  }

  private async playAllAnimation(): Promise<void> {
    // Scheduled before the clip is awaited, so that the time counts from its start. Going dark any
    // later would put out the nodes that showForging lights after the bow.
    this.scheduleOnce(() => this.nodeLightAnimations.forEach(fireNode => this.setLit(fireNode, false)), BOW_SECONDS);
    MusicManger.playEffectAt(`${SOUNDS}forge`);
    await this.nodeToBowAnimation.perform(0);
    if (!this.isValid) return;
    this.nodeToBowAnimation.reset();
    this.bounceBowCount();
  }
}
