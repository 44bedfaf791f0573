/*
 * Lists the assistant's gifts by stage with their claim state, and claims them with a single
 * request. refreshPage redraws the whole page from a reply; after a claim the base class has the
 * layer renew it, so nothing is changed locally. The other two buttons lead elsewhere, to the
 * assistant's view and to the drill tab.
 */
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { ensureChildren } from '@game/client/util/pure/nodes';
import { open } from '@game/client/util/shorthands';
import { ClaimStatus } from '@game/common/data/claims';
import { buildProto, CmdCode, type LeagueGiftsPage } from '@game/common/proto';
import { bind, Label, Node, Prefab } from '@game/engine';
import { isClaimable } from '../Activity417Data';
import { views } from '../views';
import { leagueProto, SupplyPage } from './leagueProto';

/** The first assistant's gifts, one for each of her levels. */
export class leaguePlayer extends leagueProto<LeagueGiftsPage> {
  level = bind(Label);
  status = bind(Label);
  content = bind(Node);
  rowPrefab = bind(Prefab);
  claimMask = bind(Node);

  protected override rule = [
    '1. 雇佣小师妹后，每天都可领取她的馈赠。',
    '2. 补给等级与助理等级均达到要求，即可解锁对应等级的馈赠。',
    '3. 馈赠每日0点重置，请及时领取。',
  ];

  onBtnHire(): void {
    this.unlessLocked(() => open(views.LeagueMatchAssistant, true));
  }

  onBtnUpgrade(): void {
    // Without a layer around the page the click has no effect.
    this.unlessLocked(() => this.layer?.setToPage(SupplyPage.drill));
  }

  onBtnGetAll(): void {
    this.claim(request(CmdCode.XXLS_GIFTS_RCV_AWARD, buildProto.LeagueAssistantGiftRcvAwards));
  }

  /**
   * No days left is read as not hired, whatever the assistant's level.
   */
  override refreshPage({ assistantLevel, leftDays, giftsList }: LeagueGiftsPage): void {
    this.level.string = `${assistantLevel}`;
    this.status.string = leftDays === 0 ? '未雇佣' : '已雇佣';
    // The mask covers the claim button unless at least one gift can be claimed; an empty list
    // keeps it covered.
    this.claimMask.active = !giftsList.some(isClaimable);
    ensureChildren(this.content, giftsList.length, this.rowPrefab, (row, index) => {
      const { stage, awards, status } = giftsList[index];
      GameUtil.setAwardIconComponent([row], awards);
      // The mask goes by the order of the statuses and covers those above CLAIMABLE, while the
      // second mark is for CLAIMED alone.
      row.get('mask').active = status > ClaimStatus.CLAIMABLE;
      row.get('ylq').active = status === ClaimStatus.CLAIMED;
      row.get('name', Label).string = `${stage}级馈赠`;
    });
  }
}
