/*
 * Turns pearls into bombs, as many in one order as the player picks. It draws itself from the page
 * it is opened with and then follows each new one, such as the page that `compose` asks for. Every
 * change of the number passes through `refreshSynthesisNumLb`, which keeps it in range, so the
 * buttons need no checks of their own.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type ZhuQueWuKuResp } from '@game/common/proto';
import { bind, bindAll, Label, Sprite } from '@game/engine';
import { compose, showMaterial } from './composing';
import { RoseFinchComposeType, RoseFinchConstanVals } from './RoseFinchConstanVals';

/** The view in which dragon soul pearls become god bombs. */
export class RoseFinchWeaponStorageBom extends WebsocketComponent {
  p_synthesisNumLb = bind(Label);
  /** The pearls that are owned, and those that one bomb needs. */
  p_featherNumLb = bind(Label);
  /** The pearl's, and then the bomb's. */
  p_propIconAry = bindAll(Sprite);
  p_propNameAry = bindAll(Label);

  private _synthesisNum = 1;
  /**
   * The bombs that the owned pearls suffice for. It can be 0, while the chosen number is then
   * still 1.
   */
  private _synthesisMaxNum = 0;

  override onLoad(): void {
    this.listen(CmdCode.ZHU_QUE_WU_KU_PAGE, buildProto.ZhuQueWuKuResp, this.refreshInfo);
    this.refreshInfo(PopDataLayer.of(this, RoseFinchConstanVals.BomTips).data);
  }

  refreshInfo({ mt1ItemId, mt3ItemId, mt3Usercount, mt3NeedCount }: ZhuQueWuKuResp): void {
    // With 35 pearls at 10 a bomb this gives 3. The `|| 0` turns the NaN of 0 / 0 into 0.
    this._synthesisMaxNum = Math.floor(mt3Usercount / mt3NeedCount) || 0;
    this.refreshFeatherLb(mt3Usercount, mt3NeedCount);
    // Fits the old choice to the new maximum: after 3 bombs from 35 pearls, 5 pearls are left, the
    // maximum is 0 and the number drops to 1.
    this.refreshSynthesisNumLb(this._synthesisNum);
    [mt3ItemId, mt1ItemId].forEach((propId, slot) =>
      showMaterial(this, propId, this.p_propIconAry[slot], this.p_propNameAry[slot]),
    );
  }

  refreshFeatherLb(owned: number, needed: number): void {
    this.p_featherNumLb.string = `${owned}/${needed}`;
  }

  /** The count that is wanted, as far as the pearls allow, and never less than one. */
  checkAddOrReduceNum(wanted: number): number {
    // The lower bound is applied last and so wins over a maximum of 0. With a maximum of 3, a wish
    // for 4 gives 3 and one for 0 gives 1.
    return Math.max(1, Math.min(wanted, this._synthesisMaxNum));
  }

  refreshSynthesisNumLb(wanted: number): void {
    this._synthesisNum = this.checkAddOrReduceNum(wanted);
    this.p_synthesisNumLb.string = ` ${this._synthesisNum} `;
  }

  onClickSynthesisAdd(): void {
    this.refreshSynthesisNumLb(this._synthesisNum + 1);
  }

  onClickSynthesisReduce(): void {
    this.refreshSynthesisNumLb(this._synthesisNum - 1);
  }

  onClickSynthesisMin(): void {
    this.refreshSynthesisNumLb(1);
  }

  onClickSynthesisMax(): void {
    this.refreshSynthesisNumLb(this._synthesisMaxNum);
  }

  onClickSynthesis(): void {
    // The chosen number is at least 1 and cannot show the lack, so the maximum is asked.
    if (this._synthesisMaxNum === 0) tell('龙魂珠不足，合成失败');
    else compose(this, RoseFinchComposeType.GodBom, this._synthesisNum);
  }

  onClose(): void {
    PopDataLayer.of(this).close();
  }
}
