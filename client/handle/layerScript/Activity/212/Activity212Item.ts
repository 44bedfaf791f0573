/*
 * Draws one row of the sign-in and sends its clicks on. Activity212 sets the price and calls
 * showDay(), which keeps the chances and picks the ground, the title and the status child. The
 * click on the make-up button relies on both values, so the row has to be drawn first.
 */
import { showOnly } from '@game/client/util/Components/showOnly';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Allow, GRAND_STAGE, SUPPLEMENT } from '@game/common/data/centre';
import { bind, events, Label, Node } from '@game/engine';
import { StageRow } from '../stages/StageRow';

/**
 * Stage 1 is at index 0. There are fifteen names, and a stage past them leaves the label blank.
 */
const DAY_NAMES = '一 二 三 四 五 六 七 八 九 十 十一 十二 十三 十四 十五'.split(' ').map(number => `第${number}天`);

/** The child of `status` that shows, by `allow`. */
const STATUS_NODES: Partial<Record<number, string>> = {
  [Allow.CLAIMED]: 'hasGetLab',
  [Allow.UNREACHED]: 'noActiveSp',
  [Allow.CLAIMABLE]: 'getBtn',
  [Allow.UNPAID]: 'rechargeBtn',
  [Allow.MISSED]: 'supplementLab',
};

/** A day of the sign-in, or its grand row, which is also the way to make up a day. */
export class Activity212Item extends StageRow {
  dayLab = bind(Label);
  /** The grounds of a day and of the grand row. */
  bgSp1 = bind(Node);
  bgSp2 = bind(Node);
  status = bind(Node);
  supplementCntLab = bind(Label);
  supplementPrice = 0;

  protected readonly claimEvent = ConstantVals.ACTIVITY212ITEMCLICK;
  private chances = 0;

  showDay(allow: number, days: number, chances: number): void {
    const isGrand = this.stage === GRAND_STAGE;
    this.chances = chances;
    this.bgSp1.active = !isGrand;
    this.bgSp2.active = isGrand;
    this.dayLab.string = isGrand ? `充值满${days}天` : (DAY_NAMES[this.stage - 1] ?? '');
    this.supplementCntLab.string = `${chances}`;
    // With 0 chances the grand row still shows the make-up button, because a press then explains
    // how to earn one. Below 0 it goes by allow like a day, but has a picture of its own for
    // UNREACHED.
    if (isGrand && chances >= 0) showOnly(this.status, 'supplementSignBtn');
    else showOnly(this.status, isGrand && allow === Allow.UNREACHED ? 'noArchiveSp' : STATUS_NODES[allow]);
  }

  onClickRecharge(): void {
    GameUtil.openTopUp({ anySum: true });
  }

  onClickSupplement(): void {
    // The price travels as the tip's data; with chances left, no tip opens and the page gets the
    // click.
    if (this.chances === 0) open(ViewConstantVals.SUPPLEMENTTIP, this.supplementPrice);
    else events.emit(this.claimEvent, { index: this.index, stage: SUPPLEMENT });
  }
}
