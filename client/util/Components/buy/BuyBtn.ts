import type { BuyBtnData } from '../../gameutil/purchase';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, Label } from '@game/engine';

/** A price button that buys a pack, as often as that is allowed. */
export class BuyBtn extends ResourceKeepComponent {
  p_price = bind(Label);

  private _data: BuyBtnData = {};
  private _currentBuyCnt?: number;
  private _maxBuyCnt?: number;
  private _img?: string;
  private price?: number | string;

  /** Shows either `btn` or `ygm`, by what is true now: a new day may sell again what was sold out. */
  setData(data: BuyBtnData): void {
    this.take(data);
    if (!data.btn || this._maxBuyCnt === undefined) return;
    data.btn.active = !this.isSoldOut;
    if (data.ygm) data.ygm.active = this.isSoldOut;
  }

  /** Shows its own "ly" and "btn", or else its "ygm". */
  setDataB(data: BuyBtnData): void {
    this.take(data);
    for (const name of ['ly', 'btn']) this.node.get(name).active = !this.isSoldOut;
    this.node.get('ygm').active = this.isSoldOut;
  }

  onGetClick(): void {
    const { call, index, dj, buyCondition } = this._data;
    if (this._currentBuyCnt !== undefined && this.isSoldOut) return;
    if (call) return call(index || undefined, dj, this._img);
    if (buyCondition && !buyCondition()) return;
    if (dj) GameUtil.buyTicketPackage(dj, this._img ?? '');
  }

  private get isSoldOut(): boolean {
    return (this._currentBuyCnt ?? 0) >= (this._maxBuyCnt ?? 0);
  }

  private take(data: BuyBtnData): void {
    const pack = data.dj ? GameUtil.getGiftPackPropInfo(data.dj) : null;
    this._data = data;
    this._currentBuyCnt = data.currentBuyCnt ?? this._currentBuyCnt;
    this._maxBuyCnt = data.maxBuyCnt ?? this._maxBuyCnt;
    this._img = data.img ?? this._img;
    this.price = pack?.price ?? data.price ?? this.price ?? this.p_price.string;
    this.p_price.string = `${this.price}${data.priceNameExt ?? ''}`;
  }
}

declare module '@game/engine' {
  interface NamedComponents {
    BuyBtn: BuyBtn;
  }
}
