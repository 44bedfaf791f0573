/*
 * Lists bean offers, each with its bonus and how often it can still be bought, and starts the
 * purchase. The main page arrives at `initView`, which keeps the offers in `rows` and sets the
 * length of the list; `listCall` then fills a row by index, and `clickBuy` finds the offer by the
 * same index.
 */
import { payWithMoney } from '@game/client/handle/layerScript/coupons/goods';
import { sell } from '@game/client/handle/layerScript/mall/selling';
import { ShenQiBonusInfoViewV2 } from '@game/client/handle/layerScript/shenQi/ShenQiBonusInfoViewV2';
import { amountText, percentText } from '@game/client/util/amountText';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type MultipleChargeInfo, type MultipleChargeMainPage } from '@game/common/proto';
import { bind, type ClickEvent, Label, List, type Node, Sprite } from '@game/engine';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';

const HEAP = 'fish/mall/res/pay_xingyundou_';
const GOODS = 'fish/activity/420/goods';
const DEAREST = 3;
const DEAREST_SCALE = 1.06;
const TIME_ANGLE = -5;
const LIMIT_ANGLE = 10;

/** Sells beans with a bonus. */
export class Act420MultSend extends WebsocketComponent {
  itemLayout = bind(List);
  titleMult = bind(Label);
  actTime = bind(Label);

  private rows: readonly MultipleChargeInfo[] = [];

  set ActTime(text: string) {
    this.actTime.string = text;
    this.actTime.node.angle = TIME_ANGLE;
  }

  set TitleMult(text: string) {
    this.titleMult.string = text;
  }

  override onLoad(): void {
    // Listening comes before the request, so the answer finds its handler.
    this.listen(CmdCode.MULTIPLE_CHARGE_MAIN_PAGE, buildProto.MultipleChargeMainPage, this.initView);
    this.sendLoginMsg(CmdCode.MULTIPLE_CHARGE_MAIN_PAGE);
  }

  listCall(row: Node, index: number): void {
    const { remainTimes, totalTimes, item } = this.rows[index];
    if (!item) return;
    const write = (path: string, text: string) => (row.get(path, Label).string = text);
    write('value', item.showName);
    write('limit/leftTimes', `限购${remainTimes}/${totalTimes}`);
    row.get('limit/leftTimes').angle = LIMIT_ANGLE;
    write('totalScore/total', ` ${amountText(item.realScore)}`);
    write('desc/pro', `+${percentText(item.finalGain)}`);

    // The last row counts as the dearest; no prices are compared.
    const isDearest = index === this.rows.length - 1;
    // Of five rows the pictures are 0, 1, 2, 2 and 3: the last has its own, and from the third on
    // the others share number 2.
    void this.loadSpriteFrame(
      `${GOODS}${isDearest ? DEAREST : Math.min(index, DEAREST - 1)}`,
      row.get('goods', Sprite),
    );
    row.get('halo').active = isDearest;
    // Set in both cases, so that a node filled again for another index loses the larger scale.
    row.scale = isDearest ? DEAREST_SCALE : 1;

    const button = row.get('state/buyBtnPlus', BuyBtnPlus).setBtnTitle(`${item.price}`);
    // The index travels as text, and `clickBuy` turns it back into a number.
    GameUtil.setButtonClickEvent<Act420MultSend>(button.BtnComponet, this, 'clickBuy', `${index}`);
    button.node.active = remainTimes > 0;
    row.get('state/over').active = remainTimes <= 0;

    const gains = row.get('desc/gainDesc', ShenQiBonusInfoViewV2);
    gains.node.active = true;
    gains.reqLiBaoGainsByInfo(item.chargeId, true);
  }

  clickBuy(_event: ClickEvent, index: string): void {
    const item = this.rows[Number(index)]?.item;
    // No row under this index, or a row without an item, ends the click here.
    if (!item) return;
    const { chargeId: cid, price, realScore, image, name: shopName, desc } = item;
    const goods = { cid, giftCount: price, propName: `${realScore}幸运豆`, realScore, image: HEAP + image, shopName };
    sell(goods, () => payWithMoney(desc, price));
  }

  clickCloseCb(): void {
    closeViews(ViewConstantVals.ACTIVITY_420);
  }

  private initView({ multiple, timeStr, chargeInfo }: MultipleChargeMainPage): void {
    // First the rows, since `listCall` reads them once the list has a length.
    this.rows = chargeInfo;
    this.itemLayout.numItems = chargeInfo.length;
    this.TitleMult = multiple;
    this.ActTime = timeStr;
  }
}
