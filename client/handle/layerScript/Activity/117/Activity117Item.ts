/*
 * Draws one day of the run: its ground, its number, its two texts and the mark for a past day. The
 * caller decides isPast, because a row cannot tell its place relative to today.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { LoginServerNqJyzItem } from '@game/common/proto';
import { bind, Label, Node } from '@game/engine';

export class Activity117Item extends ResourceKeepComponent {
  /** The grounds of today and of any other day. */
  bgSp1 = bind(Node);
  bgSp2 = bind(Node);
  dayLab = bind(Label);
  scoreLab = bind(Label);
  tipLab = bind(Label);
  ycSp = bind(Node);

  show({ index, isToday, desc1, desc2 }: LoginServerNqJyzItem, isPast: boolean): void {
    this.bgSp1.active = isToday;
    this.bgSp2.active = !isToday;
    // Index 1 reads 首日, index 2 reads 第2日.
    this.dayLab.string = index === 1 ? '首日' : `第${index}日`;
    this.scoreLab.string = desc1;
    this.tipLab.string = desc2;
    this.ycSp.active = isPast;
  }
}
