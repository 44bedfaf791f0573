/*
 * Lists the exchanges on offer and carries out the one that is pressed. The page listens for its
 * reply before asking for it; show keeps the rows in datas, from which renderEvent fills the list.
 * A press sends the row's exId through playTurn, whose present step books the trade in the bag and
 * whose refresh step fetches the page and the red points again.
 */
import { PropFrameScript } from '@game/client/handle/layerScript/bag/PropFrameScript';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import {
  buildProto,
  CmdCode,
  type WelfareExchangePageResp,
  type WelfareExchangeRow,
  type WelfareExchangeSource,
} from '@game/common/proto';
import { bind, Button, type ClickEvent, events, Label, List, Node, RichText } from '@game/engine';
import { CentrePage } from '../centre/CentrePage';

/**
 * Compared with the server's whole error message, so it has to match to the letter, the space
 * included.
 */
const OVER_TEXT = '福利兑换 活动未开启或已结束';
const BROWN = '#9f3800';

const outOf = (count: number, color: string, whole: number) =>
  `<color=${color}>${count}</c><color=${BROWN}>/${whole}</color>`;

const showProp = (cell: Node, id: number, count: number) =>
  cell.get('propNode/propFrame', PropFrameScript).onSetProp(id, count, 0.6);

/**
 * A missing source hides the cell. The count shown stops at the need: 25 of 20 reads 20/20 in
 * brown, while 7 of 20 reads 7/20 in the other colour.
 */
function showSource(cell: Node, source?: WelfareExchangeSource): void {
  cell.active = Boolean(source);
  if (!source) return;
  const { itemId, needCount: need, doneCount: has } = source;
  showProp(cell, itemId, 0);
  cell.get('label', RichText).string = outOf(Math.min(has, need), has >= need ? BROWN : '#F82DFF', need);
}

/**
 * The amounts come from the row and not from the reply: each source loses its needCount, and the
 * target gains its count.
 */
function credit({ srcList, targetItemId: id, targetItemCount: cnt }: WelfareExchangeRow): void {
  for (const { itemId, needCount } of srcList) BackpackManager.addBackPackCountAndRefresh(itemId, -needCount);
  BackpackManager.addBackPackCountAndRefresh(id, cnt);
  GameUtil.onShowAwardLayer([{ id, cnt }], null, true);
}

/** A page of the centre that turns collected props into others. */
export class WelfareExchange2020 extends CentrePage {
  list = bind(List);
  timeLabel = bind(Label);
  ruleLayer = bind(Node);
  ruleLabel = bind(Label);

  private datas: readonly WelfareExchangeRow[] = [];

  override onLoad(): void {
    this.ruleLayer.active = false;
    this.listen(CmdCode.WELFARE_EXCHANGE_PAGE, buildProto.WelfareExchangePageResp, this.show);
    events.on(ConstantVals.SERVER_ERROR, ({ msg }) => msg === OVER_TEXT && closeViews(ViewConstantVals.ACTIVITY), this);
    this.fetchData();
  }

  renderEvent(node: Node, index: number): void {
    const { status, leftCount, totalCount, srcList, targetItemId, targetItemCount } = this.datas[index];
    node.get('leftCountLabel', RichText).string = outOf(leftCount, '#108600', totalCount);
    node.get('exchangeBtn', Button).interactable = status;
    // Two sources A and B put B in need_0 and A in need_1; a single one goes to need_0, and need_1
    // is hidden. The slice also makes a copy, so reverse leaves the reply's own list in order.
    const sources = srcList.slice(0, 2).reverse();
    for (const cell of [0, 1]) showSource(node.get(`layout/need_${cell}`), sources.at(cell));
    const target = node.get('layout/exchange');
    showProp(target, targetItemId, targetItemCount);
    target.get('label', Label).string = BackpackManager.getPropNameForId(targetItemId);
  }

  exchange({ target }: ClickEvent): void {
    // Taken before the request goes out. By the time of the reply datas may hold new rows, and
    // credit must book the row that was pressed.
    const row = this.datas[this.list.indexOf(target)];
    const [reply, body] = [buildProto.WelfareExchangeAwardResp, buildProto.WelfareExchangeAwardReq];
    void playTurn(this, request(CmdCode.WELFARE_EXCHANGE_AWARD, reply, body, { exId: row.exId }), {
      present: () => credit(row),
      refresh: () => {
        this.fetchData();
        GameUtil.sendNewRedPointReq(this.actType);
      },
    });
  }

  onClickRule(): void {
    this.ruleLayer.active = true;
  }

  onClickCloseRule(): void {
    this.ruleLayer.active = false;
  }

  private fetchData(): void {
    this.sendLoginMsg(CmdCode.WELFARE_EXCHANGE_PAGE);
  }

  private show({ playRule, actTimeDesc, rowList }: WelfareExchangePageResp): void {
    this.ruleLabel.string = playRule;
    this.timeLabel.string = actTimeDesc;
    // Set before numItems, because renderEvent reads the rows from here.
    this.datas = rowList;
    this.list.numItems = rowList.length;
  }
}
