/*
 * Shows a pass whose levels carry up to three lines of awards, and claims them one by one or
 * together. passOf recasts the page response into the form that the inherited pass page works
 * with, cellsOf picks the awards that a row displays, and showRow adds the claim button, the mask
 * and the VIP's mark. Buying the pack sets liBaoDone, which lifts the locks and masks.
 */
import { request } from '@game/client/util/Components/turn/request';
import { BATTLEPASSENUM, SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { type Award, type BingXueWantedPageResp, buildProto, CmdCode, type CmTxzLevel } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, events, Label, Node, ProgressBar } from '@game/engine';
import { isDue, PassPage } from '../kit/PassPage';
import { BingXueConstantVals, BingXueSubContentIndex, BingXueSubMsgMap } from './BingXuePages';
import { BingXueWantedRow } from './BingXueWantedRow';

/** The wanted pass. Its third line is what a VIP gets besides, and its levels can be claimed one by one. */
export class BingXueXuanShangLayer extends PassPage<BingXueWantedPageResp> {
  p_currentLv = bind(Label);
  p_progress = bind(ProgressBar);
  p_progressLb = bind(Label);
  p_rightItem = bind(Node);
  p_giftPrice = bind(Label);
  p_lockNodeAry = bindAll(Node);

  protected page = BingXueSubMsgMap[BingXueSubContentIndex.XuanShang];
  protected override afterTurn = [CmdCode.BING_XUE_WANTED_PAGE, CmdCode.BING_XUE_MAIN_PAGE];

  onClickItemAward(event: ClickEvent): void {
    void this.play(this.claimAll(this.rowAt(event).level));
  }

  onClickBuy({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    // Does nothing before the page data has arrived, or when no pack is found for its id.
    if (this._giftInfo) GameUtil.buyTicketPackage(this._giftInfo.cid, SPECIALSHOPICONPATH.bingxueqiyuan);
  }

  onClickMoreScore(): void {
    events.emit(BingXueConstantVals.SwitchToTag, BingXueSubContentIndex.DongJiRenWu);
  }

  /**
   * The preview is filled through showRow like a row of the list, which is why that method has to
   * tell it apart.
   */
  protected get parts() {
    return { level: this.p_currentLv, bar: this.p_progress, barText: this.p_progressLb, preview: this.p_rightItem };
  }

  protected passOf({ myLevel, myPoints, nextLevelPoints, liBaoDone, itemList }: BingXueWantedPageResp) {
    // A level without a VIP's award gets the state NOT, whatever vStatus says, so that no state is
    // reported for an award that does not exist.
    const awardInfo = itemList.map(item => ({
      level: item.level,
      lb0awards: item.nAwards,
      lb0state: item.nStatus,
      lb1awards: item.hAwards,
      lb1state: item.hStatus,
      lb2awards: item.vAwards,
      lb2state: item.vAwards.length > 0 ? item.vStatus : BATTLEPASSENUM.NOT,
    }));
    return { curLevel: myLevel, curExp: myPoints, needExp: nextLevelPoints, lb1State: liBaoDone, awardInfo };
  }

  /**
   * The default level 0 asks for all levels; a row's button passes its own level, and 1 then
   * claims the first alone.
   */
  protected claimAll(level = 0) {
    const { BING_XUE_WANTED_AWARD } = CmdCode;
    return request(BING_XUE_WANTED_AWARD, buildProto.BingXueWantedAwardResp, buildProto.BingXueWantedAwardReq, {
      level,
    });
  }

  /** Each line keeps its cells: the VIP's award takes the second paid one, if that is free. */
  protected override cellsOf({ lb0awards, lb0state, lb1awards, lb1state, lb2awards, lb2state }: CmTxzLevel) {
    // A missing award gives undefined and not an empty cell, which is what lets the third place
    // fall through. With two awards in lb1awards the second is shown there and the VIP's is left
    // out; with one, lb2awards[0] moves in, along with its own state.
    const cell = (award: Award | undefined, state: number) => award && { award, state };
    return [
      cell(lb0awards[0], lb0state),
      cell(lb1awards[0], lb1state),
      cell(lb1awards[1], lb1state) ?? cell(lb2awards[0], lb2state),
    ];
  }

  protected override initView(data: BingXueWantedPageResp): void {
    super.initView(data);
    if (this._giftInfo) this.p_giftPrice.string = `${this._giftInfo.price}`;
    for (const lock of this.p_lockNodeAry) lock.active = !data.liBaoDone;
  }

  protected override showRow(node: Node, level: CmTxzLevel, index: number): void {
    super.showRow(node, level, index);
    const row = node.component(BingXueWantedRow);
    // The preview never gets a claim button, even when its level is due.
    row.btn_lq.active = node !== this.p_rightItem && isDue(level);
    row.mask.active = !this.data?.liBaoDone;
    row.jiazengNode.active = level.lb2awards.length > 0;
    row.vip.string = `v${this.data?.extAwardNeedVip}jz`;
  }

  /**
   * Looked up again at each read, so it follows the current page data. It is undefined before the
   * first response, hence the checks at its uses.
   */
  private get _giftInfo() {
    return this.data && GameUtil.getGiftPackPropInfo(this.data.liBaoId);
  }
}
