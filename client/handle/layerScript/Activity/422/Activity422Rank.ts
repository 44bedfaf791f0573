/*
 * Lists the supporters of one team at a time, with the player's own line when the team shown is
 * theirs. Choosing a tab sets `shownTeam` and asks for that team's ranks. The reply is kept in
 * `ranks`, and setting the list's length makes it fill its rows from there through `listCall`.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { RankListItem } from '@game/client/util/GameLogicCommon/RankListItem';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type MatchRank, type MatchRankResp } from '@game/common/proto';
import { bind, Label, List, type Node, ScrollView } from '@game/engine';
import { Activity422SubViewConfig } from './Activity422Data';

const LIST_WIDTH = 600;
const [HEIGHT_ALONE, HEIGHT_OVER_OWN_LINE] = [330, 290];
const NO_SHARE = '0.0';

/** The best supporters of each boat, with their shares of its prize pool. */
export class Activity422Rank extends WebsocketComponent {
  p_list = bind(List);
  p_myItem = bind(RankListItem);
  p_tagList = bind(TagList);
  p_scrollView = bind(ScrollView);

  private ranks: readonly MatchRank[] = [];
  private myTeam = 0;
  private shownTeam = 0;

  override onLoad(): void {
    this.myTeam = PopDataLayer.of(this, Activity422SubViewConfig.ACT422_RANK).data;
    this.listen(CmdCode.DW23_MATCH_RANK, buildProto.MatchRankResp, this.show);
    // Starts on the player's own team: team 2 is tab 1. No team, 0, would give -1 and is raised to
    // the first tab.
    this.p_tagList.setTagSelectEvent(
      (_tab, index) => {
        this.shownTeam = index + 1;
        this.sendLoginMsg(CmdCode.DW23_MATCH_RANK, buildProto.MatchRankReq, { team: this.shownTeam });
      },
      Math.max(0, this.myTeam - 1),
    );
    this.sendLoginMsg(CmdCode.DW23_MATCH_RANK, buildProto.MatchRankReq, {});
  }

  listCall(row: Node, index: number): void {
    const rank = this.ranks.at(index);
    if (rank) fill(row.component(RankListItem), rank);
  }

  onClose(): void {
    PopDataLayer.of(this).close();
  }

  private show({ ranks, myRank }: MatchRankResp): void {
    const own = this.myTeam === this.shownTeam ? myRank : null;
    // Must be set before `numItems`, because the rows are read from it.
    this.ranks = ranks;
    // The scroll view and its first child shrink together by 40, which makes room for the own
    // line.
    for (const node of [this.p_scrollView.node, this.p_scrollView.node.children[0]])
      node.setSize(LIST_WIDTH, own ? HEIGHT_OVER_OWN_LINE : HEIGHT_ALONE);
    this.p_list.numItems = ranks.length;
    this.p_myItem.node.active = own !== null;
    if (own) this.showOwn(own);
  }

  private showOwn(own: MatchRank): void {
    const { node, p_wsbNode, p_wjlNode } = this.p_myItem;
    fill(this.p_myItem, own);
    // A rank of -1 means unranked: the share of the pool is hidden and `p_wsbNode` appears
    // instead.
    node.get('ly/jiangchi').active = own.rank > -1;
    if (p_wsbNode) p_wsbNode.active = own.rank === -1;
    // `&&=` can turn the node off but not on, so it stays as filled just when the share is '0.0'.
    // The rate is text, and '0' would not match.
    if (p_wjlNode) p_wjlNode.active &&= own.rate === NO_SHARE;
  }
}

function fill(row: RankListItem, { nickname, val, rank, awards, rate }: MatchRank): void {
  row.setInfo(nickname, val, rank, null, awards);
  row.node.get('ly/jiangchi/num', Label).string = `${rate}%`;
}
