import type { Request } from '@game/client/util/Components/turn/request';
import { BATTLEPASSENUM, ConstantVals } from '@game/client/util/ConstantVals';
import type { Award, CmTxzLevel } from '@game/common/proto';
import type { Label, Node, ProgressBar } from '@game/engine';
import { ListPage } from './ListPage';
import { type PassCell, PassLevelRow } from './rows/PassLevelRow';

/** What the messages of all passes have in common. */
export interface Pass {
  curLevel: number;
  curExp: number;
  needExp: number;
  awardInfo: readonly CmTxzLevel[];
  lb1State: number;
  lb2State?: number;
}

/** The nodes around the list, which each edition binds under names of its own. */
export interface PassParts {
  level: Label;
  bar?: ProgressBar;
  barText?: Label;
  /** A row beside the list, for the next milestone. */
  preview?: Node;
  /** Over the first and the second paid line. */
  locks?: readonly Node[];
}

const MILESTONE = 10;
const LEVELS_IN_SIGHT = 4;
const SCORE = ConstantVals.PROPDATA_LUCKYSCORE;

export const isDue = (level: CmTxzLevel): boolean =>
  [level.lb0state, level.lb1state, level.lb2state].includes(BATTLEPASSENUM.CAN);

/** One entry for each prop, by rising id and with the score last. What is no prop is left out. */
export function totalsOf(awards: readonly Award[]): Award[] {
  const totals = new Map<number, number>();
  for (const { id, count } of awards) if (id >= SCORE) totals.set(id, (totals.get(id) ?? 0) + count);
  const order = ({ id }: Award) => (id === SCORE ? Number.MAX_SAFE_INTEGER : id);
  return [...totals].map(([id, count]) => ({ id, count })).sort((a, b) => order(a) - order(b));
}

/** What the view that unlocks a pass's two paid lines shows, from what each holds over all levels. */
export const unlockListsOf = (first: readonly Award[], second: readonly Award[]): Award[][] =>
  [first, second, [...first, ...second]].map(totalsOf);

/** Levels with a free line of awards and up to two paid ones, all claimed by one button. */
export abstract class PassPage<Data> extends ListPage<Data, CmTxzLevel> {
  /** Past the last milestone the preview shows the last level; without this it hides. */
  protected previewsLastLevel = true;

  /** Between the experience and what the next level needs. Some fonts draw another letter as the slash. */
  protected slash = '/';

  private previewIndex?: number;

  protected abstract get parts(): PassParts;
  protected abstract passOf(data: Data): Pass;
  protected abstract claimAll(): Request;

  /** Brings the reached level into view. Without it, the list stays where the player left it. */
  protected scrollToLevel?(level: number): void;

  /** An edition that has this sends no claim while there is nothing to claim. */
  protected onNothingToClaim?(): void;

  onGetAll(): void {
    if (this.onNothingToClaim && !this.canClaim) this.onNothingToClaim();
    else void this.play(this.claimAll());
  }

  override listCall(node: Node, index: number): void {
    super.listCall(node, index);
    const milestone = MILESTONE * (Math.floor(index / MILESTONE) + 1);
    const last = this.previewsLastLevel ? this.rows.length - 1 : -1;
    this.showPreview(milestone < this.rows.length ? milestone - 1 : last);
  }

  protected get canClaim(): boolean {
    return this.rows.some(isDue);
  }

  protected rowsOf(data: Data): readonly CmTxzLevel[] {
    return this.passOf(data).awardInfo;
  }

  protected override initView(data: Data): void {
    const { curLevel, curExp, needExp, lb1State, lb2State } = this.passOf(data);
    const { level, bar, barText, locks = [] } = this.parts;
    // The reply may have changed the very level that is previewed.
    this.previewIndex = undefined;
    super.initView(data);
    level.string = String(curLevel);
    if (bar) bar.progress = Math.min(1, curExp / (needExp || 1));
    if (barText) barText.string = [curExp, needExp].join(this.slash);
    locks.forEach((lock, line) => (lock.active = ![lb1State, lb2State][line]));
    this.scrollToLevel?.(curLevel);
  }

  /** For `scrollToLevel`: only to a level that is out of sight at first. */
  protected glideToLevel(level: number): void {
    if (level > LEVELS_IN_SIGHT) this.list.pointOut(level - 1, 0.2);
  }

  protected titleOf(level: number, _isPreview: boolean): string {
    return `${level}级`;
  }

  /** What the cells of a row show, in their order; a gap leaves its cell hidden. */
  protected cellsOf(level: CmTxzLevel): (PassCell | undefined)[] {
    return [
      ...level.lb0awards.slice(0, 1).map(award => ({ award, state: level.lb0state })),
      ...level.lb1awards.map(award => ({ award, state: level.lb1state })),
      ...level.lb2awards.map(award => ({ award, state: level.lb2state })),
    ];
  }

  /** Fills the preview too. */
  protected showRow(node: Node, level: CmTxzLevel, _index: number): void {
    const isReached = this.data !== undefined && level.level <= this.passOf(this.data).curLevel;
    node
      .component(PassLevelRow)
      .show(this.titleOf(level.level, node === this.parts.preview), this.cellsOf(level), isReached);
  }

  private showPreview(index: number): void {
    const { preview } = this.parts;
    if (!preview || index === this.previewIndex) return;
    this.previewIndex = index;
    preview.active = index >= 0;
    if (index >= 0) this.showRow(preview, this.rows[index], index);
  }
}
