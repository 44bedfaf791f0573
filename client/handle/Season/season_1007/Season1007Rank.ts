/*
 * Shows the ranking of the climb and the player's own standing. One answer from the server fills
 * everything: its first places go to the cups, the rest to the list, and the player's own fields
 * to `myRank`. Cups and list rows are drawn by the same `initRankItem`, so they need the same
 * child nodes.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { newRankItem } from '@game/client/util/Components/rows/newRankItem';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type SeasonJsjctRanker, type SeasonJsjctRankPage } from '@game/common/proto';
import { bind, bindAll, List, Node, Sprite } from '@game/engine';

const UNLISTED = -1;

/** Who has climbed highest: the first three on cups, the others in a list. */
export class Season1007Rank extends WebsocketComponent {
  rankList = bind(List);
  myRank = bind(Node);
  cupNode = bindAll(Node);

  private ranks: readonly SeasonJsjctRanker[] = [];

  override onLoad(): void {
    this.listen(CmdCode.SEASON_JSJCT_RANK_PAGE, buildProto.SeasonJsjctRankPage, this.initView);
    this.sendLoginMsg(CmdCode.SEASON_JSJCT_RANK_PAGE);
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  listCall(row: Node, index: number): void {
    this.initRankItem(row, this.ranks[index]);
  }

  private initView(page: SeasonJsjctRankPage): void {
    const cups = page.ranks.slice(0, this.cupNode.length);
    // With three cups and ten ranks, the list gets seven, and its row 0 is the fourth rank. With
    // two ranks, the third cup shows `nothing` and the list stays empty. `listCall` reads this
    // field, so it is set before `numItems`.
    this.ranks = page.ranks.slice(cups.length);
    this.cupNode.forEach((cup, place) => {
      cup.get('touxiang').active = Boolean(cups[place]);
      cup.get('nothing').active = !cups[place];
      if (cups[place]) this.initRankItem(cup, cups[place]);
    });
    this.rankList.numItems = this.ranks.length;
    this.initMyRank(page);
  }

  /** A place that nobody holds yet shows what it wins all the same. */
  private initRankItem(row: Node, { rankDesc, userId, headImage, nickname, nobleLv, award }: SeasonJsjctRanker): void {
    // A `userId` of 0 marks a place without a holder. Rank and award are still drawn, while name,
    // noble level and head are left out.
    const isEmpty = userId === 0;
    const item = row.component(newRankItem);
    item.RankIndex = rankDesc;
    item.Nick = nickname;
    item.Award = award;
    item.NobleIcon = isEmpty ? undefined : nobleLv;
    item.nick.node.active = !isEmpty;
    row.get('wait').active = isEmpty;
    this.initHeadImage(row, headImage, isEmpty);
  }

  private initHeadImage(row: Node, head: string, isEmpty = false): void {
    const picture = row.get('touxiang/icon_mask/icon', Sprite);
    row.get('touxiang/nobody').active = isEmpty;
    // Cleared so that a row drawn before does not keep the head of its earlier player.
    if (isEmpty) picture.spriteFrame = null;
    else GameUtil.newLoadHead(this, picture, head);
  }

  private initMyRank({ myFloor, myNickname, myAward, myNobleLv }: SeasonJsjctRankPage): void {
    const item = this.myRank.component(newRankItem);
    // A `myFloor` of 35 is shown as that floor, and -1 as not being on the list.
    item.RankIndex = myFloor === UNLISTED ? '未上榜' : `闯关:${myFloor}重天`;
    item.Nick = myNickname;
    item.Award = myAward;
    item.NobleIcon = myNobleLv;
    this.myRank.get('nothing').active = myAward.length === 0;
    // The page brings no head for the player, so it is taken from the local user info, as the
    // string that `initHeadImage` expects.
    this.initHeadImage(this.myRank, String(GameUtil.userInfo.wFaceID));
  }
}
