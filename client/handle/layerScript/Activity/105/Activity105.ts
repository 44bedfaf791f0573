/*
 * Drives a festival gift page from two sources: a '#'-separated string in the activity's listing
 * gives the festival's name and state, and a server reply gives its date and description. onLoad
 * reads the string and registers both listeners before start sends the queries they answer. The
 * state picks one of two panels, today's or the next festival's, and on the day itself a second
 * query decides whether the claim button works. A successful claim turns that button off.
 */
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type LoginServerFestivalContentResp } from '@game/common/proto';
import { bind, Button, Label, Node } from '@game/engine';
import { CentrePage } from '../centre/CentrePage';

const IS_TODAY = '1';

const giftClaim = () =>
  request(CmdCode.LOGIN_FESTIVAL_PRIZE_GET, buildProto.LoginServerFestivalPrizeGetResp, null, undefined, {
    // The gift's id is the second '#' part of the reply's festival: 'x#1005' gives id 1005 with
    // count 1. A refused claim gives an empty list.
    awardsOf: ({ isok, festival }) => (isok ? [{ id: parseInt(festival.split('#')[1], 10), count: 1 }] : []),
  });

/** A gift on each day of a festival, and on other days the date of the next. */
export class Activity105 extends CentrePage {
  mainNode = bind(Node);
  nextDayNode = bind(Node);
  nextFesName = bind(Label);
  nextFesTime = bind(Label);
  todayNode = bind(Node);
  currFesName = bind(Label);
  currFesTime = bind(Label);
  getBtn = bind(Button);
  detailNode = bind(Node);
  detailTitle = bind(Label);
  detailConten = bind(Label);
  festivalName = '';
  festivalStatus = '';

  override onLoad(): void {
    const parts = this.listed.at(0)?.extroinfo.split('#') ?? [];
    // With fewer than two parts both fields stay empty, so the state is not '1' and start shows
    // the next-day panel.
    if (parts.length >= 2) [this.festivalName, this.festivalStatus] = parts;
    this.listen(CmdCode.QUERY_FESTIVAL_CONTENT, buildProto.LoginServerFestivalContentResp, this.showContent);
    this.listen(
      CmdCode.LOGIN_FESTIVAL_PRIZE_CHECK,
      buildProto.LoginServerFestivalPrizeCheckResp,
      ({ isok }) => (this.getBtn.interactable = isok),
    );
  }

  override start(): void {
    ask(CmdCode.QUERY_FESTIVAL_CONTENT);
    this.nextFesName.string = this.currFesName.string = this.detailTitle.string = this.festivalName;
    this.todayNode.active = this.festivalStatus === IS_TODAY;
    this.nextDayNode.active = !this.todayNode.active;
    if (this.todayNode.active) ask(CmdCode.LOGIN_FESTIVAL_PRIZE_CHECK);
  }

  onClickGetAward(): void {
    void playTurn(this, giftClaim(), {
      show: ({ isok }) => isok && (this.getBtn.interactable = false),
      present: GameUtil.GetReward,
      refresh: () => GameUtil.sendNewRedPointReq(this.actType),
    });
  }

  onClickDetail(): void {
    this.mainNode.active = false;
    this.detailNode.active = true;
  }

  onClickBack(): void {
    this.mainNode.active = true;
    this.detailNode.active = false;
  }

  private showContent({ beginTime, content }: LoginServerFestivalContentResp): void {
    // The defaults keep the word undefined out of the label: '2024-5-1' gives 2024年5月1日, while a
    // bare '2024' gives 2024年月日.
    const [year, month = '', day = ''] = beginTime.split('-');
    this.nextFesTime.string = this.currFesTime.string = `${year}年${month}月${day}日`;
    this.detailConten.string = content;
  }
}
