/*
 * Lists the teams to challenge and turns clicks into requests, with count-downs that run on
 * between two pages. `initView` fills the list from the page and starts the waits, and
 * `refreshTeamTime` then rewrites the time texts without redrawing whole rows. A row's button
 * carries the status and team id, and the status decides whether a click challenges, claims or
 * does nothing. When a count-down ends, the pages are asked for again.
 */
import { waitText } from '@game/client/util/math/time';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import { MatchStatus } from '@game/common/data/activity410';
import { CmdCode, type WorldCup22PkPage, type WorldCup22Team } from '@game/common/proto';
import { bind, Button, type ClickEvent, events, Label, List, Node, scenes, Sprite } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import {
  Activity410Config,
  option,
  Option,
  PlayerCardUtils,
  WorldCupSubContentIndex,
  WorldCupSubMsgMap,
} from './Activity410data';
import { dealing } from './cards';

export const MatchButton = { MORE: '1', REFRESH: '2', DESCRIBE: '3' } as const;

const RESULTS: Partial<Record<number, string>> = { [MatchStatus.WON]: '切磋胜利', [MatchStatus.LOST]: '切磋失败' };

/**
 * Waited after a count-down ends, before the pages are asked for.
 */
const REFRESH_DELAY = 0.5;

/** The teams to challenge, and the matches that are being played. */
export class Activity410PK extends EventPage<WorldCup22PkPage> {
  teamList = bind(List);
  ticket = bind(Label);
  refreshBtn = bind(Button);
  countDownNode = bind(Node);
  countDownTime = bind(Label);
  propIcon = bind(Sprite);

  protected page = WorldCupSubMsgMap[WorldCupSubContentIndex.PK];
  protected override afterTurn = [CmdCode.WORLD_CUP22_PK_PAGE, CmdCode.WORLD_CUP22_PAGE];

  /** Until the opponents may be changed. */
  set RefreshTime(seconds: number) {
    // Count-down and button exclude each other: at 90 seconds the time shows and the button is
    // off, at 0 it is the reverse.
    this.countDownNode.active = seconds > 0;
    this.refreshBtn.interactable = seconds <= 0;
    this.countDownTime.string = clockText(seconds);
  }

  set PropIcon(propId: number) {
    void BackpackManager.setSpriteFrameForItemId(this, propId, this.propIcon);
  }

  clickBtnCb(_event: ClickEvent, button: string): void {
    if (button === MatchButton.MORE) events.emit(Activity410Config.WORLD_CUP_VIEW, WorldCupSubContentIndex.TASK);
    else if (button === MatchButton.REFRESH) this.requestPk(Option.REFRESH_TEAMS);
    else if (this.data && scenes.current) void GameUtil.addPropInfoPanel(this, scenes.current, this.data.pkPropId);
  }

  clickStateBtnCb(_event: ClickEvent, team: string): void {
    // `3/42` gives status 3 and team 42.
    const [status, teamId] = team.split('/').map(Number);
    // A match that is still being played passes neither test, so its click does nothing.
    if (status === MatchStatus.OPEN) this.requestPk(Option.CHALLENGE, teamId);
    else if (RESULTS[status]) this.requestPk(Option.CLAIM_MATCHES);
  }

  listCall(row: Node, index: number): void {
    const team = this.teams[index];
    const { flag } = PlayerCardUtils.getCountryInfoByName(team.teamName);
    row.get('icon').active = flag !== '';
    if (flag) void PlayerCardUtils.setTargetByUrl({ url: flag, target: row.get('icon') }, this);
    row.get('name', Label).string = team.teamName;
    row.get('score', Label).string = `评分:${team.teamScore}`;
    const isStrongEnough = (this.data?.myScore ?? 0) >= team.fineScore;
    row.get('tjScore').children.forEach((label, place) => {
      label.component(Label).string = String(team.fineScore);
      // Child 0 is for a score that is too low, child 1 for one that is enough: 80 against a
      // `fineScore` of 75 shows child 1.
      label.active = place === Number(isStrongEnough);
    });
    this.showState(row, team);
  }

  protected initView({ rMyCount, itemList, nextRefreshTime, pkPropId }: WorldCup22PkPage): void {
    this.ticket.string = String(rMyCount);
    // `listCall` reads its teams from `data`, so that must already hold this page when the length
    // is set.
    this.teamList.numItems = itemList.length;
    this.RefreshTime = nextRefreshTime;
    this.PropIcon = pkPropId;
    // Only a match in play has something to wait for; the others give 0.
    const matches = itemList.map(({ status, leftSeconds }) => (status === MatchStatus.PLAYING ? leftSeconds : 0));
    // The first count-down to end brings the page anew, and all others with it.
    const askSoon = () => this.scheduleOnce(() => this.askFor(this.afterTurn), REFRESH_DELAY);
    this.countWaits([nextRefreshTime, ...matches], () => this.refreshTeamTime(), askSoon);
  }

  private get teams(): readonly WorldCup22Team[] {
    return this.data?.itemList ?? [];
  }

  private showState(row: Node, { status, teamId, leftSeconds }: WorldCup22Team): void {
    const state = row.get('state');
    const result = RESULTS[status];
    showOnly(state, status === MatchStatus.PLAYING ? 'pking' : result ? 'get' : 'pk');
    state.get('pking/time', Label).string = this.endText(leftSeconds);
    row.get('result', Label).string = result ?? '';
    GameUtil.setButtonClickEvent<Activity410PK>(
      state.component(Button),
      this,
      'clickStateBtnCb',
      `${status}/${teamId}`,
    );
  }

  private refreshTeamTime(): void {
    // `age` is taken off what the page said: 90 seconds at an age of 30 leave 60, and from an age
    // of 90 on the text is empty.
    this.countDownTime.string = clockText((this.data?.nextRefreshTime ?? 0) - this.age);
    this.teams.forEach(({ leftSeconds }, index) => {
      // The list may have no row for an index, and that team is then skipped.
      const time = this.teamList.getItemByListId(index)?.get('state/pking/time', Label);
      if (time) time.string = this.endText(leftSeconds);
    });
  }

  private endText(leftSeconds: number): string {
    const time = clockText(leftSeconds - this.age);
    // An empty time stays empty, so a match that has run out does not show the suffix alone.
    return time && `${time}后结束`;
  }

  private requestPk(optType: number, optId?: number): void {
    void this.play(
      option(optType, optId),
      dealing(({ cards }) => cards),
    );
  }
}

const clockText = (seconds: number): string => (seconds > 0 ? waitText(seconds) : '');
