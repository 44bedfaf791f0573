import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { events } from '@game/engine';
import { CannonBankRuptcyView } from '../relief/CannonBankRuptcyView';
import type { SeatBase } from '../SeatBase';

/** The sign over a seat that can't pay for its smallest shot. */
export class SeatBankruptcy {
  _cannonBankRuptcyView: CannonBankRuptcyView | null = null;

  constructor(private readonly seat: SeatBase) {}

  listen(): void {
    this.seat.hear(ConstantVals.CANNONBANKRUPTCYHIDE, this.notifyCannonBankRuptcyHide, this);
  }

  declare(): void {
    this.seat.stopFire(true);
    void this.showBankRuptcyNode(true);
    // Every source of fire resets itself on these two.
    events.emit(ConstantVals.CONTINUOUSFIRE, { isAutoFire: false });
    events.emit(ConstantVals.STOPFIRE, { isAutoFire: false });
  }

  /** Each call asks for relief. */
  async showBankRuptcyNode(isShown: boolean): Promise<void> {
    const view = this._cannonBankRuptcyView ?? (await this.loadView());
    if (!view) return;
    this._cannonBankRuptcyView = view;
    view.goldLess();
    this.setBankRuptcyActive(isShown);
    // A catch may have come in while the sign loaded.
    this.seat.checkBankRuptcy();
  }

  /** Takes the sign down once the score pays for the multiple again. */
  checkBankRuptcy(): void {
    const { nCannonmultiple } = this.seat;
    if (!this._cannonBankRuptcyView?.node.active) return;
    if (nCannonmultiple === 0 || GameUtil.userInfo.lUserScore < nCannonmultiple) return;
    this.seat.setCannonFireBan({ status: false });
    this.setBankRuptcyActive(false);
  }

  setBankRuptcyActive(isShown: boolean): void {
    const { _cannonLayer } = this.seat;
    if (!this._cannonBankRuptcyView) return;
    if (_cannonLayer) _cannonLayer.bankRuptcy = isShown;
    this._cannonBankRuptcyView.node.active = isShown;
    events.emit(ConstantVals.NOTIFY_BANKRUPTCY, isShown);
  }

  private notifyCannonBankRuptcyHide(): void {
    this.setBankRuptcyActive(false);
  }

  private loadView(): Promise<CannonBankRuptcyView | null> {
    return this.seat.spawnScript('fish/cannon/bankRuptcyView', CannonBankRuptcyView, {
      parent: this.seat.p_bankRuptcy,
      sameName: 'keep',
    });
  }
}
