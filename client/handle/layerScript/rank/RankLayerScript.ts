/*
 * Shows one board for a kind and a day, both kept as fields and sent along with each request.
 * `showBoard` fills the own row from the reply and stores the others, which `renderRow` then draws
 * one by one. The rows' buttons come back as global events: a praise goes through `playTurn` and
 * then reloads the board, while a request to join a club is answered in `clubJoinInResp`. Replies
 * are drawn by the kind and day chosen at that moment.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { addComma } from '@game/client/util/math/amounts';
import { PropmultManager, withoutMarks } from '@game/client/util/PropmultManager';
import type { FeatureSwitch } from '@game/client/util/shorthands';
import { isOn, open, tell } from '@game/client/util/shorthands';
import { briefTip } from '@game/client/util/tips/briefTip';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { JoinResult, JoinWay } from '@game/common/data/clubs';
import {
  buildProto,
  CmdCode,
  type LabourUnionJoinResp,
  type LoginServerRankItem,
  type LoginServerRankResp,
} from '@game/common/proto';
import { bind, Button, escapeMarkup, events, Label, List, Node, RichText, Sprite } from '@game/engine';
import { RankItemScript, showAwardText } from './RankItemScript';

/**
 * The values go to the server as `rankDay`, and the day buttons pass them as text.
 */
const [YESTERDAY, TODAY] = [0, 1];
/**
 * The two kinds that are drawn differently: one counts milliseconds, the other lists clubs in
 * place of players.
 */
const [ONLINE_TIME, CLUBS] = [2, 8];

/** By the name of its tab. */
const KINDS: Record<string, { rankType: number; title: string; feature: FeatureSwitch }> = {
  CheckBox_1: { rankType: 4, title: 'wz_czjf', feature: 'feature_paihangbang_tuhao' },
  CheckBox_3: { rankType: 0, title: 'wz_hdyf', feature: 'feature_paihangbang_buyu' },
  CheckBox_4: { rankType: ONLINE_TIME, title: 'wz_zxsc', feature: 'feature_paihangbang_zaixian' },
  CheckBox_5: { rankType: 3, title: 'wz_hzcs', feature: 'feature_paihangbang_meiri' },
  CheckBox_6: { rankType: 5, title: 'wz_djjf', feature: 'feature_paihangbang_daoju' },
  CheckBox_7: { rankType: CLUBS, title: 'wz_hyd', feature: 'feature_isShow_huoyuedu' },
};

/**
 * 3661000 ms are 3661 seconds and give "01:01:01". Hours aren't wrapped into days, so 25 hours
 * read "25:00:00".
 */
function durationText(ms: number): string {
  const seconds = Math.floor(ms / 1000);
  const parts = [Math.floor(seconds / 3600), Math.floor((seconds % 3600) / 60), seconds % 60];
  return parts.map(part => `${part}`.padStart(2, '0')).join(':');
}

/** The older boards, on which players praise each other and join clubs. */
export class RankLayerScript extends WebsocketComponent {
  /** The tabs are its children. */
  mainScro = bind(Node);
  todayBtn = bind(Button);
  yestodayBtn = bind(Button);
  descBtn = bind(Node);
  descSp = bind(Node);
  nameSp = bind(Node);
  clubSp = bind(Node);
  scoreSp = bind(Sprite);
  rankScr = bind(List);
  myRankLab = bind(Label);
  myNameLab = bind(Label);
  myScoreab = bind(Label);
  myPraiseLab = bind(Label);
  myAwardLay = bind(Node);
  clubTipNode = bind(Node);
  clubTipTxt = bind(RichText);

  private rankType = 0;
  private rankDay = TODAY;
  private ranks: readonly LoginServerRankItem[] = [];
  private clubName = '';

  override onLoad(): void {
    this.listen(CmdCode.USERINFO_RANK_SHOW, buildProto.LoginServerRankResp, this.showBoard);
    this.listen(CmdCode.JOIN_LABOUR_UNION, buildProto.LabourUnionJoinResp, this.clubJoinInResp);
    events.on(ConstantVals.SENDPRAISE, this.sendPraise, this);
    events.on(ConstantVals.RANKJOINCLUB, this.sendJoinClub, this);
  }

  override start(): void {
    // Each tab has to be named like a key of `KINDS`; any other name would throw here.
    for (const tab of this.mainScro.children) tab.active = isOn(KINDS[tab.name].feature);
    this.scheduleOnce(() => {
      // Sets the day silently, so that choosing the tab on the next line sends the only request.
      this.onClickTodayOrYestoday(null, `${TODAY}`, true);
      this.onClickMainBtn(null, this.mainScro.children.find(tab => tab.active)?.name ?? '');
    }, 0.3);
  }

  onClickMainBtn(_: unknown, name: string): void {
    // A name without an entry keeps the current kind and falls back to the first title.
    const { rankType = this.rankType, title = 'wz_czjf' } = KINDS[name] ?? {};
    this.rankType = rankType;
    // The chosen tab can't be pressed again until another one is.
    for (const tab of this.mainScro.children) tab.component(Button).interactable = tab.name !== name;
    void this.loadSpriteFrame(`fish/ranking_list/res/${title}`, this.scoreSp);
    this.nameSp.active = rankType !== CLUBS;
    this.clubSp.active = rankType === CLUBS;
    this.updateRankList();
  }

  onClickTodayOrYestoday(_: unknown, day: string, isSilent = false): void {
    this.rankDay = Number(day);
    // The button of the shown day is disabled and the other one enabled. `descSp` goes with
    // yesterday, `descBtn` with today.
    this.todayBtn.interactable = this.descSp.active = this.rankDay === YESTERDAY;
    this.yestodayBtn.interactable = this.descBtn.active = this.rankDay === TODAY;
    if (!isSilent) this.updateRankList();
  }

  onClickRuleDesc(): void {
    open(ViewConstantVals.RANKRULE);
  }

  onClickClubTipSure(): void {
    this.clubTipNode.active = false;
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  renderRow(node: Node, index: number): void {
    const { rank, nickName, count, awards, thumbUp, userid } = this.ranks[index];
    const [row, name] = [node.component(RankItemScript), withoutMarks(nickName)];
    row.userID = userid;
    // The server counts ranks from 0, so rank 0 shows as 1.
    row.rankLab.string = `${rank + 1}`;
    // Players' names are masked, clubs' names are not.
    row.nameLab.string = this.rankType === CLUBS ? name : GameUtil.maskName(name);
    row.scoreLab.string = this.scoreText(count);
    showAwardText(row.awardLay, awards);
    // Yesterday's board shows the praise label, and today's club board the join button. On today's
    // other boards a `thumbUp` of -1 puts `praiseSp` in place of the button.
    if (this.rankDay === YESTERDAY) row.showStatus(row.praiseLab);
    else if (this.rankType === CLUBS) row.showStatus(row.joinBtn);
    else row.showStatus(thumbUp === -1 ? row.praiseSp : row.praiseBtn);
  }

  private updateRankList(): void {
    const { rankDay, rankType } = this;
    this.sendLoginMsg(CmdCode.USERINFO_RANK_SHOW, buildProto.LoginServerRankReq, { rankDay, rankType });
  }

  /**
   * Works by the chosen kind: 3661000 is "01:01:01" on the online-time board, and a number with
   * commas elsewhere.
   */
  private scoreText(count: number): string {
    return this.rankType === ONLINE_TIME ? durationText(count) : addComma(count);
  }

  private showBoard({ myRank, myName, myCount, awards, thumbUpCount, ranks }: LoginServerRankResp): void {
    // For today the number is how many praises the player can still give; for yesterday it stands
    // alone.
    const praises = this.rankDay === TODAY ? `还可赞${thumbUpCount}次` : `${thumbUpCount}`;
    // -1 means not listed; any other rank is shown one higher, as in the rows.
    this.myRankLab.string = myRank === -1 ? '未上榜' : `${myRank + 1}`;
    this.myNameLab.string = withoutMarks(myName);
    this.myScoreab.string = this.scoreText(myCount);
    this.myPraiseLab.node.active = isOn('rank_everyday_praise');
    this.myPraiseLab.string = this.rankType === CLUBS ? '-' : praises;
    showAwardText(this.myAwardLay, awards, true);
    // Has to be set before `numItems`, since `renderRow` looks its entry up here.
    this.ranks = ranks;
    this.rankScr.numItems = ranks.length;
  }

  private sendPraise({ uid }: { uid?: number }): void {
    // A row's id is 0 until it is filled, so 0 counts as missing and nothing is sent.
    if (!uid) return tell('点赞错误');
    const body = { rankDay: this.rankDay, rankType: this.rankType, userID: uid };
    const praise = request(
      CmdCode.USERINFO_RANK_THUMB_UP,
      buildProto.LoginServerRankThumbupResp,
      buildProto.LoginServerRankReq,
      body,
    );
    void playTurn(this, praise, { present: (_, reply) => thank(reply.score), refresh: () => this.updateRankList() });
  }

  private sendJoinClub({ clubID, clubName }: { clubID: number; clubName: string }): void {
    // Kept for `clubJoinInResp`, which takes only the result from the reply and needs the name for
    // its texts.
    this.clubName = clubName;
    this.sendLoginMsg(CmdCode.JOIN_LABOUR_UNION, buildProto.LabourUnionJoinReq, {
      reqType: JoinWay.CHOSEN,
      labourUnionId: clubID,
    });
  }

  private clubJoinInResp({ result }: LabourUnionJoinResp): void {
    // The name ends up inside rich text, where markup in it would otherwise take effect.
    const club = `${escapeMarkup(this.clubName)}俱乐部`;
    if (result === JoinResult.JOINED) tell(`您已加入${club}`);
    if (result === JoinResult.NONE_OPEN) tell('没有可快速加入的公会');
    // Only an application that waits for approval opens the panel below; the other results are
    // done with their tip.
    if (result !== JoinResult.APPLIED) return;
    this.clubTipTxt.string = `<color=#ffffff>您已向<color=#ff0000>${club}</c>发出了申请<br/>请耐心等待审核结果</c>`;
    this.clubTipNode.active = true;
  }
}

/**
 * Measures the gain against the score known so far, and therefore before the refresh is given the
 * new one. From 1000 to 1200 with a `MultRate` of 1 the tip says 200; without a gain there is no
 * tip, but the score is still refreshed.
 */
function thank(newScore: number): void {
  const gain = (newScore - GameUtil.userInfo.serverScore) * PropmultManager.MultRate;
  BackpackManager.refreshHallAllScore(newScore);
  if (gain > 0) briefTip(`"点赞"成功,获得${gain}幸运豆!`);
}
