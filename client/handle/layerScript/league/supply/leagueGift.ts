/*
 * Writes the supply's packs into rows that already exist, matched by index, each with its awards,
 * their worth in beans and its buy button. A page with another number of packs is logged and left
 * undrawn.
 */
import { amountText } from '@game/client/util/amountText';
import { GameUtil } from '@game/client/util/GameUtil';
import type { LeagueSupplyLibaoPage } from '@game/common/proto';
import { bind, Label, log, Node } from '@game/engine';
import { offerPack, showAwards } from '../drawing';
import { leagueProto } from './leagueProto';

export const GIFT_PACKS = 4;

/** The supply's four packs. */
export class leagueGift extends leagueProto<LeagueSupplyLibaoPage> {
  _content = bind(Node);

  override refreshPage({ libaos }: LeagueSupplyLibaoPage): void {
    if (libaos.length !== GIFT_PACKS)
      return log.warn('configTable gift count is not four! at leagueGift -> refreshPage');
    if (!this._content.isValid) return log.warn('_content is false Valid ! at leagueGift -> refreshPage');
    libaos.forEach(({ lbId, bought, limit }, index) => {
      const row = this._content.children[index];
      const awards = GameUtil.getGiftPackPropInfo(lbId)?.awards ?? [];
      const beans = GameUtil.getAwardAllScore(awards);
      // A limit of 0 means none: the text says so, the mask stays off, and the button gets
      // `Infinity`, which no number of purchases reaches.
      row.get('descript', Label).string = limit ? `每日限购（${bought}/${limit}）` : '不限购';
      row.get('bt_mask').active = limit > 0 && bought >= limit;
      row.get('allCanGet', Label).string = `到手${amountText(beans)}`;
      offerPack(row.get('buyBtnB'), lbId, bought, limit || Infinity);
      showAwards(row.get('content'), awards);
    });
  }
}
