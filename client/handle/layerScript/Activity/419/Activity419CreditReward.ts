/*
 * Shows a pass with a free and a paid line, whose awards are claimed level by level or all
 * together. passOf turns the server's reply into the shape that PassPage works on, while cellsOf
 * and showRow supply the marks and the claim button of a row. Both ways of claiming build their
 * request in claimOf. Whether the pass was bought is read from liBaoDone, where 0 means not yet.
 */
import { request } from '@game/client/util/Components/turn/request';
import { BATTLEPASSENUM, SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type CmTxzLevel, type FuTuTokenPageResp } from '@game/common/proto';
import { bind, bindAll, Button, type ClickEvent, Label, Node, ProgressBar } from '@game/engine';
import { isDue, type Pass, PassPage } from '../kit/PassPage';

const PAID_AWARDS = 2;

/** The pass that the activity points raise. Each level can be claimed by itself. */
export class Activity419CreditReward extends PassPage<FuTuTokenPageResp> {
  p_currentLv = bind(Label);
  p_currentLv1 = bind(Label);
  p_progress = bind(ProgressBar);
  p_progressLb = bind(Label);
  p_rightItem = bind(Node);
  p_giftPrice = bind(Label);
  /** Shown until the pass is bought. */
  p_lockNodeAry = bindAll(Node);
  /** Shown while there is something to claim, and the other while there isn't. */
  p_getAllBtnNode = bindAll(Node);
  p_normalLvNode = bind(Node);

  protected page = { cmdCode: CmdCode.FUTU_TXZ_PAGE, resp: buildProto.FuTuTokenPageResp };
  protected override afterTurn = [CmdCode.FUTU_TXZ_PAGE, CmdCode.FUTU_MAIN_PAGE];

  protected get parts() {
    return { level: this.p_currentLv, bar: this.p_progress, barText: this.p_progressLb, preview: this.p_rightItem };
  }

  onClickClose(): void {
    this.onClose();
  }

  onClickBuy({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    if (this.data) GameUtil.buyTicketPackage(this.data.liBaoId, SPECIALSHOPICONPATH.futujianianhua);
  }

  onClickItemAward({ target }: ClickEvent, level: string): void {
    GameUtil.unMadClick(target);
    void this.play(this.claimOf(Number(level)));
  }

  protected claimAll() {
    // Level 0 asks for everything at once, so no row may carry it as its own level.
    return this.claimOf(0);
  }

  private claimOf(level: number) {
    return request(CmdCode.FUTU_TXZ_AWARD, buildProto.FuTuTokenAwardResp, buildProto.FuTuTokenAwardReq, { level });
  }

  protected passOf({ myLevel, myPoints, nextLevelPoints, itemList, liBaoDone }: FuTuTokenPageResp): Pass {
    const awardInfo = itemList.map(({ level, nAwards, nStatus, hAwards, hStatus }) => ({
      level,
      lb0awards: nAwards,
      lb0state: nStatus,
      lb1awards: hAwards.slice(0, PAID_AWARDS),
      lb1state: hStatus,
      lb2awards: [],
      lb2state: 0,
    }));
    return { curLevel: myLevel, curExp: myPoints, needExp: nextLevelPoints, awardInfo, lb1State: liBaoDone };
  }

  protected override initView(data: FuTuTokenPageResp): void {
    super.initView(data);
    this.p_currentLv1.string = String(data.myLevel);
    // Comes after super.initView, which is handed the same bar through parts, so that the full bar
    // is what stays when no points are asked for a next level.
    if (data.nextLevelPoints === 0) this.p_progress.progress = 1;
    const pack = GameUtil.getGiftPackPropInfo(data.liBaoId);
    if (pack) this.p_giftPrice.string = String(pack.price);
    for (const lock of this.p_lockNodeAry) lock.active = data.liBaoDone === 0;
    for (const node of this.p_getAllBtnNode) node.active = this.canClaim;
    this.p_normalLvNode.active = !this.canClaim;
  }

  /** Only the paid line has locks, until it is bought. What is merely not reached yet has no mark. */
  protected override cellsOf({ lb0awards: [free], lb0state, lb1awards, lb1state }: CmTxzLevel) {
    // For NOT, the paid line of an unbought pass gets NOT_LOCK and the rest get 0. Any other state
    // passes unchanged, even on a locked line.
    const markOf = (state: number, isLocked = false) =>
      state !== BATTLEPASSENUM.NOT ? state : isLocked ? BATTLEPASSENUM.NOT_LOCK : 0;
    const isLocked = this.data?.liBaoDone === 0;
    // Without a free award the first slot stays empty instead of closing up, so the paid ones keep
    // places 1 and 2.
    return [
      free && { award: free, state: markOf(lb0state) },
      ...lb1awards.map(award => ({ award, state: markOf(lb1state, isLocked) })),
    ];
  }

  protected override showRow(node: Node, level: CmTxzLevel, index: number): void {
    super.showRow(node, level, index);
    const button = node.get('btn_lq', Button);
    button.node.active = isDue(level) && node !== this.p_rightItem;
    // The level's own number goes along, not the row's index, since claimOf asks by level. It
    // travels as text, and onClickItemAward turns it back.
    GameUtil.setButtonClickEvent<Activity419CreditReward>(button, this, 'onClickItemAward', String(level.level));
  }
}
