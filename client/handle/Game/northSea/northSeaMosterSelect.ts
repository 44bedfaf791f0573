/*
 * Shows the bosses of the latest page from the server, counts their waiting times down, and starts
 * the battle of an open one when it is tapped. Each reply replaces `_data`, from which `redraw`
 * filters `_showData` for the chosen tab; the rows and the taps look up their boss by its index in
 * that array. Both arrays hold the same boss objects, so the seconds that `countDown` takes off in
 * one show in the other. When a wait runs out, the page is asked for again, and the reply goes the
 * same way.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { monsterIndex, MonsterStatus } from '@game/common/data/northSea';
import { buildProto, CmdCode, type PowerBossListItem, type PowerBossListPageRes } from '@game/common/proto';
import {
  bind,
  bindAll,
  Button,
  type ClickEvent,
  Handler,
  Label,
  List,
  type Node,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { enterBattle } from './enterBattle';
import { showNobleIcon } from './nobleIcon';

/**
 * In seconds, 60 × 86,400. The timer serves as a ticker here: its callback ignores the time left,
 * and every page that arrives winds it up again.
 */
const SIXTY_DAYS = 5_184_000;
const NOBLE_TAB = 1;

/**
 * DEAD is tested first, so a dead boss can't pass for an open one through the comparison below it.
 * With less than a second left the text is empty, which avoids showing a countdown of zero or
 * below.
 */
function statusText({ status, remainSeconds }: PowerBossListItem): string {
  if (status === MonsterStatus.DEAD) return 'BOSS已死亡,等待下次刷新';
  if (status > MonsterStatus.WAITING) return '已开启';
  return remainSeconds < 1 ? '' : `(${MathUtil.converCutDownToDHMS(remainSeconds)}后刷新)`;
}

/** The list of the monsters, from which an open one's battle is entered. */
export class northSeaMosterSelect extends WebsocketComponent {
  p_currentPower = bind(Label);
  p_list = bind(List);
  p_titleSpf = bindAll(SpriteFrame);
  p_bgSpf = bindAll(SpriteFrame);
  p_btnSpf = bindAll(SpriteFrame);
  p_tagList = bind(TagList);

  private _data: PowerBossListPageRes | null = null;
  private _showData: readonly PowerBossListItem[] = [];
  private _currentIndex = 0;

  override onLoad(): void {
    const timer = this.node.addComponent(TimerUtile);
    this.listen(CmdCode.POWER_BOSS_LIST_PAGE, buildProto.PowerBossListPageRes, data => {
      this._data = data;
      timer.resetLeftTime(SIXTY_DAYS);
      this.redraw();
    });
    this.listen(CmdCode.POWER_BOSS_OPEN_NOTICE, null, this.askList);
    this.p_tagList.setTagSelectEvent((_tag, index) => {
      this._currentIndex = index;
      this.redraw();
    });
    timer.secondCallBack = (_left, passed) => this.countDown(passed);
    timer.startTimer(SIXTY_DAYS);
    // Comes last, so that the listener and the timer are in place before a reply can arrive.
    this.askList();
  }

  listCall(row: Node, index: number): void {
    const boss = this._showData[index];
    const kind = monsterIndex(boss.fishType);
    row.get('kuang_03', Sprite).spriteFrame = this.p_bgSpf[kind] ?? null;
    row.get('title', Sprite).spriteFrame = this.p_titleSpf[kind] ?? null;
    showNobleIcon(this, row.get('noble', Sprite), boss.nobleLv);
    row.get('tips', Label).string = statusText(boss);
    row.get('powerLb', Label).string = GameUtil.formatNumberThousands(boss.needPower);
    const button = row.get('btn_close', Button);
    button.node.children[0].component(Sprite).spriteFrame = this.p_btnSpf[boss.status === MonsterStatus.OPEN ? 0 : 1];
    // The index travels as a string, and `onClickItem` turns it back into a number.
    button.onClick = Handler.of<northSeaMosterSelect>(this, 'onClickItem', `${index}`);
  }

  onClickItem({ target }: ClickEvent, index: string): void {
    const boss = this._showData.at(Number(index));
    // Looked up at the time of the tap: an index past the end or a boss that isn't open does
    // nothing.
    if (boss?.status !== MonsterStatus.OPEN) return;
    void GameUtil.onDealBtnStatus(target.component(Button));
    enterBattle(boss);
  }

  onRule(): void {
    open(Views.NORTHSEAMONSTER_RULE, this._data?.rule ?? '');
  }

  onClose(): void {
    PopDataLayer.of(this).close();
  }

  private askList(): void {
    this.sendLoginMsg(CmdCode.POWER_BOSS_LIST_PAGE);
  }

  private redraw(): void {
    if (!this._data) return;
    const { bossList, myPower } = this._data;
    // Must be set before `numItems`, since the rows are filled from it. On tab 1 noble levels 0,
    // 2, 0 leave one row; on other tabs all three stay.
    this._showData = bossList.filter(({ nobleLv }) => this._currentIndex !== NOBLE_TAB || nobleLv > 0);
    this.p_list.numItems = this._showData.length;
    this.p_currentPower.string = GameUtil.formatNumberThousands(myPower);
  }

  private countDown(passed: number): void {
    const bosses = this._data?.bossList ?? [];
    // Lowers the stored value itself, so `passed` has to be the seconds since the last tick, not a
    // running total: 5 left and 1 passed leave 4.
    for (const boss of bosses) boss.remainSeconds -= passed;
    // Asks again on each tick until a new page replaces the expired wait.
    if (bosses.some(({ status, remainSeconds }) => status <= MonsterStatus.WAITING && remainSeconds <= 0))
      this.askList();
    this._showData.forEach((boss, index) => {
      // A boss may have no row at the moment; its seconds have been lowered all the same.
      const row = this.p_list.getItemByListId(index);
      if (row) row.get('tips', Label).string = statusText(boss);
    });
  }
}
