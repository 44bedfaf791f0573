import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { amountText } from '@game/client/util/amountText';
import { countDown } from '@game/client/util/Components/time/countDown';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { ask, closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { GIFT_STATE, LIMITED_SALE } from '@game/common/data/offers';
import { buildProto, CmdCode, type XianLiangQGItem, type XianLiangQGPageResp } from '@game/common/proto';
import { bind, Label, type Node } from '@game/engine';

const PACK_PICTURE = 'fish/activity/401/giftIcon/zjbx';

const askPage = () => ask(CmdCode.XIAN_LIANG_QG_PAGE);
const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

export const hoursAndMinutes = (seconds: number): string =>
  `${twoDigits(seconds / 3600)}小时${twoDigits((seconds % 3600) / 60)}分钟`;

/** Shows the cell's one picture of that name. */
export function showState(cell: Node, name: string): void {
  for (const picture of cell.get('state').children) picture.active = picture.name === name;
}

/** A pack as a cell shows it. Without a record it has no price, and can't be bought. */
export interface SalePack extends XianLiangQGItem {
  isFree: boolean;
  amount: string;
  price?: number;
}

/** The limited sale's talk with the server and its two count-downs. A layout says how they look. */
export abstract class TimeLimitSale extends WebsocketComponent {
  actTime = bind(Label);

  /** The page's packs by their click index. */
  protected abstract readonly order: readonly ('lb1' | 'lb2' | 'free')[];
  private packs: SalePack[] = [];

  protected abstract showPack(pack: SalePack, index: number): void;
  /** `leftSeconds` is the page's, and tells by its sign whether a round is running. */
  protected abstract showTime(seconds: number, leftSeconds: number): void;

  override onLoad(): void {
    this.listen(CmdCode.XIAN_LIANG_QG_PAGE, buildProto.XianLiangQGPageResp, this.show);
    this.listen(CmdCode.SERVER_ERROR, buildProto.ErrorMsg, ({ msg }) => {
      if (msg.includes(LIMITED_SALE)) this.onClickClose();
    });
    askPage();
  }

  clickGiftBtnCb(_event: unknown, index: string): void {
    const pack = this.packs.at(Number(index));
    if (pack?.state !== GIFT_STATE.BUY) return;
    if (!pack.isFree) return GameUtil.buyTicketPackage(pack.lbId, PACK_PICTURE);
    const claim = request(CmdCode.XIAN_LIANG_QG_FREE, buildProto.XianLiangQGfreeResp, null, undefined, {
      awardsOf: ({ award }) => (award ? [award] : []),
    });
    void playTurn(this, claim, { refresh: askPage });
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.TIMELIMITSALE);
  }

  /** Counts down to a pack's opening, and then asks for the page. */
  protected startWait(seconds: number, label: Label): void {
    const showWait = (left: number) => (label.string = `(${MathUtil.converCutDownToDHMS(left)}后开启)`);
    const timer = this.node.getOrAddComponent(TimerUtile);
    timer.secondCallBack = showWait;
    timer.timeOverCallBack = () => {
      showWait(0);
      askPage();
    };
    timer.startTimerAndRunCall(seconds);
  }

  private show(page: XianLiangQGPageResp): void {
    const { leftSeconds } = page;
    const show = (left: number) => this.showTime(left, leftSeconds);
    countDown(this, { from: Math.abs(leftSeconds), show, onEnd: askPage });
    this.packs = this.order.map(key => {
      const item = page[key] ?? buildProto.XianLiangQGItem.create({ state: GIFT_STATE.CANNOT_BUY });
      const isFree = key === 'free';
      const record = isFree ? null : GameUtil.getGiftPackPropInfo(item.lbId);
      const amount = amountText(record?.awards.at(0)?.count ?? page.freeScore);
      return { ...item, isFree, amount, price: record?.price };
    });
    this.packs.forEach((pack, index) => this.showPack(pack, index));
  }
}
