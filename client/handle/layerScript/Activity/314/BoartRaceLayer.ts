/*
 * Shows the race page and plays the rowing and the claims. Each page reply goes through initView,
 * which fixes the length of the course, sets the oars and buttons and fills the scale and the
 * award list. A press on the run button sends the rowing request, and its reply moves the boat in
 * runBoartResp. Claims come from an award cell's event or from the button for all of them, and
 * both go through claimOf.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import type { PageReply } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { type Request, request } from '@game/client/util/Components/turn/request';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropId } from '@game/common/data/props';
import { TaskState } from '@game/common/data/claims';
import {
  buildProto,
  CmdCode,
  type DuanWuJingDuGetAwardResp,
  type DuanWuJingDuPageInfoResp,
  type DuanWuJingDuRowingResp,
  type JingDuStage,
} from '@game/common/proto';
import { Animation, bind, Button, events, Label, List, Node, Skeleton } from '@game/engine';
import { buyListedPack } from '../../gifts/buyListedPack';
import { BoartRaceAwardItem } from './BoartRaceAwardItem';
import { DWConstantVals, DWSubContentIndex, DWSubMsgMap } from './DuanWuConstanVals';
import { DWSubContent } from './DWSubContent';
import { scrollToShare } from './scrollToShare';

/**
 * Sent as stage and as type to claim everything at once. The lanes are 0 and 1, so it can't be
 * mistaken for one.
 */
const ALL = -1;
const USUAL_METRES = 20_000;
/** The course grows before the boat comes to its end. */
const METRES_BEFORE_END = 1000;
const METRES_AHEAD = 10_000;
/** The scale goes on a little past the end. */
const METRES_PAST_END = 30;
const METRES_PER_MARK = 10;

/**
 * The boat rests after two seconds, while the scale glides on for one more.
 */
const ROW_SECONDS = 2;
const GLIDE_SECONDS = 3;
const AFFORDABLE = '#900000';
const TOO_DEAR = '#464646';

/** What the luxury lane's offer shows of it. */
export const LUXURY_AWARDS = [PropId.BRASS_MISSILE, PropId.SILVER_MISSILE, PropId.GOLD_MISSILE].map(id => ({
  id,
  count: 1,
}));

/**
 * One claimable award out of the stage's four kinds is enough to enable the button that claims
 * all.
 */
const canClaimAt = (row: JingDuStage): boolean =>
  [
    row.normalAwardReceiveStatus,
    row.normalVipAwardReceiveStatus,
    row.specialAwardReceiveStatus,
    row.specialVipAwardReceiveStatus,
  ].includes(TaskState.Collectable);

/** A boat is rowed along a scale, past awards on two lanes. */
export class BoartRaceLayer extends DWSubContent<DuanWuJingDuPageInfoResp> {
  currDistanceLab = bind(Label);
  costOarLab = bind(Label);
  leftOarLab = bind(Label);
  runDisLab = bind(Label);
  runBtn = bind(Button);
  /** The looks of that button: without enough oars, and with them. */
  hlzSpNode = bind(Node);
  hlzLabNode = bind(Node);
  btnRpNode = bind(Node);
  oneKeyBtnNode = bind(Button);
  waterNode = bind(Animation);
  boartNode = bind(Skeleton);
  keDuScrollNode = bind(List);
  awardScorllNode = bind(List);
  /** Over the luxury lane, with the pack's price. */
  haoHuaLockNode = bind(Node);
  priceLab = bind(Node);
  runBoartTipNode = bind(Node);

  protected page: PageReply<DuanWuJingDuPageInfoResp> = DWSubMsgMap[DWSubContentIndex.boartRace];
  protected rowing: Request<DuanWuJingDuRowingResp> = request(
    CmdCode.DUAN_WU_JING_DU_BOWING2,
    buildProto.DuanWuJingDuRowingResp,
  );

  /**
   * Set by initView before anything glides, because glideTo divides by it.
   */
  private _totalDis = 0;

  protected claimOf(stageShift: number, type: number): Request<DuanWuJingDuGetAwardResp> {
    return request(
      CmdCode.DUAN_WU_JING_DU_GET_AWARD2,
      buildProto.DuanWuJingDuGetAwardResp,
      buildProto.DuanWuJingDuGetAwardReq,
      { stageShift, type },
    );
  }

  override onLoad(): void {
    super.onLoad();
    events.on(DWConstantVals.BOARTRACEAWARDPROPCLICKEVENT, this.onClickGetAward, this);
  }

  onClickGetAward({ stage, type }: { stage: number; type: number }): void {
    // Stage 0 is what an award row holds before its data arrive, so it claims nothing.
    if (stage) void this.claim(this.claimOf(stage, type));
  }

  onClickOneKeyGet(): void {
    void this.claim(this.claimOf(ALL, ALL));
  }

  async onClickRun(): Promise<void> {
    // Switched off at once, so that a second press can't send another request while the boat
    // moves.
    this.runBtn.interactable = this.btnRpNode.active = false;
    const reply = await this.play(this.rowing, { show: row => this.runBoartResp(row) });
    // Without a reply the oars are unchanged, and the last data bring the button back. After a
    // reply this method leaves it off, until initView calls showOars with new data.
    if (!reply && this.data) this.showOars(this.data);
  }

  onClickTipBtnEvent(): void {
    this.runBoartTipNode.active = false;
  }

  onClickRecharge(): void {
    const { libaoId, liBaoPrice, liBaoAwardDistance } = this.data ?? {};
    // Ends quietly while the page has no data, or when the pack's id, price or distance is 0.
    if (!libaoId || !liBaoPrice || !liBaoAwardDistance) return;
    const price = PlatformAPI.instance.conversionMoneyAddMoneyName(liBaoPrice, String(libaoId));
    const ritchStr =
      `<color=#FFFFCF>亲，是否花费<color=#1BE31B>${price} </c>购买豪华版奖励？购买\n` +
      `后可立刻前进<color=#ff0000> ${liBaoAwardDistance}米 </c>，达成条件更可获得下列奖励：</c>`;
    const okCall = () => buyListedPack(String(libaoId), SPECIALSHOPICONPATH.haohuajifen);
    void ResourceLoadUtil.openActCommonBuyGiftBag({ ritchStr, okCall }, 100, LUXURY_AWARDS);
  }

  renderEvent(mark: Node, index: number): void {
    const texts = ['', 'qd'];
    // The first mark is blank and the second is the start. From there on each is ten metres
    // further: index 2 reads 10m, and index 12 reads 110m.
    mark.get('lab', Label).string = texts[index] ?? `${METRES_PER_MARK * (index - 1)}m`;
  }

  renderEventBottom(row: Node, index: number): void {
    const stage = this.data?.stageAwardAndReceiveStatus.at(index);
    if (stage) row.component(BoartRaceAwardItem).onSetDataInfo(stage);
  }

  protected initView(data: DuanWuJingDuPageInfoResp): void {
    const { currentDistance, stageAwardAndReceiveStatus: stages } = data;
    this.currDistanceLab.string = `${currentDistance}米`;
    // At 18,999 metres the course is still 20,000 long. At 19,000 it becomes 29,000, so the boat
    // has room ahead of it.
    this._totalDis = currentDistance < USUAL_METRES - METRES_BEFORE_END ? USUAL_METRES : currentDistance + METRES_AHEAD;
    this.haoHuaLockNode.active = data.hasBoughtLiBao === 0;
    GameUtil.setTicketBtnInfo(this.priceLab, data.libaoId, undefined, false);
    this.showOars(data);
    this.onSetKeDuInitPos(currentDistance);
    // The rows have to be counted out before one of them can be pointed out.
    this.awardScorllNode.numItems = stages.length;
    this.awardScorllNode.pointOut(data.currentStage);
    this.oneKeyBtnNode.interactable = stages.some(canClaimAt);
  }

  private showOars(data: DuanWuJingDuPageInfoResp): void {
    const { costOarOnceRow, currentOar, currentDistance, stageAwardAndReceiveStatus: stages } = data;
    const canRow = currentOar >= costOarOnceRow;
    // Without any stages the end is at Infinity, so the boat never arrives. Arrival only takes
    // away the red point: the button still works as long as there are enough oars.
    const hasArrived = currentDistance >= (stages.at(-1)?.stageVal ?? Infinity);
    this.costOarLab.string = `消耗船桨×${costOarOnceRow}`;
    this.costOarLab.node.color = canRow ? AFFORDABLE : TOO_DEAR;
    this.leftOarLab.string = `sycj:${currentOar}`;
    this.hlzLabNode.active = canRow;
    this.btnRpNode.active = canRow && !hasArrived;
    this.hlzSpNode.active = !canRow;
    this.runBtn.interactable = canRow;
  }

  private onSetKeDuInitPos(distance: number): void {
    // A course of 20,000 metres gives 2003 steps and one mark more, 2004 in all. As the marks
    // start with a blank one, the last reads 20020m.
    this.keDuScrollNode.numItems = Math.ceil((this._totalDis + METRES_PAST_END) / METRES_PER_MARK) + 1;
    this.glideTo(distance, 0.2);
  }

  private glideTo(distance: number, seconds: number): void {
    // The scale scrolls by share of the course: 5,000 of 20,000 metres is 0.25.
    scrollToShare(this.keDuScrollNode.scrollView, distance / this._totalDis, seconds);
  }

  private async runBoartResp({ currentDistance, incDistance }: DuanWuJingDuRowingResp): Promise<void> {
    this.hub?.refreshRedPoints();
    this.waterNode.play();
    this.boartNode.setAnimation(0, 'move', true);
    this.glideTo(currentDistance, GLIDE_SECONDS);
    // The glide above isn't awaited, so boat, water and scale move together. The gained metres are
    // shown only once the boat is at rest.
    await this.wait(ROW_SECONDS);
    this.rest();
    this.runDisLab.string = `+${incDistance}米`;
    this.runBoartTipNode.active = true;
  }

  private rest(): void {
    this.boartNode.setAnimation(0, 'idle');
    this.waterNode.stop();
  }
}
