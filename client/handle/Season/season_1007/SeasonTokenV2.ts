/*
 * Shows the pass as a list of levels with three lines of awards each, and lets the player walk on,
 * claim, or buy the paid lines. The page from the server is kept in _data, and the rows, the
 * preview and the offer of the paid lines are all drawn from it. Walking and claiming go through
 * playTurn and then refresh, so initView draws the new state. The preview follows the list: each
 * row drawn may move it to another milestone.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { LockAward, LockAwardEnum } from '@game/client/util/Components/awards/LockAward';
import { showOnly } from '@game/client/util/Components/showOnly';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import {
  type Award,
  buildProto,
  CmdCode,
  type SeasonZhanLingAwardPage,
  type SeasonZhanLingLevel,
} from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Label, List, Node } from '@game/engine';
import { Season1007Config } from './Season1007Config';
import { checkRule } from './seasonRules';

const { GIFT, TASK, TOKEN_GIFT } = Season1007Config.SubViewConfig;
const MILESTONE = 10;
const SCROLL_SECONDS = 0.25;
const NOT_BOUGHT = 0;

const metres = (level: number) => level * Season1007Config.LV_DISTENCE;
/**
 * A level counts as soon as one of its three lines can be claimed.
 */
const canClaim = ({ fs, ss, ts }: SeasonZhanLingLevel) => [fs, ss, ts].includes(LockAwardEnum.GET);

/** Counts by prop, the score last. */
export function totalsOf(awards: readonly Award[]): Award[] {
  // Adds up equal ids and then sorts by id. For example, 2 of prop 5, 1 of prop 3 and 4 more of
  // prop 5 become 1 of prop 3 and 6 of prop 5. Infinity puts the score behind every other id, and
  // since ids are merged first, it occurs at most once in the sort.
  const counts = new Map<number, number>();
  for (const { id, count } of awards) counts.set(id, (counts.get(id) ?? 0) + count);
  const orderOf = (id: number) => (id === ConstantVals.PROPDATA_LUCKYSCORE ? Infinity : id);
  return [...counts].map(([id, count]) => ({ id, count })).sort((a, b) => orderOf(a.id) - orderOf(b.id));
}

/** The row that comes first into view: what can be claimed, or else where the player stands. */
export function rowToShow({ awards, level }: Pick<SeasonZhanLingAwardPage, 'awards' | 'level'>): number {
  const claimable = awards.findIndex(canClaim);
  // Level 7 is the row at index 6, so this gives 5 and leaves one row in view before it. Levels 1
  // and 2 give the top.
  if (claimable < 0) return Math.max(0, level - 2);
  // Two earlier rows are kept in view where there are enough: index 5 gives 3, while 2 stays 2.
  return claimable > 2 ? claimable - 2 : claimable;
}

/** The buttons' custom data. */
export const PassButton = {
  supreme: '1',
  elite: '2',
  gifts: '3',
  walk: '4',
  tasks: '5',
  claim: '6',
  close: '7',
  rule: '8',
} as const;

/** The season's pass as a road: each level is a stretch of the way. */
export class SeasonTokenV2 extends WebsocketComponent {
  tokenList = bind(List);
  /** The metres walked, and those within reach. */
  gotoM1 = bind(Label);
  gotoM2 = bind(Label);
  /** The props that lead on. */
  assets = bind(AwardIconComponent);
  /** Over the VIP and over the elite line. */
  lockSps = bindAll(Node);
  /** A row for the next milestone. */
  previewAward = bind(Node);
  /** On the buttons that claim and that walk on. */
  rpNodes = bindAll(Node);
  /** The notes "full", "nextNeed" and "desc". */
  millInfo = bind(Node);

  private _data?: SeasonZhanLingAwardPage;
  /**
   * The index of the level in previewAward, kept so that scrolling doesn't fill the same row again
   * and again.
   */
  private _previewIndex = 0;

  override onLoad(): void {
    this.listen(CmdCode.SEASON_ZHANLING_AWARD_PAGE, buildProto.SeasonZhanLingAwardPage, this.initView);
    this.refresh();
  }

  clickBtnCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    this.buttons[button]?.();
  }

  listCall(row: Node, index: number): void {
    this.initTokenAwardItem(row, index);
    this.showPreviewAward(index);
  }

  private readonly buttons: Record<string, () => void> = {
    [PassButton.supreme]: () => this.offerLine('dcState'),
    [PassButton.elite]: () => this.offerLine('jyState'),
    [PassButton.gifts]: () => open(GIFT),
    [PassButton.walk]: () => this.walkOn(),
    [PassButton.tasks]: () => open(TASK),
    [PassButton.claim]: () => this.claimAll(),
    [PassButton.close]: () => PopDataLayer.of(this).close(),
    [PassButton.rule]: () => checkRule(this, 'XSZL'),
  };

  private refresh(): void {
    ask(CmdCode.SEASON_ZHANLING_AWARD_PAGE, CmdCode.SEASON_ZHANLING_MAIN_PAGE);
  }

  private offerLine(line: 'dcState' | 'jyState'): void {
    const data = this._data;
    // Does nothing before the first page or when this line has been bought.
    if (data?.[line] !== NOT_BOUGHT) return;
    // An elite award is one prop a level, of which there is one for the whole line.
    const elite = data.awards.flatMap(({ sa }) => sa.slice(0, 1));
    const vip = data.awards.flatMap(({ ta }) => ta);
    // The order matters: Season1007TokenGift matches these lists to its rows by index, so they go
    // as elite, VIP and both together. Either button opens the same three offers.
    open(TOKEN_GIFT, [elite, vip, [...elite, ...vip]].map(totalsOf));
  }

  private walkOn(): void {
    void playTurn(this, request(CmdCode.SEASON_ZHANLING_ADD_EXP, buildProto.SeasonZhanLingAddExpResp), {
      refresh: () => this.refresh(),
    });
  }

  private claimAll(): void {
    void playTurn(this, request(CmdCode.SEASON_ZHANLING_GET_AWARD, buildProto.SeasonZhanLingGetAward), {
      refresh: () => {
        this.refresh();
        // Claiming also changes the season's page, which refresh doesn't ask for.
        ask(CmdCode.SEASON_PAGE);
      },
    });
  }

  private initView(data: SeasonZhanLingAwardPage): void {
    const { dcState, jyState, level, toLevel, levelExp, exp, maxLevel, awards, expItem } = data;
    // Has to be stored before numItems is set, because the rows are drawn from it.
    this._data = data;
    // The new page may have changed the state of the milestone already on show. With the index
    // back at 0, a milestone such as index 9 counts as new and is filled again.
    this._previewIndex = 0;
    [dcState, jyState].forEach((state, line) => (this.lockSps[line].active = state === NOT_BOUGHT));
    this.gotoM1.string = String(metres(level));
    this.gotoM2.string = `一键可前进至${metres(toLevel)}米`;
    // Walking is possible when the props reach a further level and the road isn't finished. It
    // decides between the notes "desc" and "nextNeed", and below it lights the second red point.
    const canWalk = !maxLevel && toLevel !== level;
    showOnly(this.millInfo, maxLevel ? 'full' : canWalk ? 'desc' : 'nextNeed');
    // Filled whichever note is shown: with 100 needed for the level and 30 gathered, it says 70.
    this.millInfo.get('nextNeed/value', Label).string = String(levelExp - exp);
    this.tokenList.numItems = awards.length;
    if (expItem) this.assets.setIcon(expItem.id, expItem.count);
    this.tokenList.pointOut(rowToShow(data), SCROLL_SECONDS);
    [awards.some(canClaim), canWalk].forEach((isDue, button) => (this.rpNodes[button].active = isDue));
  }

  /**
   * Fills a row of the list and the preview alike. Index 0 is level 1, so the distance is taken
   * from index + 1, and the first row has no arrow because no level comes before it.
   */
  private initTokenAwardItem(row: Node, index: number): void {
    const level = this._data?.awards[index];
    if (!level) return;
    showLine(row.get('awards/vip'), level.ta, level.ts);
    showLine(row.get('awards/mid'), level.sa, level.ss);
    showLine(row.get('awards/normal'), level.fa, level.fs);
    row.get('lv', Label).string = `${metres(index + 1)}米`;
    row.get('arrow').active = index > 0;
  }

  /** The next tenth level after the row that was drawn last, or else the last one. */
  private showPreviewAward(index: number): void {
    // With 30 levels, rows 0 to 9 lead to index 9 and row 10 leads to index 19. With 15 levels,
    // row 10 leads to the last one, index 14.
    const next = MILESTONE * (Math.floor(index / MILESTONE) + 1);
    const target = Math.min(next, this._data?.awards.length ?? 0) - 1;
    if (target === this._previewIndex) return;
    this._previewIndex = target;
    this.initTokenAwardItem(this.previewAward, target);
  }
}

/**
 * All awards of a line share its state. Cells beyond the awards are hidden and not filled.
 */
function showLine(line: Node, awards: readonly Award[], state: number): void {
  line.children.forEach((cell, index) => {
    cell.active = index < awards.length;
    if (cell.active) cell.component(LockAward).initLockAward(awards[index], state);
  });
}
