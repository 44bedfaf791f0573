/*
 * Shows four packs with their state and price, and starts the purchase of one that is on sale. The
 * server's answer is kept as an array in a fixed order, which ties together the nodes in gifts and
 * the index that a button passes on. The close handler is also given to whenBought, so a purchase
 * ends the view instead of redrawing it.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { whenBought } from '@game/client/util/Components/buy/whenBought';
import { showOnly } from '@game/client/util/Components/showOnly';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { PassPackState } from '@game/common/data/seasonCentre';
import { buildProto, CmdCode, type SeasonZhanLingJjlb, type SeasonZhanLingJjlbInfo } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Label, Node } from '@game/engine';
import { SeasonActConfig } from './SeasonOneData';

/**
 * A state without a face here is shown as already_buy.
 */
const STATE_FACES: Partial<Record<number, string>> = {
  [PassPackState.ON_SALE]: 'buy',
  [PassPackState.NOT_YET]: 'cannot_buy',
};

/** Sells the pass's two paid lines, and then the packs that advance them. */
export class ZhanLingVip extends WebsocketComponent {
  gifts = bindAll(Node);
  actTime = bind(Label);

  private _lbInfoArray: readonly (SeasonZhanLingJjlb | null)[] = [];

  override onLoad(): void {
    this.listen(CmdCode.SEASON_ZHANLING_JJLB_INFO, buildProto.SeasonZhanLingJjlbInfo, this.initView);
    whenBought(this, this.clickCloseCb);
    ask(CmdCode.SEASON_ZHANLING_JJLB_INFO);
  }

  clickCloseCb(): void {
    PopLayerManger.closeView(SeasonActConfig.SEASON_ZHANLING_VIP);
  }

  clickStateBtnCb(_event: ClickEvent, index: string): void {
    const pack = this._lbInfoArray[Number(index)];
    if (pack?.state === PassPackState.ON_SALE) GameUtil.buyTicketPackage(pack.lbid, SPECIALSHOPICONPATH.xiguaCjGift);
  }

  private initView({ jylb, dclb, jyjj, dcjj }: SeasonZhanLingJjlbInfo): void {
    this.actTime.string = `本期截止时间:${SeasonActConfig.SEASON_OPEN_TIME}`;
    // Must keep the order of gifts and of the buttons' indices, or a tap would buy another pack
    // than the one drawn. A null entry leaves its node untouched.
    this._lbInfoArray = [jylb, dclb, jyjj, dcjj];
    this._lbInfoArray.forEach((pack, index) => pack && this.showPack(this.gifts[index], pack));
  }

  private showPack(node: Node, { lbid, state, desc }: SeasonZhanLingJjlb): void {
    showOnly(node.get('state'), STATE_FACES[state] ?? 'already_buy');
    node.get('state/buy/price', Label).string = String(GameUtil.getGiftPackPropInfo(lbid)?.price ?? '');
    // An empty description leaves the label's earlier text standing.
    if (desc) node.get('desc', Label).string = desc;
  }
}
