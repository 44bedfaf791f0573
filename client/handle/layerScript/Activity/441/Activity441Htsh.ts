/*
 * Shows the party pass and the prices of its two paid lines. The pass data comes through the base
 * page, while the packs come by a command of their own that onLoad sends. The two answers may
 * arrive in either order, so both paths end in showPrices, which draws once it has both. Buying
 * hands the pass state and the packs on to the gift view.
 */
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type PartyLibaoInfoResp, type PartyPage } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { PartyPassPage } from '../dragonBoats/PartyPassPage';
import { Activity441SubMsgMap, Activity441SubViewConfig, Activity441ViewEnum } from './Activity441Data';

export class Activity441Htsh extends PartyPassPage {
  previewAward = bind(Node);
  /** For each paid line, a node with the faces "buy" and "already". */
  price = bind(Node);

  protected page = Activity441SubMsgMap[Activity441ViewEnum.HTSH];
  protected commands = { award: CmdCode.DWZB_PARTY_AWARD, task: CmdCode.DWZB_PARTY_TASK };
  protected override afterTurn = [CmdCode.DWZB_PARTY_PAGE, CmdCode.DWZB_MAIN_PAGE];
  protected override playTab = Activity441ViewEnum.YYZB;

  private packs?: PartyLibaoInfoResp;

  override onLoad(): void {
    super.onLoad();
    // A later answer replaces the packs and redraws the prices, so the lines follow a change of
    // pack.
    this.listen(CmdCode.DWZB_PARTY_LIBAO, buildProto.PartyLibaoInfoResp, packs => {
      this.packs = packs;
      this.showPrices();
    });
    this.sendLoginMsg(CmdCode.DWZB_PARTY_LIBAO);
  }

  /**
   * Does nothing before the pass data is there. The packs may still be undefined then, so the gift
   * view must cope with an empty info.
   */
  onBuyGift(): void {
    if (this.data) open(Activity441SubViewConfig.ACT441_GIFT, { ...this.passOf(this.data), info: this.packs });
  }

  /**
   * Adds the preview node to the parts of the base and keeps the others.
   */
  protected override get parts() {
    return { ...super.parts, preview: this.previewAward };
  }

  protected override scrollToLevel(level: number): void {
    // The reached level comes first, and the next one is in sight too.
    this.list.pointOut(level - 1, 0);
  }

  protected override initView(data: PartyPage): void {
    super.initView(data);
    this.showPrices();
  }

  /**
   * Child 0 of the price node belongs to lb1 and child 1 to lb2, so the order of the children
   * matters.
   */
  private showPrices(): void {
    if (!this.data || !this.packs) return;
    const { lb1State, lb2State } = this.passOf(this.data);
    const { lb1, lb2 } = this.packs;
    this.price.children.forEach((line, index) => {
      showOnly(line, [lb1State, lb2State][index] ? 'already' : 'buy');
      // A pack without price information gets -1, and the button then reads "-1".
      const price = GameUtil.getGiftPackPropInfo([lb1, lb2][index])?.price ?? -1;
      line.get('buy', BuyBtnPlus).setBtnTitle(String(price));
    });
  }
}
