/*
 * Fills the cells of the gift tab from the server's list of packs and starts the purchase of the
 * one that is clicked. The page is kept in `_data`, because `buyGift` gets just a slot number from
 * the button and must look up the pack's id and remaining count there. Cell, info and button share
 * that slot number, so their order must agree.
 */
import { chestOf } from '@game/client/handle/layerScript/Activity/kit/PackPage';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { tell } from '@game/client/util/shorthands';
import type { SeasonJiuZhouLibaoResp } from '@game/common/proto';
import { bind, type ClickEvent, Label, Node } from '@game/engine';
import { Season5PreViewEnum } from './Season5PreData';

/** The province war's packs, three of them a few times a day. */
export class Season5PreGift extends ActivitySubContentBaseComponent<SeasonJiuZhouLibaoResp> {
  gifts = bind(Node);
  override subIndex: number = Season5PreViewEnum.GIFT;

  private _data?: SeasonJiuZhouLibaoResp;

  setData(data: SeasonJiuZhouLibaoResp): void {
    this._data = data;
    this.initView(data);
  }

  buyGift({ target }: ClickEvent, slot: string): void {
    GameUtil.unMadClick(target);
    // No page yet, or a slot beyond the list, falls back to 0 and 0, which ends in the same tip as
    // a sold-out pack.
    const { id = 0, remain = 0 } = this._data?.infos[Number(slot)] ?? {};
    const pack = GameUtil.getGiftPackPropInfo(id);
    if (!pack || remain === 0) return tell('今日剩余购买次数不足');
    GameUtil.buyTicketPackage(pack.cid, chestOf(Number(slot)));
  }

  initView({ infos }: SeasonJiuZhouLibaoResp): void {
    this.gifts.children.forEach((cell, slot) => {
      const info = infos[slot];
      const pack = info && GameUtil.getGiftPackPropInfo(info.id);
      cell.active = Boolean(pack);
      if (!pack) return;
      cell.get('times/times', Label).string = String(info.remain);
      cell
        .get('price', BuyBtnPlus)
        .setBtnTitle(String(pack.price))
        .setBtnInteractable(info.remain > 0);
      // Row 1 comes before row 2 in the flat list, so the awards' order runs on from one row to
      // the next.
      const cells = ['1', '2'].flatMap(row => cell.get(`awards/${row}`).children);
      GameUtil.setAwardIconComponent(cells, pack.awards);
    });
  }
}
