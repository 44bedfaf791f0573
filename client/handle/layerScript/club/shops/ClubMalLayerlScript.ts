/*
 * Shows the mall's goods, lets the player choose one and exchanges contribution for it. A cell's
 * click event reaches `select`, and `mark` keeps the choice in `selected`. `onClickSure` only
 * opens the question; `onClickSureNodeSure` sends the exchange and hands `playTurn` the callbacks
 * for outcome, awards and refresh. The refresh asks for the page again, and `showGoods` then
 * rebuilds the cells and restores the choice.
 */
import { rowsIn } from '@game/client/util/pure/nodes';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { markedBeans } from '@game/common/markedBeans';
import { ask, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { DONATION, Outcome } from '@game/common/data/clubs';
import { buildProto, CmdCode, type LabourUnionExchangeResp, type LabourUnionMallPageResp } from '@game/common/proto';
import { bind, Button, events, Label, Node, Prefab, RichText } from '@game/engine';
import { ClubView } from '../ClubView';
import { addRow } from '../lists';
import { red, white } from '../texts';
import { ClubMallItemScript } from './ClubMallItemScript';

/**
 * The amount to donate for one point is taken from `DONATION.perPoint`, so the text follows a
 * change of that constant.
 */
const RULE = [
  '贡献度获取方式：',
  '* 每日签到可获得贡献度',
  '* 通过“捐款”功能可获得',
  `贡献度,每捐${markedBeans(DONATION.perPoint)}幸运豆,`,
  '可获得1点贡献度',
  '* 俱乐部红利，每周根据',
  '活跃度周累计值发放贡献度',
  '* 完成俱乐部任务可获得',
  '贡献度(暂未开放俱乐部任',
  '务)',
].join('\n');

/** The mall that sells props for contribution. */
export class ClubMalLayerlScript extends ClubView {
  itemLay = bind(Node);
  itemPre = bind(Prefab);
  sureBtn = bind(Button);
  sureBtnSp = bind(Node);
  sureNode = bind(Node);
  sureNodeLab = bind(RichText);
  selfActiveLab = bind(Label);
  getActiveTipNode = bind(Node);
  errorTipNode = bind(Node);
  errorTipLab = bind(Label);
  rule = bind(Label);

  /**
   * `propId` 0 means that nothing is chosen. The price serves only the text of the question and is
   * not sent.
   */
  private selected = { propId: 0, price: 0 };

  override onLoad(): void {
    this.listen(CmdCode.LABOUR_UNION_MALL_PAGE, buildProto.LabourUnionMallPageResp, this.showGoods);
    events.on(ConstantVals.CLUBMALLITEMCLICK, this.select, this);
  }

  override start(): void {
    this.askAndWait(CmdCode.LABOUR_UNION_MALL_PAGE);
    // Nothing is chosen yet, so the button stays off until `mark` meets a good that is not sold
    // out.
    this.allowExchange(false);
    this.rule.string = RULE;
  }

  onClickSure(): void {
    const [name, price] = [BackpackManager.getPropNameForId(this.selected.propId), `${this.selected.price}贡献度`];
    this.sureNodeLab.string = white(`兑换${red(name)}需扣除${red(price)}<br/>您确定兑换吗?`);
    this.sureNode.active = true;
    this.hideGetActiveTip();
  }

  onClickSureNodeSure(): void {
    // Copied out here because `awardsOf` uses it once the reply is in; a cell chosen in the
    // meantime must not change which prop counts as won.
    const { propId } = this.selected;
    if (!propId) return;
    // Asks for exactly one piece. Only a reply of `Outcome.DONE` yields an award; any other result
    // gives an empty list.
    const exchange = request(
      CmdCode.LABOUR_UNION_EXCHANGE,
      buildProto.LabourUnionExchangeResp,
      buildProto.LabourUnionExchangeReq,
      { propId, count: 1 },
      { awardsOf: ({ result }) => (result === Outcome.DONE ? [{ id: propId, count: 1 }] : []) },
    );
    // Closes the question before the turn starts, so that it does not stand open for a second
    // answer while the reply is awaited.
    this.onClickSureNodeClose();
    void playTurn(this, exchange, {
      show: reply => this.showOutcome(reply),
      credit: GameUtil.creditAwards,
      // The new page brings the contribution and the stock as they are after the exchange.
      refresh: () => ask(CmdCode.LABOUR_UNION_MALL_PAGE),
    });
  }

  onClickSureNodeClose(): void {
    this.sureNode.active = false;
  }

  onClickGetActiveTip(): void {
    this.getActiveTipNode.active = true;
  }

  hideGetActiveTip(): void {
    this.getActiveTipNode.active = false;
  }

  onClickAwardRecord(): void {
    open(ViewConstantVals.CLUBMALLRECORD);
  }

  onClickErrorTipNodeSure(): void {
    this.errorTipNode.active = false;
  }

  private showGoods({ contribution, propList }: LabourUnionMallPageResp): void {
    this.selfActiveLab.string = `${contribution}`;
    // New cells know nothing of the earlier choice, so it has to be marked again once they are
    // there.
    this.itemLay.destroyAllChildren();
    for (const good of propList) addRow(this.itemLay, this.itemPre, ClubMallItemScript).show(good);
    // The chosen good may have changed its stock: if 1 was left and the new page says 0, `mark`
    // keeps the cell chosen but turns the exchange off.
    const chosen = this.cellOf(this.selected.propId);
    if (chosen) this.mark(chosen.itemID, chosen.itemCnt);
  }

  private cellOf(propId: number): ClubMallItemScript | undefined {
    return rowsIn(this.itemLay, ClubMallItemScript).find(cell => cell.itemID === propId);
  }

  private select({ id, cnt }: { id: number; cnt: number }): void {
    this.hideGetActiveTip();
    this.mark(id, cnt);
  }

  private mark(id: number, left: number): void {
    // Only exactly 0 counts as sold out; a negative number leaves the exchange open.
    this.allowExchange(left !== 0);
    // The chosen cell cannot be pressed again, while the others, the one chosen before included,
    // can.
    for (const cell of rowsIn(this.itemLay, ClubMallItemScript)) cell.itemBtn.interactable = cell.itemID !== id;
    // The price is read back from the cell's label, so that label must hold a bare number: '120'
    // gives 120, but a unit after it would give NaN.
    this.selected = { propId: id, price: Number(this.cellOf(id)?.activieScoreLab.string) };
  }

  private allowExchange(isAllowed: boolean): void {
    this.sureBtn.interactable = this.sureBtnSp.active = isAllowed;
  }

  private showOutcome({ result, contribution }: LabourUnionExchangeResp): void {
    if (result === Outcome.DONE) open(ViewConstantVals.CLUBMALLEXCHANGESUCCTIP, contribution);
    // Set on each reply, so a success also hides the error left from an earlier refusal.
    this.errorTipNode.active = result === Outcome.REFUSED;
    this.errorTipLab.string = `(当前贡献度:${contribution}) `;
  }
}
