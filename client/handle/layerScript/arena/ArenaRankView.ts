/*
 * Shows two boards behind two tabs, today's ranking and the champions of past weeks. Both are
 * requested when the view loads, so changing tabs merely swaps the tab pictures and the visible
 * panel. An answer clears its list and builds the rows anew, which lets it arrive more than once
 * without doubling them. The player's own figures and the newest champion have fixed labels
 * outside the lists.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import type * as Proto from '@game/common/proto';
import { bind, Label, Node, Prefab, Sprite } from '@game/engine';
import { ArenaRankItemView } from './ArenaRankItemView';
import { rankText } from './arenaShared';
import { ArenaWeekItemView } from './ArenaWeekItemView';

/**
 * The chosen tab gets the picture ending in _yellow and the other one the plain picture.
 */
const tabPicture = (isChosen: boolean) => `/fish/common1/btn_common207x70${isChosen ? '_yellow' : ''}`;

/** Today's board and the weeks' champions. */
export class ArenaRankView extends WebsocketComponent {
  p_toDayRankBtn = bind(Sprite);
  p_toWeekRankBtn = bind(Sprite);
  p_toDayRank = bind(Node);
  p_toWeekRank = bind(Node);

  p_rankScrollView = bind(Node);
  p_rankItemPreab = bind(Prefab);
  p_myRank = bind(Label);
  p_myVip = bind(Sprite);
  p_myNickName = bind(Label);
  p_myPlayerNumber = bind(Label);
  p_myMaxScore = bind(Label);

  p_rankWeekScrollView = bind(Node);
  p_rankWeekItemPreab = bind(Prefab);
  p_myWeekNickName = bind(Label);
  p_myWeekTime = bind(Label);
  p_myWeekMaxScore = bind(Label);

  /**
   * How many places of the day's board are asked for.
   */
  queryCount = 50;

  override onLoad(): void {
    this.listen(CmdCode.LOGIN_SERVER_ARENA_DAY_RANK, buildProto.LoginServerArenaRank, this.reciveArenaDayRank);
    this.listen(CmdCode.LOGIN_SERVER_ARENA_WEEK_RANK, buildProto.LoginServerArenaRankWeek, this.reciveArenaWeekRank);
    // The day's tab is chosen before any data is there, and the lists fill in as the answers come.
    this.toDayRankClick();
    this.queryRankData(this.queryCount);
    this.sendLoginMsg(CmdCode.LOGIN_SERVER_ARENA_WEEK_RANK);
  }

  toDayRankClick(): void {
    void this.switchContent(true);
  }

  toWeekRankClick(): void {
    void this.switchContent(false);
  }

  backClick(): void {
    closeViews(Views.ARENARANKVIEWMAIN);
  }

  private queryRankData(count: number): void {
    this.sendLoginMsg(CmdCode.LOGIN_SERVER_ARENA_DAY_RANK, buildProto.LoginServerArenaRankReq, { count });
  }

  private async switchContent(isDay: boolean): Promise<void> {
    // Both pictures are loaded together and the panels change after that, so the tabs and the
    // content switch at about the same time.
    await Promise.all([
      this.loadSpriteFrame(tabPicture(isDay), this.p_toDayRankBtn),
      this.loadSpriteFrame(tabPicture(!isDay), this.p_toWeekRankBtn),
    ]);
    // The view may have been closed while the pictures were loading.
    if (!this.isValid) return;
    this.p_toDayRank.active = isDay;
    this.p_toWeekRank.active = !isDay;
  }

  /**
   * The message holds the player's own figures at its top level and the board in items. The own
   * name is shown in full, whereas the rows mask theirs.
   */
  private reciveArenaDayRank(own: Proto.LoginServerArenaRank): void {
    this.p_myRank.string = rankText(own.rank);
    void this.loadSpriteFrame(GameUtil.vipBadge(GameUtil.checkVipLevel(own.vip)), this.p_myVip);
    this.p_myNickName.string = own.name;
    this.p_myPlayerNumber.string = `${own.count}`;
    this.p_myMaxScore.string = `${own.highestScore}`;
    this.p_rankScrollView.destroyAllChildren();
    // The rows follow the rank whatever order the server sends. toSorted leaves the message's own
    // array as it was.
    for (const { rank, vip, name, count, highestScore } of own.items.toSorted((a, b) => a.rank - b.rank)) {
      const row = this.p_rankItemPreab.instantiate().component(ArenaRankItemView);
      // The figures have to be on the row before it joins the list, because the row draws itself
      // from them in onLoad.
      Object.assign(row, { rank, vip, nickName: name, playerNumber: count, maxScore: highestScore });
      this.p_rankScrollView.addChild(row.node);
    }
  }

  private reciveArenaWeekRank({ items }: Proto.LoginServerArenaRankWeek): void {
    // The fixed labels get the same field names as a row component, so the loop below can write to
    // either without a second branch.
    const top = {
      p_myNickName: this.p_myWeekNickName,
      p_myTime: this.p_myWeekTime,
      p_myMaxScore: this.p_myWeekMaxScore,
    };
    this.p_rankWeekScrollView.destroyAllChildren();
    const newRow = () =>
      this.p_rankWeekScrollView.addChild(this.p_rankWeekItemPreab.instantiate()).component(ArenaWeekItemView);
    items.forEach(({ name, score, beginDate, endDate }, index) => {
      // The first item goes to the fixed labels and the others get rows: three items make two
      // rows. With no items the fixed labels keep their text and the list is empty.
      const row = index === 0 ? top : newRow();
      row.p_myNickName.string = GameUtil.maskName(name);
      row.p_myTime.string = `${beginDate}-${endDate}`;
      row.p_myMaxScore.string = `${score}`;
    });
  }
}
