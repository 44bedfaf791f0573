import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import {
  buildProto,
  CmdCode,
  type PushZhanLingLevelUp,
  type SeasonZhanLingAwardPage,
  type SeasonZhanLingMainPage,
} from '@game/common/proto';
import { bind, bindAll, type ClickEvent, events, Label, List, log, Node, ProgressBar } from '@game/engine';
import { SeasonLevelRow } from './SeasonLevelRow';
import { SeasonActConfig, SeasonActValue, SeasonOneActEnum, SeasonOneEvent } from './SeasonOneData';

const MILESTONE = 10;
/** Beyond this level the list scrolls, so that the level stands in its middle. */
const LEVELS_IN_SIGHT = 8;
const ROWS_ABOVE = 3;
/** The level whose awards are shown ahead: the next tenth, or, from the last tenth on, none. */
function milestoneAfter(level: number, levels: number): number {
  const next = level < levels && level % MILESTONE === 0 ? level + 1 : level;
  return MILESTONE * Math.ceil(next / MILESTONE);
}

/** The custom data of the buttons in the head. */
export const PassChoice = { levels: '1', tasks: '2' } as const;

/** The season's pass: a free line of awards, and two that are bought. */
export class SeasonZhanLing extends ActivitySubContentBaseComponent {
  cur_lv = bind(Label);
  next_lv = bind(Label);
  taskProgress = bind(ProgressBar);
  expText = bind(Label);
  /** Over the elite and the VIP line. */
  jyLock = bind(Node);
  dcLock = bind(Node);
  /** The "text" and the "awards" of the next milestone. */
  preview = bind(Node);
  viewList = bind(List);
  oneKeyRP = bind(Node);
  /** For the awards and for the tasks. */
  rpList = bindAll(Node);

  override subIndex = SeasonOneActEnum.SEASON_ZHANLIN;

  private _data?: SeasonZhanLingAwardPage;

  setData(): void {}

  override onLoad(): void {
    this.listen(CmdCode.SEASON_ZHANLING_AWARD_PAGE, buildProto.SeasonZhanLingAwardPage, this.initZhanLingView);
    this.listen(CmdCode.SEASON_ZHANLING_MAIN_PAGE, buildProto.SeasonZhanLingMainPage, this.initZhanlingRedPoint);
    this.listen(CmdCode.SEASON_ZHANLING_LEVEL_UP, buildProto.PushZhanLingLevelUp, this.onLevelUp);
  }

  override onEnable(): void {
    ask(CmdCode.SEASON_ZHANLING_MAIN_PAGE, CmdCode.SEASON_ZHANLING_AWARD_PAGE);
    events.on(ConstantVals.AWARD_SHOW_FINSHED, this.awardShowFinishCb, this);
  }

  override onDisable(): void {
    SeasonActValue.isInitCurrentLv = false;
    events.off(ConstantVals.AWARD_SHOW_FINSHED, this.awardShowFinishCb, this);
  }

  /** The view sells both paid lines, and what advances them to those who have bought them. */
  clickZhanLingIconCb(): void {
    open(SeasonActConfig.SEASON_ZHANLING_VIP);
  }

  clickBuyLvCb(_event: ClickEvent, choice: string): void {
    open(choice === PassChoice.levels ? SeasonActConfig.SEASON_ZHANLING_LEVEL : SeasonActConfig.SEASON_NEW_TASK);
  }

  clickOneKeyGetAwardCb(): void {
    void playTurn(this, request(CmdCode.SEASON_ZHANLING_GET_AWARD, buildProto.SeasonZhanLingGetAward), {
      refresh() {
        ask(CmdCode.SEASON_ZHANLING_AWARD_PAGE, CmdCode.SEASON_ZHANLING_MAIN_PAGE);
        events.emit(SeasonOneEvent.UPDATE_ASSETS, true);
      },
    });
  }

  /** Closes the page where it is a view of its own. */
  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  listCall(row: Node, index: number): void {
    if (!this._data) return;
    const ahead = index + 1 - this._data.level;
    const place = ahead > 0 ? 'ahead' : ahead === 0 ? 'current' : 'reached';
    row.component(SeasonLevelRow).show(this._data.awards[index], place);
  }

  private awardShowFinishCb(): void {
    this.sendLoginMsg(CmdCode.SEASON_ZHANLING_LEVEL_UP);
  }

  private onLevelUp({ level, awards, reason }: PushZhanLingLevelUp): void {
    log.info('Now Level:', SeasonActValue.currentLevel);
    // A level that was reached while another tab was shown is no news, but its awards are.
    if (SeasonActValue.currentLevel >= level) return GameUtil.showAward(awards);
    SeasonActValue.currentLevel = level;
    events.emit(SeasonOneEvent.ZHANLING_LEVEL_UP, { level, awards, reason });
  }

  private initZhanlingRedPoint({ awardRp, taskRp }: SeasonZhanLingMainPage): void {
    const states = [awardRp, taskRp > 0];
    this.rpList.forEach((dot, index) => (dot.active = states[index]));
    this.oneKeyRP.active = awardRp;
    events.emit(SeasonOneEvent.SEASON_ACT_REDPOINT_CHANGE, {
      type: SeasonOneActEnum.SEASON_ZHANLIN,
      state: states.includes(true),
    });
  }

  private initZhanLingView(data: SeasonZhanLingAwardPage): void {
    this._data = data;
    if (!SeasonActValue.isInitCurrentLv)
      Object.assign(SeasonActValue, { currentLevel: data.level, isInitCurrentLv: true });
    this.initLevelExp(data);
    this.jyLock.active = data.jyState === 0;
    this.dcLock.active = data.dcState === 0;
    this.initTenLvAward(data);
    this.viewList.numItems = data.awards.length;
    if (data.level > LEVELS_IN_SIGHT) this.viewList.pointOut(data.level - ROWS_ABOVE, 0.25);
  }

  private initLevelExp({ level, exp, levelExp, awards }: SeasonZhanLingAwardPage): void {
    const isLast = level === awards.length;
    const held = isLast ? levelExp : exp;
    this.cur_lv.string = String(level);
    this.next_lv.string = String(isLast ? level : level + 1);
    this.taskProgress.progress = held / (levelExp || 1);
    this.expText.string = `${held}/${levelExp}`;
  }

  private initTenLvAward({ level, awards }: SeasonZhanLingAwardPage): void {
    const milestone = milestoneAfter(level, awards.length);
    const row = awards[milestone - 1];
    if (!row) return;
    const isFull = milestone === awards.length;
    this.preview.get('text', Label).string = isFull ? '等级已满' : `${milestone}级可领取`;
    if (!isFull)
      GameUtil.setAwardIconComponent(this.preview.get('awards').children, [
        ...row.fa.slice(0, 1),
        ...row.sa.slice(0, 1),
        ...row.ta,
      ]);
  }
}
