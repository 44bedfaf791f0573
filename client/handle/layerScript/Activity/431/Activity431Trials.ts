/*
 * Shows the tower, lets the player pick a floor, and fights or sweeps it for a price. Floors
 * arrive in pages that mergePage joins into one list from the highest down; scrolling to the end
 * asks for the next page, and page 0 is asked for again after a climb or a change of team. The
 * selection drives the details, prices and buttons in refreshInfo. A climb first passes mayClimb,
 * then goes through playTurn, which shows the battle and refreshes the page.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { isCovered, playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ask, open } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { Climb, LAST_PAGE } from '@game/common/data/activity431';
import { type Award, buildProto, CmdCode, type JqczChallengePageResp, type JqczFloor } from '@game/common/proto';
import { bind, Button, type ClickEvent, Label, List, type Node, Sprite } from '@game/engine';
import { Activity431Config } from './Act431Data';
import { Activity431Floor } from './Activity431Floor';

const { ViewConfig } = Activity431Config;

/** A tower of floors, each guarded by a team. A player who has cleared a floor can sweep it. */
export class Activity431Trials extends WebsocketComponent {
  p_list = bind(List);
  /** The awards of the first victory, and of a sweep. */
  p_tList = bind(List);
  p_bList = bind(List);
  p_sdCost = bind(AwardIconComponent);
  p_tzCost = bind(AwardIconComponent);
  p_useNode = bind(AwardIconComponent);
  p_recommonLb = bind(Label);
  p_floorLb = bind(Label);
  p_currentPower = bind(Label);
  p_sdNode = bind(Button);
  /** After a victory the beaten floor stays selected, so the button says that it fights there again. */
  p_tzLb = bind(Label);

  /** From the highest floor down. */
  private _pageData: JqczFloor[] = [];
  private data?: JqczChallengePageResp;
  private selected?: JqczFloor;
  /**
   * The page number of the latest answer, undefined until one has come.
   */
  private lastPage?: number;

  override onLoad(): void {
    this.listen(CmdCode.JQCZ_CHALLENGE_PAGE, buildProto.JqczChallengePageResp, this.mergePage);
    this.p_list.node.on('endReached', this.scrollCallBack, this);
    this.querySend(0);
  }

  override onDestroy(): void {
    // Leaving the tower asks for the main page's data, whether or not a floor was fought.
    ask(CmdCode.JQCZ_MAIN_PAGE);
  }

  /** Without a number, the next lower page. */
  querySend(page = this.nextPage()): void {
    this.sendLoginMsg(CmdCode.JQCZ_CHALLENGE_PAGE, buildProto.JqczChallengePageReq, { page });
  }

  list(node: Node, index: number): void {
    const floor = this._pageData[index];
    node.component(Activity431Floor).show(floor, this.data?.myLevel ?? 0, floor === this.selected);
  }

  listCallT(cell: Node, index: number): void {
    showAward(cell, this.selected?.firstAwards[index]);
  }

  listCallB(cell: Node, index: number): void {
    showAward(cell, this.selected?.sweepAwards[index]);
  }

  onItemClick({ target }: ClickEvent): void {
    // Rows and _pageData share their index, so the touched row leads straight to its floor.
    const floor = this._pageData[this.p_list.indexOf(target)];
    // With myLevel 5, floor 6 can still be picked and floor 7 can't.
    if (!this.data || floor.level > this.data.myLevel + 1) return;
    this.selected = floor;
    this.refreshInfo();
  }

  onSd(): void {
    if (this.mayClimb(this.selected?.costS)) this.climb(Climb.SWEEP);
  }

  onTz(): void {
    // The price is checked before the team choice opens, so a player who can't pay isn't sent to
    // pick a team first.
    if (!this.mayClimb(this.selected?.costC)) return;
    if (this.data?.myLevel) this.climb(Climb.CHALLENGE);
    // Before the first victory there may be no line-up yet.
    else this.chooseTeam(() => this.climb(Climb.CHALLENGE));
  }

  onSz(): void {
    // Page 0 brings myTeam and myPower along, so asking for it again shows the new line-up's
    // strength.
    this.chooseTeam(() => this.querySend(0));
  }

  onAdd(): void {
    open(ViewConfig.GIFT);
  }

  onRank(): void {
    open(ViewConfig.RANK);
  }

  private nextPage(): number | undefined {
    // Before the first answer this gives 0, and after page 3 it gives 4. Once LAST_PAGE has come,
    // it gives undefined.
    return this.lastPage === LAST_PAGE ? undefined : (this.lastPage ?? -1) + 1;
  }

  private scrollCallBack(): void {
    // Floor 1 is the bottom, so nothing lower is left to ask for. Before the first answer the
    // event is ignored.
    if (this.data && this._pageData.at(-1)?.level !== 1) this.querySend();
  }

  private mergePage(data: JqczChallengePageResp): void {
    // Both flags compare with the former answer, so they must be read before this.data is replaced
    // below.
    const isFirst = !this.data;
    const hasJustBegun = this.data?.myLevel === 0 && data.myLevel > 0;
    // The first victory moves the selection up: with floors 10 down to 1 listed, the last but one
    // is floor 2. A later victory leaves the selection where it was.
    if (hasJustBegun && this.selected) this.selected = this._pageData.at(-2) ?? this._pageData[0];
    this.data = data;
    // A refresh with page 0 sets this back too, so scrolling can bring floors that are already
    // listed. Merging by level keeps them from appearing twice.
    this.lastPage = data.page;
    const selectedLevel = this.selected?.level ?? this.levelToSelect(data);
    // Where a level is in both lists, the new floor replaces the old one, since a Map keeps the
    // last value set for a key.
    const fresh = new Map([...this._pageData, ...data.info].map(floor => [floor.level, floor]));
    // Picking a row's neighbour by position and finding the bottom floor both rely on this
    // descending order.
    this._pageData = [...fresh.values()].sort((a, b) => b.level - a.level);
    // Fetches the floor again by its level, because list compares by identity and an object from
    // an older answer would no longer match its row.
    this.selected = fresh.get(selectedLevel);
    this.refreshInfo();
    // When page 0 comes again, the list stays where the player has scrolled it.
    const { scrollView } = this.p_list;
    // Under a finger that still pulls, each page would bring the next, unseen.
    if (isFirst || (data.page > 0 && !scrollView.isScrolling)) scrollView.scrollToBottom(0);
  }

  /** The one above the last that was cleared. */
  private levelToSelect({ info, myLevel }: JqczChallengePageResp): number {
    // Expects the page to run from high to low. With levels 12, 11, 10 and myLevel 10, the index
    // is 2 and floor 11 is chosen; with myLevel 12 it stays at 12.
    const cleared = info.findIndex(({ level }) => level === myLevel);
    // A newcomer starts at the page's lowest floor. Anyone else whose level isn't on the page gets
    // 0, which in mergePage finds no floor unless one has level 0.
    if (cleared < 0) return myLevel === 0 ? (info.at(-1)?.level ?? 0) : 0;
    return info[Math.max(0, cleared - 1)].level;
  }

  private refreshInfo(): void {
    const { selected, data } = this;
    this.p_list.numItems = this._pageData.length;
    // The rows are counted even when no floor is selected; the details below need one.
    if (!selected || !data) return;
    this.p_tList.numItems = selected.firstAwards.length;
    this.p_bList.numItems = selected.sweepAwards.length;
    this.p_recommonLb.string = String(selected.recPower);
    this.p_currentPower.string = String(data.myPower);
    this.p_floorLb.string = `第${selected.level}层`;
    showAward(this.p_sdCost.node, selected.costS, 'x');
    showAward(this.p_tzCost.node, selected.costC, 'x');
    showAward(this.p_useNode.node, data.have);
    // With myLevel 5, floors 1 to 5 can be swept, while floor 6 can only be challenged.
    const canSweep = selected.level <= data.myLevel;
    this.p_tzLb.string = canSweep ? '再战' : '挑战';
    this.p_sdNode.interactable = canSweep;
    this.p_sdNode.node.component(Sprite).grey = !canSweep;
  }

  private mayClimb(cost?: Award | null): boolean {
    // No selected floor means no price, and then nothing happens, not even a message.
    if (this.getAutoBanClick({ banClickInterval: 1 }) || !cost) return false;
    // The amount held comes from the latest page answer, and a missing one counts as 0.
    if (isCovered({ ...cost, held: this.data?.have?.count ?? 0 })) return true;
    open(ViewConfig.TIPS, { str: `${BackpackManager.getPropNameForId(cost.id)}不足`, cancel: false });
    return false;
  }

  private chooseTeam(call: () => void): void {
    // Copies go to the team view, so setting state doesn't alter the line-up kept in this page's
    // data.
    const data = (this.data?.myTeam ?? []).map(hero => ({ ...hero, state: 1 }));
    // The player may confirm after this page has gone; isValid then keeps the callback from
    // running on a destroyed component.
    open(ViewConfig.SLECTTEAM, { data, call: () => this.isValid && call() });
  }

  private climb(type: number): void {
    const { level } = this.selected ?? { level: 0 };
    const order = { id: level, type };
    void playTurn(
      this,
      request(CmdCode.JQCZ_CHALLENGE, buildProto.JqczChallengeInfoPush, buildProto.JqczChallengeReq, order),
      {
        // A reply without c1 opens no battle view.
        show: recoderResp => recoderResp.c1 && PopLayerManger.popView(ViewConfig.ATTACK, { recoderResp, floor: level }),
        // Brings the new myLevel and the amount held, on which the buttons and the next price
        // check depend.
        refresh: () => this.querySend(0),
      },
    );
  }
}

/**
 * Without an award, undefined is passed on as both id and count. The prices use the prefix, as in
 * x5.
 */
function showAward(cell: Node, award?: Award | null, prefix = ''): void {
  cell.component(AwardIconComponent).setIconCustomCountPrefix(award?.id, award?.count, { prefix });
}
