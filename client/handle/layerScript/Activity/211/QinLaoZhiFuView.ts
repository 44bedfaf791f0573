/*
 * Runs the planting field: it draws the page the server sends and turns the plots' events into
 * requests. Sowing, reaping, speeding up and pulling out all go through work, which plays one
 * turn, tells a refusal and decides whether to ask for the page again. Each page reply passes
 * through mainInfoResp, which renews the plots, the stock, the labels and the rank beside them. It
 * also starts the clock by which update refreshes the plots each second. Small panels are placed
 * under node_content and answer by global events, too.
 */
import { placeInstance } from '@game/client/res/spawn';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { MySdk } from '@game/client/sdk/MySdk';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn, whileInSight } from '@game/client/util/Components/turn/playTurn';
import { type Request, request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { closeViews, open, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { ALL } from '@game/common/data/activity211';
import { md5Upper } from '@game/common/md5';
import {
  buildProto,
  CmdCode,
  type MainPageInfoResp,
  type ReapedPlot,
  type ReapResp,
  type PlantSeedResp,
  type PollOutResp,
  type SpeedUpResp,
} from '@game/common/proto';
import { bind, bindAll, type Component, events, Label, Node, Prefab, SpriteFrame } from '@game/engine';
import { shareSignedLink } from '../shareSignedLink';
import { checkCurType, checkGetNumber, placeText, PLANTING, type SeedNum, STOCK_KEYS } from './planting';
import { QinLaoZhiFuGetRewardView } from './QinLaoZhiFuGetRewardView';
import { QinLaoZhiFuLandScript } from './QinLaoZhiFuLandScript';
import { QinLaoZhiFuPlantScript } from './QinLaoZhiFuPlantScript';
import { QinLaoZhiFuRankItemScript } from './QinLaoZhiFuRankItemScript';
import type { RankOpening } from './QinLaoZhiFuRankView';
import { QinLaoZhiFuRemoveScript } from './QinLaoZhiFuRemoveScript';
import { nowInSeconds } from '@game/client/util/math/time';

/**
 * The highest count that is shown as a number: 5,000,000 still is, while 5,000,001 reads '不限',
 * unlimited.
 */
const MOST_COUNTED_REAPS = 5_000_000;
/**
 * The panel is found again by this name, both to renew its stock and to close it.
 */
const PLANT_PANEL = 'PLANT';

/**
 * A refusal carries its text under one of two names, depending on the reply, and work looks for
 * whichever is there.
 */
type Verdict = { success: number } & ({ failReason: string } | { reason: string });

/** The labour-day field. Its plots say by global events what the player wants, and it asks the server. */
export class QinLaoZhiFuView extends WebsocketComponent {
  land_list = bindAll(QinLaoZhiFuLandScript);
  lb_one_num = bind(Label);
  lb_two_num = bind(Label);
  lb_three_num = bind(Label);
  lb_four_num = bind(Label);
  lb_time = bind(Label);
  lb_left_desc = bind(Label);
  lb_right_desc = bind(Label);
  lb_speed_times = bind(Label);
  lb_get_times = bind(Label);
  node_content = bind(Node);
  pre_plant = bind(Prefab);
  pre_remove = bind(Prefab);
  pre_get_reward_view = bind(Prefab);
  node_rank_list = bindAll(QinLaoZhiFuRankItemScript);
  spr_rank_list = bindAll(SpriteFrame);
  lb_rank_no = bind(Label);
  lb_name = bind(Label);
  lb_score = bind(Label);
  shareBtn = bind(Node);

  /** The second of the last tick; 0 while the plots rest. */
  private lastTime = 0;
  /**
   * The last page received. Until the first has come, the buttons for the rank, the rules and
   * reaping everything do nothing.
   */
  private mainData?: MainPageInfoResp;
  /**
   * One object for the life of the view, changed in place. A kind that a page leaves out keeps its
   * last count.
   */
  private readonly seedNum: SeedNum = { oneNum: 0, twoNum: 0, threeNum: 0, fourNum: 0 };

  override onLoad(): void {
    this.listen(CmdCode.LABOUR_DAY_PAGE_INFO, buildProto.MainPageInfoResp, this.mainInfoResp);
    // After the event's end, a plot that has ripened would bring a new refusal every second.
    this.listen(CmdCode.SERVER_ERROR, buildProto.ErrorMsg, ({ cmd }) => {
      // Zero stops the ticks in update until the next page starts them again in setLandData.
      if (cmd === CmdCode.LABOUR_DAY_PAGE_INFO) this.lastTime = 0;
    });
    events.on(ConstantVals.QINLAOZHIFU_CHECK_CHILD, this.checkLandChild, this);
    events.on(ConstantVals.QINLAOZHIFU_PLANT, this.showPlantNode, this);
    events.on(ConstantVals.QINLAOZHIFU_REQ_QUERY, this.reqQueryData, this);
    events.on(ConstantVals.QINLAOZHIFU_REQ_PLANT, this.reqPlant, this);
    events.on(ConstantVals.QINLAOZHIFU_REQ_REWARD, this.reqGetReward, this);
    events.on(ConstantVals.QINLAOZHIFU_REQ_REMOVE, this.reqRemoveSeed, this);
    events.on(ConstantVals.QINLAOZHIFU_REQ_ADDSPEED, this.reqAddSpeed, this);
    events.on(ConstantVals.QINLAOZHIFU_REMOVE_TIPS, this.showRemoveTips, this);
  }

  override start(): void {
    GameUtil.globalDataInfo.bActivityLayerShow = true;
    this.reqQueryData();
    this.shareBtn.active = MySdk.ins.canShare();
    this.shareBtn.scale = 0.8;
  }

  override update(): void {
    if (this.lastTime === 0) return;
    // Frames within the same second give 0 and change nothing. After a gap of 1 the plots are
    // refreshed; after a longer one, say 5, lastTime just catches up and the plots wait for the
    // next second.
    const passed = nowInSeconds() - this.lastTime;
    this.lastTime += passed;
    if (passed === 1) for (const land of this.land_list) land.refreshLandInfo();
  }

  override onDestroy(): void {
    GameUtil.globalDataInfo.bActivityLayerShow = false;
  }

  onClickNode(): void {
    this.checkLandChild();
  }

  onClickBtnOneKeySeeding(): void {
    void this.reqPlant(ALL, ALL);
  }

  onClickBtnOneKeyReward(): void {
    // Checked here first, so that a tap with nothing to reap sends no request.
    if (this.mainData && this.checkGetAllNumber(this.mainData)) void this.reqGetReward(ALL);
  }

  onClickBtnClose(): void {
    closeViews(ViewConstantVals.QINLAOZHIFUVIEW);
  }

  onClickBtnHelp(): void {
    this.openRank('rule');
  }

  onClickBtnRule(): void {
    this.openRank('rank');
  }

  onClickBtnMoreSeeds(): void {
    GameUtil.openMall();
  }

  onClickBtnMoreTimes(): void {
    GameUtil.openTopUp();
  }

  onClickBtnShare(): void {
    shareSignedLink({ configKey: 'labour_day_share', picture: 'imgmatch.png', shareType: 2, digest: md5Upper });
  }

  private openRank(vType: RankOpening['vType']): void {
    if (this.mainData) open(ViewConstantVals.QINLAOZHIFURANKVIEW, { vType, myRankInfo: this.mainData.myRankInfo });
  }

  private checkGetAllNumber({ leftReapTimes }: MainPageInfoResp): boolean {
    // Missing reap times are told by checkGetNumber itself, so returning here keeps the player
    // from getting a second tip about the land.
    if (!checkGetNumber(leftReapTimes)) return false;
    const isAnyRipe = this.land_list.some(land => land.isRipe);
    if (!isAnyRipe) tell('您当前没有可收获的土地!');
    return isAnyRipe;
  }

  private reqQueryData(): void {
    this.sendLoginMsg(CmdCode.LABOUR_DAY_PAGE_INFO);
  }

  private mainInfoResp(page: MainPageInfoResp): void {
    this.mainData = page;
    this.setLandData(page);
    this.refreshUI(page);
    this.refreshRightRank(page);
  }

  private setLandData(page: MainPageInfoResp): void {
    this.lastTime = nowInSeconds();
    // A seed's position in the list is its plot's index. The slice drops seeds for which no land
    // is bound.
    page.seedList.slice(0, this.land_list.length).forEach((seed, index) => {
      const land = this.land_list[index];
      land.curIndex = index;
      land.setData(page);
      land.setLandData(seed);
    });
  }

  private refreshUI(page: MainPageInfoResp): void {
    const labels = [this.lb_one_num, this.lb_two_num, this.lb_three_num, this.lb_four_num];
    for (const { seedType, seedCount } of page.seedDetailList) {
      // Code 6 is the fourth in SEED_CODES, so checkCurType gives 4 and the index is 3, which is
      // fourNum. Code 5 is not listed and comes back as 5; index 4 has no label, so the entry is
      // skipped.
      const index = checkCurType(seedType) - 1;
      if (!labels[index]) continue;
      this.seedNum[STOCK_KEYS[index]] = seedCount;
      labels[index].string = `${seedCount}`;
    }
    // The panel copies the counts into its labels when it opens, so one that is open now has to be
    // told of the change.
    this.node_content.child(PLANT_PANEL)?.component(QinLaoZhiFuPlantScript).showStock(this.seedNum);
    this.lb_time.string = page.actTimeDesc;
    this.lb_left_desc.string = page.seedDesc;
    this.lb_right_desc.string = page.speedUpDesc;
    this.lb_speed_times.string = `${page.leftSpeedUpTimes}`;
    this.lb_get_times.string = page.leftReapTimes > MOST_COUNTED_REAPS ? '不限' : `${page.leftReapTimes}`;
  }

  private refreshRightRank({ rankList, myRankInfo }: MainPageInfoResp): void {
    // Places count from 1, so place 1 takes item 0 and frame 0. A place beyond the bound items is
    // skipped, and one without a frame shows its number instead of a medal.
    for (const entry of rankList) this.node_rank_list[entry.rank - 1]?.show(entry, this.spr_rank_list[entry.rank - 1]);
    if (!myRankInfo) return;
    this.lb_rank_no.string = placeText(myRankInfo.rank);
    this.lb_name.string = MathUtil.cutStr(myRankInfo.nickname, 8);
    this.lb_score.string = MathUtil.addComma(myRankInfo.score);
  }

  /**
   * Leaves no plot selected and no seed panel open. Besides a tap on the field, the plots can ask
   * for it by event, and a harvest show begins with it.
   */
  private checkLandChild(): void {
    for (const land of this.land_list) land.deselect();
    this.node_content.child(PLANT_PANEL)?.destroy();
  }

  private showPlantNode({ index }: { index: number }): void {
    placeInstance(this.pre_plant, this.node_content, {
      name: PLANT_PANEL,
      sameName: 'replace',
      at: this.land_list[index].place,
      // The panel gets the stock as last known here; later pages reach it through refreshUI.
      setup: node => node.component(QinLaoZhiFuPlantScript).setData(index, this.seedNum),
    });
  }

  private showRemoveTips(index: number): void {
    placeInstance(this.pre_remove, this.node_content, {
      setup: node => node.component(QinLaoZhiFuRemoveScript).setData(index),
    });
  }

  private async reqPlant(position: number, seedType: number): Promise<void> {
    const body = { position, seedType };
    const sowing = request(CmdCode.LABOUR_DAY_PLANT, buildProto.PlantSeedResp, buildProto.PlantSeedReq, body);
    // Null stands for a refusal as well as for a missing reply, so the animation runs for work
    // that was done and nothing else. The speed-up and the removal below rely on the same.
    const reply = await this.work(position, sowing);
    if (reply) this.plantInfoResp(reply);
  }

  private plantInfoResp({ plantList }: PlantSeedResp): void {
    // One request can sow many plots. The last seed alone is passed true, which sets one animation
    // apart from the others. A position without a land is skipped.
    for (const seed of plantList)
      void this.land_list[seed.position]?.runPlantAnimation(seed, seed === plantList.at(-1));
  }

  private async reqGetReward(position: number): Promise<void> {
    const reaping = request(CmdCode.LABOUR_DAY_REAP, buildProto.ReapResp, buildProto.ReapReq, { position });
    // Unlike the other requests, this one takes its reply through credit, while present runs. The
    // show is not awaited there, so it does not hold up the turn.
    await this.work(position, reaping, reply => void this.takeHarvest(reply));
  }

  /** Also when the view has closed meanwhile. */
  private async takeHarvest({ treasureUpdate, itemList }: ReapResp): Promise<void> {
    // Comes before the show, so that closing the view halfway cannot keep the harvest out of the
    // backpack.
    BackpackManager.refreshTreasureUpdate(treasureUpdate);
    const wasSeen = await whileInSight(this, () => this.showGetReward(itemList));
    // The items are grouped by plot, and flatMap makes one list of them for the message.
    if (!wasSeen) GameUtil.tellAwards(itemList.flatMap(({ items }) => items));
  }

  private async reqAddSpeed(position: number): Promise<void> {
    const feeding = request(CmdCode.LABOUR_DAY_SPEEDUP, buildProto.SpeedUpResp, buildProto.SpeedUpReq, { position });
    const reply = await this.work(position, feeding);
    if (reply) this.addSpeedResp(reply);
  }

  private addSpeedResp({ position }: SpeedUpResp): void {
    this.land_list[position]?.runAddSpeedAnimation();
  }

  private async reqRemoveSeed(position: number): Promise<void> {
    const pulling = request(CmdCode.LABOUR_DAY_PULLOUT, buildProto.PollOutResp, buildProto.PollOutReq, { position });
    const reply = await this.work(position, pulling);
    if (reply) this.removeSeedResp(reply);
  }

  private removeSeedResp({ position }: PollOutResp): void {
    void this.land_list[position]?.runRemoveAnimation();
  }

  /** Gives the reply if the work was done. Each plot takes its own turns, so that one can follow another at once. */
  private async work<Reply extends Verdict>(position: number, job: Request<Reply>, credit?: (reply: Reply) => void) {
    // A position that has no land, as when the whole field is meant, takes its turns on the view
    // itself.
    const worker: Component = this.land_list[position] ?? this;
    let isDone = false;
    const reply = await playTurn(worker, job, {
      present(_awards, answer) {
        const verdict: Verdict = answer;
        // Set while presenting and read in refresh. If a turn never gets to present, it stays
        // false and refresh asks for the page.
        isDone = verdict.success === 1;
        if (isDone) credit?.(answer);
        else tell('reason' in verdict ? verdict.reason : verdict.failReason);
      },
      refresh: () => {
        // Sent after refused work, too, as it does not depend on isDone.
        GameUtil.sendNewRedPointReq(PLANTING);
        // Work that is done asks for the page when its animation has ended, but feeding only changes the time. Otherwise
        // the field may be out of date.
        if (!isDone || job.cmd === CmdCode.LABOUR_DAY_SPEEDUP) this.reqQueryData();
      },
    });
    return reply?.success === 1 ? reply : null;
  }

  private async showGetReward(reaped: readonly ReapedPlot[]): Promise<void> {
    // An earlier show goes first, so that two never lie over each other. An empty harvest still
    // closes it and the seed panel, and then stops.
    this.node.child('GETREWARD')?.destroy();
    this.checkLandChild();
    if (reaped.length === 0) return;
    const overlay = placeInstance(this.pre_get_reward_view, this.node, { name: 'GETREWARD' });
    if (!overlay) return;
    const show = overlay.component(QinLaoZhiFuGetRewardView);
    void show.play(reaped, this.land_list);
    // The next harvest ends the show, too.
    await new Promise<void>(resolve => show.whenDestroyed(resolve));
    // The refresh of a finished harvest leaves the page out, so this is where the emptied plots
    // are brought up to date.
    this.reqQueryData();
  }
}
