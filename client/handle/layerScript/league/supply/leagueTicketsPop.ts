/*
 * Offers the paid tiers side by side with their contents, and closes by hiding its node, which
 * therefore stays loaded. leagueManage's getPopData can switch such a node on and fill it from the
 * last page it kept.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type LeagueSupplyPage } from '@game/common/proto';
import { bindAll, Node } from '@game/engine';
import { offerPack, showAwards } from '../drawing';
import { leagueProto } from './leagueProto';

/** Sells the two paid tiers. */
export class leagueTicketsPop extends leagueProto<LeagueSupplyPage> {
  sides = bindAll(Node);

  override onLoad(): void {
    // A hidden pop-up skips the reply and is filled when it is next opened.
    this.listen(
      CmdCode.XXLS_SUPPLY_PAGE,
      buildProto.LeagueSupplyPage,
      page => this.node.active && this.refreshPage(page),
    );
  }

  override refreshPage({ giftList }: LeagueSupplyPage): void {
    giftList.slice(0, this.sides.length).forEach(({ jfd, hasBought }, index) => {
      offerPack(this.sides[index].get('buyBtnB'), jfd, hasBought, 1);
      // A pack without known contents shows an empty row of awards.
      showAwards(this.sides[index].get('content'), GameUtil.getGiftPackPropInfo(jfd)?.awards ?? []);
    });
  }

  onBtnBuy(): void {
    this.exit();
  }

  exit(): void {
    this.node.active = false;
  }
}
