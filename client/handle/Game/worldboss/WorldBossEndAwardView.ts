/*
 * Shows the result of a world boss fight as two rankings, one of players and one of clubs, with
 * the own row apart from each list. The data comes with the popped view, and two toggles decide
 * which ranking is visible. Both kinds of row come from one prefab through `makeRow`, and the row
 * script tells them apart by the club fields.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { amountText } from '@game/client/util/amountText';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import type { WBossClubEndItem, WBossGameOverResp, WBossUserEndItem } from '@game/common/proto';
import { bind, Label, Layout, Node, Prefab, ScrollView, Toggle } from '@game/engine';
import { EndRow } from '../bossWar/shared/EndRow';
import { UNRANKED } from '../bossWar/shared/texts';
import { views } from './views';

/** A player's row, or with a club's level and score a club's. */
export class WorldBossEndAwardItemScript extends EndRow {
  lb_none = bind(Label);

  /**
   * Both stay null on a player's row, and `onLoad` uses that to choose what it shows.
   */
  clubLev: number | null = null;
  clubScore: number | null = null;

  override onLoad(): void {
    const { clubLev, clubScore } = this;
    super.onLoad();
    if (clubLev) void this.loadSpriteFrame(`/fish/club/tc_club_level/hz_${clubLev}`, this.p_head);
    if (clubScore) this.addIcon(ConstantVals.PROPDATA_LUCKYSCORE, amountText(clubScore));
    // The label stands for "no award". An unranked row has it in any case; otherwise a club is
    // judged by its score and a player by the number of awards. The `??` matters here: a club
    // score of 0 must count as 0 and not fall through to the awards.
    this.lb_none.node.active = this.rank === UNRANKED || (clubScore ?? this.award.length) === 0;
  }
}

/** The final ranks of players and clubs, each built when it is first shown. Closing it leaves the room. */
export class WorldBossEndAwardView extends ResourceKeepComponent {
  p_scrollviewPerson = bind(ScrollView);
  p_scrollLayout = bind(Layout);
  p_myNode = bind(Node);
  p_scrollviewClub = bind(ScrollView);
  p_scrollClubLayout = bind(Layout);
  p_myClubNode = bind(Node);
  p_item = bind(Prefab);
  p_togglePerson = bind(Toggle);
  p_toggleClub = bind(Toggle);

  override onLoad(): void {
    this.refreshUI();
  }

  refreshUI(): void {
    const { data } = PopDataLayer.of(this, views.WORLDBOSSSENDAWARD);
    // Each list is switched together with its own row, straight from the toggles, so the toggles
    // are the only state to keep.
    this.p_scrollviewPerson.node.active = this.p_myNode.active = this.p_togglePerson.isChecked;
    this.p_scrollviewClub.node.active = this.p_myClubNode.active = this.p_toggleClub.isChecked;
    if (this.p_myNode.active && this.p_myNode.children.length === 0) this.refreshPerson(data);
    if (this.p_myClubNode.active && this.p_myClubNode.children.length === 0) this.refreshClub(data);
  }

  refreshPerson({ userRank, myRank }: WBossGameOverResp): void {
    for (const entry of userRank) this.p_scrollLayout.node.addChild(this.getItem(entry, false));
    if (myRank) this.p_myNode.addChild(this.getItem(myRank, true));
  }

  refreshClub({ clubRank, myClubRank }: WBossGameOverResp): void {
    for (const entry of clubRank) this.p_scrollClubLayout.node.addChild(this.getClubItem(entry, false));
    if (myClubRank) this.p_myClubNode.addChild(this.getClubItem(myClubRank, true));
  }

  /**
   * Player names are masked before they are shown, while club names below are passed on as they
   * are.
   */
  getItem({ rank, nickname, headIcon, totalDamage, awards }: WBossUserEndItem, isMe: boolean): Node {
    return this.makeRow({
      rank,
      nickName: GameUtil.maskName(nickname),
      head: headIcon,
      score: totalDamage,
      award: awards,
      isMe,
    });
  }

  /**
   * The club's fund goes in as `clubScore`, so it becomes the row's award icon, and the damage
   * fills the same score field as for a player.
   */
  getClubItem({ rank, clubName, clubLv, totalDamage, clubFund }: WBossClubEndItem, isMe: boolean): Node {
    return this.makeRow({ rank, nickName: clubName, clubLev: clubLv, score: totalDamage, clubScore: clubFund, isMe });
  }

  onCheckBoxClick(): void {
    this.refreshUI();
  }

  closeClick(): void {
    GameUtil.gameBackHall();
  }

  private makeRow(fields: Partial<WorldBossEndAwardItemScript>): Node {
    const row = this.p_item.instantiate();
    // The fields are set before the caller adds the row to its parent, because the row's `onLoad`
    // reads them and does not look again.
    Object.assign(row.component(WorldBossEndAwardItemScript), fields);
    return row;
  }
}
