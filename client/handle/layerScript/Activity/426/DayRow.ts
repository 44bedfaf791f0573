/*
 * Draws one day of activity 426 from the data handed to `show`, and keeps none of it between
 * calls. The state, the day's title, the main award and the smaller awards are set in turn, and
 * the main award gets its own path because its icon needs a size and a text. The owner binds the
 * claim button itself.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { convertNumberToCh } from '@game/client/util/pure/numerals';
import { DayStatus } from '@game/common/data/activity426';
import type { Award, RetentionDay } from '@game/common/proto';
import { bind, Button, Label, Node, type SpriteFrame } from '@game/engine';

/**
 * Statuses that are absent here, such as a missed day, fall back to "unget".
 */
const FACES: Partial<Record<number, string>> = { [DayStatus.CLAIMABLE]: 'get', [DayStatus.CLAIMED]: 'already' };
const ICON_HEIGHT = 120;
const BEANS_WIDTH = 175;
const DESC_ANGLE = -3;

/** One day's gift, as a page of its own. */
export class DayRow extends ResourceKeepComponent {
  mainAward = bind(Node);
  awards = bind(Node);
  /** Its children are "get", "already" and "unget". */
  state = bind(Node);
  unget = bind(Label);
  getBtn = bind(Button);

  show(
    { day, status, mainShow, otherShow }: RetentionDay,
    rareIds: readonly number[],
    beans: SpriteFrame | null,
  ): void {
    showOnly(this.state, FACES[status] ?? 'unget');
    // Written for every status, but visible only when "unget" is the child shown. There it tells a
    // missed day from one that hasn't come.
    this.unget.string = status === DayStatus.MISSED ? '未领取' : '未到日期';
    this.mainAward.get('daybox/day', Label).string = `第${convertNumberToCh(day)}天`;
    if (mainShow) this.showMain(mainShow, rareIds, beans);
    GameUtil.setAwardIconComponent(this.awards.children, otherShow);
    // Cells beyond the end of the awards have no id, which is never in the list, so their rare
    // mark is switched off.
    this.awards.children.forEach((cell, index) => markRare(cell, rareIds.includes(otherShow[index]?.id)));
  }

  private showMain({ id, count }: Award, rareIds: readonly number[], beans: SpriteFrame | null): void {
    const cell = this.mainAward.get('award', AwardIconComponent);
    // The score uses the picture that the owner passes in; other props load theirs by id.
    const isScore = id === ConstantVals.PROPDATA_LUCKYSCORE;
    if (isScore) cell.AwardIcon = beans;
    else cell.setIcon(id);
    // The beans are drawn 175 by 120, other icons 120 by 120. The size is set each time, so a row
    // that is used again doesn't keep the wrong width.
    cell.node.get('icon').setSize(isScore ? BEANS_WIDTH : ICON_HEIGHT, ICON_HEIGHT);
    markRare(cell.node, rareIds.includes(id));
    const desc = this.mainAward.get('desc/value', Label);
    desc.string = awardCountText(id, count) + BackpackManager.getPropNameForId(id);
    desc.node.angle = DESC_ANGLE;
  }
}

/**
 * Sets the mark both ways, so a reused cell loses a mark that no longer applies.
 */
function markRare(cell: Node, isRare: boolean): void {
  cell.get('rate').active = isRare;
}
