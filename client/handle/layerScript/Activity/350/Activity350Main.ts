/*
 * Lists packs one to a row, all drawn from a single server reply kept in _data. A row whose id has
 * pack info gets the shared buy button; a row without it shows a description instead, and its
 * button sends a claim request. That claim is given askPage as its refresh, so the rows are drawn
 * anew from what the server then reports.
 */
import { SQConstanVals } from '@game/client/handle/layerScript/shenQi/ShenQiConstanvals';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BuyBtn } from '@game/client/util/Components/buy/BuyBtn';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type YueDuLiBaoPageResp } from '@game/common/proto';
import { bind, bindAll, Font, Label, List, type Node, Sprite, SpriteFrame } from '@game/engine';

const FREE = '0';
const BADGE_AT = { x: 392, y: 220 };

/** The month's packs, and a surprise for nothing. */
export class Activity350Main extends WebsocketComponent {
  p_list = bind(List);
  /** By the colour of a row. */
  p_libaoIconSpf = bindAll(SpriteFrame);
  p_titleBgSpf = bindAll(SpriteFrame);
  p_awardBgSpf = bindAll(SpriteFrame);
  p_fnt = bindAll(Font);
  /** Of a price in tickets, and of the free pack's 0, which reads as "免费". */
  p_priceFnt = bindAll(Font);
  /** By its tag, from 1. */
  p_tehuiSpf = bindAll(SpriteFrame);

  private _data: YueDuLiBaoPageResp | null = null;

  override onLoad(): void {
    this.listen(CmdCode.YUE_DU_LI_BAO_PAGE, buildProto.YueDuLiBaoPageResp, this.showPage);
    this.askPage();
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.ACTIVITY_350);
  }

  listCall(row: Node, index: number): void {
    const item = this._data?.itemList.at(index);
    if (!item) return;
    const { liBaoId, color, leftTimes, tag, desc } = item;
    const pack = GameUtil.getGiftPackPropInfo(liBaoId);
    // The server tells how many purchases are left and not how many were made, so the bought count
    // is put at 0: with 3 left the offer is 0 of 3.
    const offer = { currentBuyCnt: 0, maxBuyCnt: leftTimes, img: SPECIALSHOPICONPATH.meiyue };
    void this.loadSpriteFrame(`fish/activity/350/textures/bg${color}`, row.get('bglv', Sprite));
    row.get('libaoIcon', Sprite).spriteFrame = this.p_libaoIconSpf[color];
    row.get('titleBg', Sprite).spriteFrame = this.p_titleBgSpf[color];
    row.get('shengyucishu/lb', Label).string = `${leftTimes}次`;
    // A tag of 0 means no badge, so the pictures are read from 1 upwards.
    row.get('tehui').active = tag > 0;
    if (tag > 0) row.get('tehui', Sprite).spriteFrame = this.p_tehuiSpf[tag];
    // Missing pack info is what marks a row as free here, and each draw sets both halves so that
    // exactly one shows.
    row.get('jingxiNode').active = pack === null;
    row.get('otherNode').active = pack !== null;
    const price = row.get('buyBtnB/ly');
    price.get('quan').active = pack !== null;
    price.get('lb', Label).font = this.p_priceFnt[pack ? 0 : 1];
    if (!pack) {
      row.get('jingxiNode/desc', Label).string = desc;
      // This branch returns before setBuyPackgeGiftBtnB, so the button is shown and filled by
      // hand.
      row.get('buyBtnB').active = true;
      return row.get('buyBtnB', BuyBtn).setDataB({ ...offer, price: 0, dj: undefined, call: () => this.claimFree() });
    }
    const title = row.get('otherNode/titlePrice', Label);
    const cells = row.get('otherNode/ly').children;
    title.font = this.p_fnt[color];
    title.string = pack.name;
    GameUtil.setAwardIconComponent(cells, pack.awards);
    for (const cell of cells) cell.component(Sprite).spriteFrame = this.p_awardBgSpf[color];
    GameUtil.setBuyPackgeGiftBtnB(row.get('buyBtnB'), liBaoId, offer);
  }

  private claimFree(): void {
    void playTurn(this, request(CmdCode.YUE_DU_LI_BAO_FREE, buildProto.ActAwardResp), {
      refresh: () => this.askPage(),
    });
  }

  private askPage(): void {
    this.sendLoginMsg(CmdCode.YUE_DU_LI_BAO_PAGE);
  }

  private showPage(page: YueDuLiBaoPageResp): void {
    this._data = page;
    this.p_list.numItems = page.itemList.length;
    if (page.itemList.length === 0) return;
    // The free pack cannot stand for the badge, so the first id other than "0" is taken: a list of
    // "0", "12", "13" gives "12".
    void GameUtil.addShenQiBonusInfoViewV2(this, {
      childNode: this.node,
      dj: page.itemList.find(({ liBaoId }) => liBaoId !== FREE)?.liBaoId ?? '',
      viewType: SQConstanVals.viewType.YDCZ,
      pos: BADGE_AT,
    });
  }
}
