/*
 * Asks for the rank of the room type that the opener passed, then shows the list together with the
 * player's own rank, merit and award. The rows are kept in a field because the list draws them
 * later by index through onRankItemRender.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { closeViews, open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type LeagueFightRankPageResp, type LeagueFightRankRow } from '@game/common/proto';
import { bind, Label, List, Node } from '@game/engine';
import { showAwards } from '../drawing';
import { views } from '../views';
import { FightRankItem } from './FightRankItem';

/** The battle rank of one kind of room. */
export class BattleRanks extends WebsocketComponent {
  myRank = bind(Label);
  notRanked = bind(Node);
  myPower = bind(Label);
  titleAward = bind(Node);
  list = bind(List);

  private rows: readonly LeagueFightRankRow[] = [];

  override start(): void {
    const roomType = PopDataLayer.of(this, views.LeagueBattleRanks).data;
    this.listen(CmdCode.XXLS_FIGHT_RANK, buildProto.LeagueFightRankPageResp, this.onFightRankListResp);
    this.sendLoginMsg(CmdCode.XXLS_FIGHT_RANK, buildProto.LeagueFightRankPageReq, { roomType });
  }

  readonly onButtonGotoHire = () => open(views.LeagueMatchAssistant);
  readonly onButtonClose = () => closeViews(views.LeagueBattleRanks);

  onFightRankListResp({ rankList, myRank, myScore, additionalPower }: LeagueFightRankPageResp): void {
    // The rows are replaced before the count, so a row that is drawn on that assignment reads the
    // new list.
    this.rows = rankList;
    this.list.numItems = rankList.length;
    this.myRank.string = `${myRank}`;
    // A rank of 0 or below means the player is not ranked, and the number gives way to the other
    // node.
    this.myRank.node.active = myRank > 0;
    this.notRanked.active = myRank <= 0;
    this.myPower.string = `${myScore}kj${additionalPower}`;
    // The list has to be in rank order from 1, so rank 3 is read at index 2. Rank 0 or a rank
    // beyond the list's end finds nothing, which hides the award block.
    const own: LeagueFightRankRow | undefined = rankList[myRank - 1];
    this.titleAward.active = own !== undefined;
    showAwards(this.titleAward.get('awards'), own?.awards ?? []);
  }

  onRankItemRender(row: Node, index: number): void {
    row.component(FightRankItem).updateRankItem(this.rows[index]);
  }
}
