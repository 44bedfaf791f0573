/*
 * Runs the treasure-hunt map: the signs on the islands, the details of a chosen area and the
 * requests to begin, hurry or claim a hunt. The seconds left in the last reply decide the state of
 * an area: above zero a hunt runs, at zero its reward waits, and NO_HUNT means there is none. One
 * countdown drives the clocks, and secondsLeft works out the present value from the reply and its
 * age. The chosen area is kept in shownArea, which the details, their button and the clock share.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { countDown } from '@game/client/util/Components/time/countDown';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { clockText } from '@game/client/util/math/time';
import { ask } from '@game/client/util/shorthands';
import { HuntOption, NO_HUNT } from '@game/common/data/seaGodRoad';
import { buildProto, CmdCode, type HaiShenSeaArea, type HaiShenTanBaoPageResp } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, events, Label, log, Node, Sprite, SpriteFrame } from '@game/engine';
import { EventPage } from '../../Activity/kit/EventPage';
import { SeaGodNotifyEvent, SeaGodRoadMsgMap, SeaGodSubContentIndex } from '../SeaGodRoadConstanVals';
import { showRule } from '../SeaGodRoadRule';

/**
 * These are the children of an island's Preview. A refresh goes through the full list, so signs of
 * the earlier state go dark.
 */
const SIGNS = ['Seeking', 'TimeLbl', 'Finished', 'QuickBtn', 'GetBtn'] as const;
const SIGNS_OF_RUNNING: readonly string[] = ['Seeking', 'TimeLbl', 'QuickBtn'];
const SIGNS_OF_FINISHED: readonly string[] = ['Finished', 'GetBtn'];

/** A map of four sea areas, each of which can be searched for treasure. Areas count from 0 here and from 1 on the server. */
export class seaGodRoadTreasureHunting extends EventPage<HaiShenTanBaoPageResp> {
  p_isLandAry = bindAll(Node);
  p_compassCountLb = bind(Label);
  /** The details of one area, over the map. */
  p_treasureNode = bind(Node);
  p_treasureTitleSp = bind(Sprite);
  /** By area. */
  p_treasureSpriteFrameAry = bindAll(SpriteFrame);
  p_treasureNameLb = bind(Label);
  p_treasureInfoLb = bind(Label);
  p_treasureNodeAwardAry = bindAll(AwardIconComponent);
  p_treasureBtnIcon = bind(Sprite);
  p_treasureHuntingSpriteFrame = bind(SpriteFrame);
  p_treasureHuntingLbNode = bind(Node);
  p_treasureQuickLbNode = bind(Node);
  p_treasureConsumeCompassLb = bind(Label);
  p_treasureTimeLb = bind(Label);
  override subIndex = SeaGodSubContentIndex.TreasureHunting;

  protected page = SeaGodRoadMsgMap[SeaGodSubContentIndex.TreasureHunting];

  /**
   * The three operations share one message and differ only in this number.
   */
  private readonly _optList = { tanbao: HuntOption.BEGIN, jiasu: HuntOption.HURRY, lingjiang: HuntOption.CLAIM };
  /** The seconds left of an area without a hunt, and of one whose reward waits. */
  private readonly _timeState = { noTreasure: NO_HUNT, finished: 0 };
  /** The area in `p_treasureNode`. */
  private shownArea = 0;

  onClickIsLand({ target }: ClickEvent, area: string): void {
    GameUtil.unMadClick(target);
    this.showTreasureNode(Number(area));
  }

  onClickQuick({ target }: ClickEvent, area: string): void {
    GameUtil.unMadClick(target);
    this.showTreasureNode(Number(area));
  }

  onClickGetAward({ target }: ClickEvent, area: string): void {
    GameUtil.unMadClick(target);
    // A claim goes out straight from the map, as the details never open for an area whose reward
    // waits.
    this.sendOptMsg(Number(area), this._optList.lingjiang);
  }

  onClickTreasureHuntingOrQuick({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    const area = this.data?.mapList[this.shownArea];
    if (!this.data || !area) return;
    // The state is worked out at the tap and not when the details were drawn. An area without a
    // hunt pays costProps from the compasses, and otherwise speedUpCostProps is paid from the
    // speed-up items.
    const isHunt = this.secondsLeft(this.shownArea) === this._timeState.noTreasure;
    const [cost, held] = isHunt
      ? [area.costProps, this.data.explorePropCount]
      : [area.speedUpCostProps, this.data.speedUpPropCount];
    // Holding exactly the cost is enough: 3 held for a cost of 3 goes out, 2 held brings the tip
    // and no request.
    if (held < cost) void ResourceLoadUtil.openTipsSml('数量不足!', { time: 1 });
    else this.sendOptMsg(this.shownArea, isHunt ? this._optList.tanbao : this._optList.jiasu);
  }

  onClickHideTreasureNode(): void {
    this.p_treasureNode.active = false;
  }

  onClickGetCompass({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    // The hub listens for this event, so the page can send the player to the Task tab without
    // knowing the hub.
    events.emit(SeaGodNotifyEvent.SwitchToTag, SeaGodSubContentIndex.Task);
  }

  onClickRule({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    showRule(this.data?.playRule);
  }

  protected initView({ explorePropCount, mapList }: HaiShenTanBaoPageResp): void {
    this.p_compassCountLb.string = String(explorePropCount);
    // One countdown serves the whole map, so it must last as long as the longest hunt. With 40 and
    // 90 seconds left it runs for 90, and the shorter hunt finishes on the way.
    const longest = Math.max(...mapList.map(({ leftSeconds }) => leftSeconds));
    mapList.forEach(({ leftSeconds }, area) => this.refreshIsLandInfo(area, leftSeconds));
    // The details may lie open, and their button does what the area allows now.
    if (this.p_treasureNode.active) this.showTreasureNode(this.shownArea);
    countDown(this, { from: longest, show: () => this.isLandSchedule(), onEnd: () => this.isLandSchedule() });
    ask(CmdCode.HAI_SHEN_MAIN_PAGE);
  }

  /** As it is now. */
  private secondsLeft(area: number): number {
    // The reply's number is never changed, and its age is taken off at each reading. Told 90 at
    // age 30 gives 60, and at age 100 it gives 0, not -10. A told value of zero or NO_HUNT is a
    // state and not a time, so it passes through as it is.
    const told = this.data?.mapList[area].leftSeconds ?? this._timeState.noTreasure;
    return told > 0 ? Math.max(this._timeState.finished, told - this.age) : told;
  }

  private refreshIsLandInfo(area: number, secondsLeft: number): void {
    // An island without a Preview is logged and skipped, so the rest of the map is still drawn.
    const preview = this.p_isLandAry[area]?.child('Preview');
    if (!preview) {
      log.error('seaGodRoad PreviewNode Error');
      return;
    }
    const signs =
      secondsLeft > 0 ? SIGNS_OF_RUNNING : secondsLeft === this._timeState.finished ? SIGNS_OF_FINISHED : [];
    // An area without a hunt has no signs, so its whole preview is hidden.
    preview.active = signs.length > 0;
    for (const sign of SIGNS) preview.get(sign).active = signs.includes(sign);
    if (secondsLeft > 0) preview.get('TimeLbl', Label).string = clockText(secondsLeft);
  }

  /** A count that has run out stands at zero for a second before the area shows its reward. */
  private isLandSchedule(): void {
    this.p_isLandAry.forEach((island, area) => {
      const label = island.get('Preview/TimeLbl', Label);
      // An active label marks a running hunt, so areas that are idle or finished are passed over.
      if (!label.node.active) return;
      const left = this.secondsLeft(area);
      // The comparison is strict. Told 90, the label reads zero at age 90, and at age 91 the area
      // changes to its finished signs. The reply is there, as this runs only from the countdown
      // that initView starts.
      if (this.data!.mapList[area].leftSeconds < this.age) this.refreshIsLandInfo(area, left);
      label.string = clockText(left);
      if (area === this.shownArea) this.setTreasureTimeLb(left);
    });
  }

  private setTreasureTimeLb(secondsLeft: number): void {
    // The label is active only when the details were last drawn for a running hunt.
    if (!this.p_treasureTimeLb.node.active) return;
    this.p_treasureTimeLb.string = `探宝中${clockText(secondsLeft)}`;
    // At zero there is nothing left to hurry, so the details close.
    if (secondsLeft < 1) this.onClickHideTreasureNode();
  }

  /** There is nothing to decide in an area whose reward waits. */
  private showTreasureNode(area: number): void {
    const info = this.data?.mapList[area];
    if (!info) return;
    // The area is noted even if the details then stay hidden, so shownArea is the last area asked
    // for and not a sign that they are open.
    this.shownArea = area;
    this.p_treasureNode.active = this.secondsLeft(area) !== this._timeState.finished;
    if (this.p_treasureNode.active) this.refreshTreasureInfo(info, area);
  }

  private refreshTreasureInfo(info: HaiShenSeaArea, area: number): void {
    // An area without a picture gets null, so the title of the area before doesn't stay.
    this.p_treasureTitleSp.spriteFrame = this.p_treasureSpriteFrameAry[area] ?? null;
    this.p_treasureNameLb.string = info.mapName;
    this.p_treasureInfoLb.string = info.mapDesc;
    this.refreshAction(info, this.secondsLeft(area) === this._timeState.noTreasure);
    // Sure rewards come first, then those with a highest amount. One award and two propAwards fill
    // slots 0, 1 and 2 in that order, and slots beyond them receive undefined.
    const rewards = [
      ...info.awards.map(award => ({ ...award, prefix: '必得x' })),
      ...info.propAwards.map(award => ({ ...award, prefix: '最高x' })),
    ];
    this.p_treasureNodeAwardAry.forEach((slot, index) =>
      slot.setIconCustomCountPrefix(rewards[index]?.id, rewards[index]?.count, { prefix: rewards[index]?.prefix }),
    );
  }

  private refreshAction({ costProps, speedUpCostProps }: HaiShenSeaArea, isHunt: boolean): void {
    // Beginning a hunt has a fixed picture, while hurrying shows the item whose id the reply
    // gives.
    if (isHunt) this.p_treasureBtnIcon.spriteFrame = this.p_treasureHuntingSpriteFrame;
    else void BackpackManager.setSpriteFrameForItemId(this, this.data?.speedUpPropId ?? 0, this.p_treasureBtnIcon);
    this.p_treasureHuntingLbNode.active = isHunt;
    this.p_treasureQuickLbNode.active = this.p_treasureTimeLb.node.active = !isHunt;
    // The text stands without a clock until the next pass of isLandSchedule adds it.
    this.p_treasureTimeLb.string = '探宝中';
    this.p_treasureConsumeCompassLb.string = `x${isHunt ? costProps : speedUpCostProps}`;
  }

  private sendOptMsg(area: number, optType: number): void {
    const operation = request(
      CmdCode.HAI_SHEN_TAN_BAO_OPT,
      buildProto.HaiShenTanBaoOptResp,
      buildProto.HaiShenTanBaoOptReq,
      { mapId: area + 1, optType },
    );
    void this.play(operation, {
      show: () => {
        // The player may have opened another area before a speed-up is answered, and those details
        // stay open. Beginning and claiming close them in either case.
        if (optType !== this._optList.jiasu || area === this.shownArea) this.onClickHideTreasureNode();
      },
      present: (awards, { totalScore }) => {
        // Beginning and hurrying bring no award layer, so the score is taken over only after a
        // claim.
        if (optType !== this._optList.lingjiang) return;
        GameUtil.onShowAwardLayerByTooolItem(awards);
        BackpackManager.refreshHallAllScore(totalScore);
      },
    });
  }
}
