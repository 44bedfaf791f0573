/*
 * Fills in one award's picture, count and name, in the colours of its day's look. A click opens
 * nothing here: it emits the award's id, and the gift layer that listens shows the information.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import type { Award } from '@game/common/proto';
import { bind, events, Label, Sprite } from '@game/engine';
import { shownCount } from '../Activity/awardText';
import type { DayLook } from './dayLooks';

/** One award on a day's card. */
export class NewPlayerSevenDayGiftAwardItem extends ResourceKeepComponent {
  awardBg = bind(Sprite);
  awardSp = bind(Sprite);
  awardCount = bind(Label);
  awardName = bind(Label);

  private _awardID = 0;

  show({ id, count }: Award, look: DayLook): void {
    this._awardID = id;
    void this.loadSpriteFrame(`${look.picture}-bg`, this.awardBg);
    void BackpackManager.setSpriteFrameForItemId(this, id, this.awardSp);
    Object.assign(this.awardCount, { string: `x${shownCount({ id, count })}`, outline: look.count });
    this.awardName.string = BackpackManager.getPropNameForId(id);
    this.awardName.node.color = look.name;
  }

  onClickAward(): void {
    // The id is 0 until show has run, and a click before that does nothing.
    if (this._awardID !== 0) events.emit(ConstantVals.SHOWACT501PROPINFO, { id: this._awardID });
  }
}

/**
 * Gives the event its payload type, so the emitter here and the listener in the layer agree on the
 * shape.
 */
declare module '@game/engine' {
  interface GlobalEvents {
    SHOWACT501PROPINFO: [{ id: number }];
  }
}
