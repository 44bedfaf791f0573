/*
 * Draws the exchange offers as a list and trades the league's currency for the one whose button
 * was clicked. refreshPage stores the offers, showOffer draws a row from them by index, and
 * onBtnGetCard uses the same index to find the id to send. Rows and offers must therefore keep the
 * same order.
 */
import { countTextOf } from '@game/client/handle/layerScript/Activity/awardText';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ClaimStatus } from '@game/common/data/claims';
import {
  buildProto,
  CmdCode,
  type LeagueExchangeOffer,
  type LeagueExchangePage,
  type LeagueExchangeResp,
} from '@game/common/proto';
import { bind, Button, type ClickEvent, Label, List, type Node } from '@game/engine';
import { views } from '../views';
import { leagueProto } from './leagueProto';

/**
 * The reply holds one award or none, whereas the turn works with a list.
 */
const awardsOf = ({ award }: LeagueExchangeResp) => (award ? [award] : []);

/** Exchanges the league's currency, within daily limits. */
export class leagueTeam extends leagueProto<LeagueExchangePage> {
  held = bind(Label);
  list = bind(List);

  protected override rule = [
    '1. 消耗仙玉可兑换各种奖励。',
    '2. 每种奖励每天的兑换次数有限，每日0点重置。',
    '3. 仙玉来自捕鱼掉落、试炼、军饷与补给奖励。',
    '4. 联赛商店每天可免费领取仙玉，也有礼包出售。',
  ];
  private offers: readonly LeagueExchangeOffer[] = [];

  onBtnShop(): void {
    this.unlessLocked(() => open(views.LeagueMatchShop));
  }

  onBtnGetCard({ target }: ClickEvent): void {
    // The row is found from the clicked node, so the button needs no id of its own.
    const { id } = this.offers[this.list.indexOf(target)];
    this.claim(
      request(CmdCode.XXLS_EXCHANGE, buildProto.LeagueExchangeResp, buildProto.LeagueExchangeReq, { id }, { awardsOf }),
    );
  }

  override refreshPage({ item, exchangeList }: LeagueExchangePage): void {
    this.held.string = countTextOf(item);
    // Stored before the row count is set, because showOffer reads the offers when a row is drawn.
    this.offers = exchangeList;
    this.list.numItems = exchangeList.length;
  }

  showOffer(row: Node, index: number): void {
    const { awards, costItem, hasExchange, dailyLimit, state } = this.offers[index];
    row.get('times', Label).string = `${hasExchange}/${dailyLimit}`;
    GameUtil.setAwardIconComponent([row.get('award')], awards ? [awards] : []);
    // Only a claimable offer can be clicked; any other status gets the mask and a disabled button.
    row.get('mask').active = state !== ClaimStatus.CLAIMABLE;
    row.get('btn', Button).interactable = state === ClaimStatus.CLAIMABLE;
    row.get('btn/ly/count', Label).string = `${costItem}`;
  }
}
